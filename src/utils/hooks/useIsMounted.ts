import { useCallback, useEffect, useRef } from 'react'

/** Gives what tells, after a wait, whether the component is still there. */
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
