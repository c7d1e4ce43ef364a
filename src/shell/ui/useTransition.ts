import { useEffect, useState } from 'react'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { springConfig } from '@/utils/springConfig'

/** Moves from 0 to 1 and back, and tells whether there is anything to draw meanwhile. */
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
