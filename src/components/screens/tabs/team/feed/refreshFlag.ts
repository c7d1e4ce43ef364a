import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useSyncExternalStore } from 'react'

// Here and not in the editor's route: a link opens the editor without any word from the wall.
let requests = 0
const listeners = new Set<() => void>()

/** Lets an open wall read its first page again, as soon as it is in front. */
export const setFocusRefresh = () => {
  requests += 1
  listeners.forEach(tell => tell())
}

export const useFocusRefresh = (refresh: () => void) => {
  const isFocused = useIsFocused()
  const asked = useSyncExternalStore(follow, () => requests)
  const served = useRef(asked)
  useEffect(() => {
    if (!isFocused || served.current === asked) return
    served.current = asked
    refresh()
  }, [asked, isFocused, refresh])
}

const follow = (tell: () => void) => {
  listeners.add(tell)
  return () => {
    listeners.delete(tell)
  }
}
