import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useSyncExternalStore } from 'react'
import { createObservable } from '@/utils/observable'

// Here and not in the editor's route: a link opens the editor without any word from the wall.
const requests = createObservable(0)

/** Lets an open wall read its first page again, as soon as it is in front. */
export const setFocusRefresh = () => requests.set(requests.get() + 1)

export const useFocusRefresh = (refresh: () => void) => {
  const isFocused = useIsFocused()
  const asked = useSyncExternalStore(requests.subscribe, requests.get)
  const served = useRef(asked)
  useEffect(() => {
    if (!isFocused || served.current === asked) return
    served.current = asked
    refresh()
  }, [asked, isFocused, refresh])
}
