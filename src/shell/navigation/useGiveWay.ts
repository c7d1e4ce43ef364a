import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/utils/hooks'

/**
 * For a screen that navigates by itself: calls `leave` once `isDue` is true and the screen has the
 * focus.
 */
export const useGiveWay = (isDue: boolean, leave: () => void) => {
  const isFocused = useIsFocused()
  const latest = useLatest(leave)
  useEffect(() => {
    if (!isDue || !isFocused) return
    // The navigators around an initial screen are ready only after its effects.
    const timer = setTimeout(() => latest.current())
    return () => clearTimeout(timer)
  }, [isDue, isFocused, latest])
}
