import { useEffect, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated'
import { springConfig } from '@/utils/springConfig'

interface EntranceProps {
  /** Where the children start, relative to their final position. */
  x?: number
  y?: number
  /** milliseconds */
  delay?: number
  tension?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Slides its children into place and fades them in when it mounts. */
export const Entrance = ({
  children,
  delay = 0,
  style,
  tension = 500,
  x = 0,
  y = 0,
}: EntranceProps) => {
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.value = withDelay(delay, withSpring(1, springConfig({ tension, friction: 45 })))
  }, [delay, progress, tension])
  const movement = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateX: x * (1 - progress.value) }, { translateY: y * (1 - progress.value) }],
  }))
  return <Animated.View style={[style, movement]}>{children}</Animated.View>
}
