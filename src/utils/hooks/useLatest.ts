import { useEffect, useRef } from 'react'

/**
 * Returns a ref with the value of the last render, for timers and listeners that must not restart
 * with every render.
 */
export const useLatest = <Value>(value: Value) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}
