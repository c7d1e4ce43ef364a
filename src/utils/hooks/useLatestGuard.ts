import { useEffect, useState } from 'react'
import { createLatestGuard } from '../latestGuard'

/** Returns a guard from `createLatestGuard` for one component. Unmounting cancels it. */
export const useLatestGuard = () => {
  const [guard] = useState(createLatestGuard)
  useEffect(() => guard.cancel, [guard])
  return guard
}
