import { useState } from 'react'

/** For what is mounted when it is first needed, and then stays to move out of sight again. */
export const useHasBeenTrue = (isTrue: boolean) => {
  const [hasBeen, setHasBeen] = useState(isTrue)
  if (isTrue && !hasBeen) setHasBeen(true)
  return hasBeen
}
