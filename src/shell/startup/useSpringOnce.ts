import { useEffect } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useLatest } from '@/utils/hooks'
import { springConfig } from '@/utils/springConfig'

/** Returns a value that animates from 0 to 1 on mount, and calls `onEnd` when it has arrived. */
export const useSpringOnce = (onEnd: () => void) => {
  const position = useSharedValue(0)
  const latest = useLatest(onEnd)
  useEffect(() => {
    const end = () => latest.current()
    position.value = withSpring(1, springConfig(), isFinished => {
      if (isFinished) scheduleOnRN(end)
    })
  }, [latest, position])
  return position
}
