import { useCallback, useRef, useState } from 'react'

/** For a button whose work takes a while: `run` does nothing as long as an earlier work goes on. */
export const useOneAtATime = () => {
  const [isBusy, setIsBusy] = useState(false)
  // A second press may come before the busy button has been drawn.
  const isUnderWay = useRef(false)
  const run = useCallback(async (work: () => Promise<unknown>) => {
    if (isUnderWay.current) return
    isUnderWay.current = true
    setIsBusy(true)
    try {
      await work()
    } finally {
      isUnderWay.current = false
      setIsBusy(false)
    }
  }, [])
  return { isBusy, run }
}
