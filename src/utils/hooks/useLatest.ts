import { useEffect, useRef } from 'react'

/** The value of the last drawing, for timers and listeners that must not start anew with each one. */
export const useLatest = <Value>(value: Value) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}
