import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/utils/hooks'

/** For a screen that navigates by itself: when that is due, it calls `leave` once it is in front. */
export const useGiveWay = (isDue: boolean, leave: () => void) => {
  const isFocused = useIsFocused()
  const latest = useLatest(leave)
  useEffect(() => {
    if (!isDue || !isFocused) return
    // The navigators around a first screen are ready only after its effects.
    const timer = setTimeout(() => latest.current())
    return () => clearTimeout(timer)
  }, [isDue, isFocused, latest])
}
