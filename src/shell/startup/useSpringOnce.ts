import { useEffect } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useLatest } from '@/utils/hooks'
import { springConfig } from '@/utils/springConfig'

/** Moves from 0 to 1 when the component appears, and tells when it has come to rest. */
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
