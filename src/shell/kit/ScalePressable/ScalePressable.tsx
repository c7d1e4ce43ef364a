import { useEffect, useState, type ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { springConfig } from '@/utils/springConfig'

interface ScalePressableProps extends Omit<
  PressableProps,
  'onPress' | 'onPressIn' | 'onPressOut' | 'style' | 'children'
> {
  onPress: () => void
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The scale while pressed, 1 for no change. */
  activeScale?: number
  scaleConfig?: Parameters<typeof springConfig>[0]
}

/** A `Pressable` that changes its size while it is pressed. */
export const ScalePressable = ({
  onPress,
  children,
  style,
  activeScale = 0.9,
  scaleConfig = wobbly,
  ...rest
}: ScalePressableProps) => {
  const [isPressed, setIsPressed] = useState(false)
  const scale = useSharedValue(1)
  const { friction, tension } = scaleConfig
  useEffect(() => {
    scale.value = withSpring(isPressed ? activeScale : 1, springConfig({ friction, tension }))
  }, [activeScale, friction, isPressed, scale, tension])
  const size = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }))
  return (
    <AnimatedPressable
      role="button"
      {...rest}
      onPress={() => onPress()}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[style, size]}
    >
      {children}
    </AnimatedPressable>
  )
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)
const wobbly = { tension: 180, friction: 12 }
