import { useCallback, useEffect, useRef } from 'react'

/** Returns a function that says, after an `await`, whether the component is still mounted. */
export const useIsMounted = () => {
  const isMounted = useRef(true)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return useCallback(() => isMounted.current, [])
}
