import { useState, type ReactNode } from 'react'
import {
  Pressable,
  processColor,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated'
import { useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'

interface AnimatedColorButtonProps extends Omit<PressableProps, 'style'> {
  initialColor?: string
  /** The background colour while the button is pressed. */
  activeColor?: string
  buttonStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

const spring = springConfig()

/** The full-width button at the foot of a step. */
export const AnimatedColorButton = ({
  initialColor,
  activeColor,
  buttonStyle,
  containerStyle,
  children,
  ...props
}: AnimatedColorButtonProps) => {
  const { colors } = useTheme()
  const [isPressed, setIsPressed] = useState(false)
  const idle = initialColor ?? colors.primary
  const color = props.disabled ? colors.grey20 : isPressed ? (activeColor ?? deepen(idle)) : idle
  const ground = useAnimatedStyle(() => ({ backgroundColor: withSpring(color, spring) }))
  return (
    <Pressable
      role="button"
      {...props}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[styles.area, containerStyle]}
    >
      <Animated.View style={[styles.button, buttonStyle, ground]}>{children}</Animated.View>
    </Pressable>
  )
}

/** Returns the colour with 10 points more saturation and 20 points less lightness. */
const deepen = (name: string) => {
  const color = Number(processColor(name))
  const [red, green, blue] = [16, 8, 0].map(shift => ((color >> shift) & 0xff) / 255) as [
    number,
    number,
    number,
  ]
  const [most, least] = [Math.max(red, green, blue), Math.min(red, green, blue)]
  const range = most - least
  const lightness = (most + least) / 2
  const saturation = range && range / (1 - Math.abs(2 * lightness - 1))
  const sixths =
    most === red
      ? (green - blue) / range
      : most === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4
  const hue = range && Math.round(sixths * 60 + 360) % 360
  const percent = (share: number) => `${Math.round(Math.min(1, Math.max(0, share)) * 100)}%`
  return `hsl(${hue}, ${percent(saturation + 0.1)}, ${percent(lightness - 0.2)})`
}

const styles = StyleSheet.create({
  area: { width: '100%' },
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 70, paddingHorizontal: 16 },
})
