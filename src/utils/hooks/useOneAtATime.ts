import { useCallback, useRef, useState } from 'react'

/**
 * For buttons that start asynchronous work: `run` does nothing while earlier work is still running.
 */
export const useOneAtATime = () => {
  const [isBusy, setIsBusy] = useState(false)
  // A ref instead of state, since a second press may come before the button has rendered as busy.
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
