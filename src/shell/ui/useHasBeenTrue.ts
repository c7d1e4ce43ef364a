import { useState } from 'react'

/**
 * Returns whether the value has ever been true. For components that mount when they are first
 * needed, and stay mounted so that they can animate out.
 */
export const useHasBeenTrue = (isTrue: boolean) => {
  const [hasBeen, setHasBeen] = useState(isTrue)
  if (isTrue && !hasBeen) setHasBeen(true)
  return hasBeen
}
