import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/utils/hooks'

/**
 * Calls the latest callback when its screen gets the focus, and every second until it loses it.
 * Losing the focus causes no render.
 */
export const useSecondsInView = (callback: () => void) => {
  const latest = useLatest(callback)
  useFocusEffect(
    useCallback(() => {
      latest.current()
      const timer = setInterval(() => latest.current(), 1000)
      return () => clearInterval(timer)
    }, [latest]),
  )
}
