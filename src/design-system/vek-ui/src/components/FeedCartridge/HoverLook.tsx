import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated'
import { springConfig } from '@/utils/springConfig'

const spring = springConfig()

/** A background and a shadow that fade in behind a card's content. */
export const HoverLook = ({
  isHovered,
  style,
}: {
  isHovered: boolean
  style: StyleProp<ViewStyle>
}) => {
  const fade = useAnimatedStyle(() => ({ opacity: withSpring(isHovered ? 1 : 0, spring) }))
  return <Animated.View style={[StyleSheet.absoluteFill, style, fade]} />
}
