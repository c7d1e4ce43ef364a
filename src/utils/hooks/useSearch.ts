import { useCallback, useEffect, useState } from 'react'

/**
 * Returns the typed text, and the text to search for, which follows once the typing pauses. After
 * the member has deleted the text, both are empty instead of `undefined`.
 */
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

/** The pause in typing that starts a search, in milliseconds. */
const REST = 500
