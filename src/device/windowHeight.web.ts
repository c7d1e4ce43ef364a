import { useSyncExternalStore } from 'react'

/** In a phone's browser, the height of `useWindowDimensions` leaves out the keyboard. */
export const useWindowHeight = (): number => useSyncExternalStore(watch, read)

const read = () => document.documentElement.clientHeight

const watch = (onChange: () => void) => {
  window.addEventListener('resize', onChange)
  return () => window.removeEventListener('resize', onChange)
}
