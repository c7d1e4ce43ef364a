import { useCallback, useEffect, useState } from 'react'

/** The text as typed, and as it is searched for once the typing rests: empty after a deletion. */
export const useSearch = () => {
  const [typed, setTyped] = useState<string>()
  const [searched, setSearched] = useState<string>()
  useEffect(() => {
    const timer = setTimeout(() => setSearched(typed), REST)
    return () => clearTimeout(timer)
  }, [typed])
  const clearAtOnce = useCallback(() => {
    setTyped(undefined)
    setSearched(undefined)
  }, [])
  return { clearAtOnce, searched, setTyped, typed }
}

/** Milliseconds. */
const REST = 500
