import { useEffect, useState } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { springConfig } from '@/utils/springConfig'

/**
 * Animates `position` to 1 when `isShown` becomes true, and back to 0. `isDrawn` is true until it
 * is back.
 */
export const useTransition = (isShown: boolean, { wasShown = false } = {}) => {
  const [isDrawn, setIsDrawn] = useState(isShown || wasShown)
  const position = useSharedValue(Number(wasShown))
  if (isShown && !isDrawn) setIsDrawn(true)
  useEffect(() => {
    position.value = withSpring(isShown ? 1 : 0, springConfig(), isFinished => {
      if (isFinished && !isShown) scheduleOnRN(setIsDrawn, false)
    })
  }, [isShown, position])
  return { isDrawn, position }
}
