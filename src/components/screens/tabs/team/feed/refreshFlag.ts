import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useSyncExternalStore } from 'react'
import { createObservable } from '@/utils/observable'

// Kept here and not in a parameter of the editor's route, since a link can open the editor without
// the wall.
const requests = createObservable(0)

/** Makes an open wall load its first page again as soon as it is focused. */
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
