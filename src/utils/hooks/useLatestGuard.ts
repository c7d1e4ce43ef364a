import { useEffect, useState } from 'react'
import { createLatestGuard } from '../latestGuard'

/** A component's own guard. What is under way when the component goes does not count either. */
export const useLatestGuard = () => {
  const [guard] = useState(createLatestGuard)
  useEffect(() => guard.cancel, [guard])
  return guard
}
