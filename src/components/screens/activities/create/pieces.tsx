import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View, type TextStyle, type ViewProps } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { BoldText, RegularText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'

interface TextPieceProps {
  children: string
  size?: number
  textAlign?: TextStyle['textAlign']
}

export const Container = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.container, style]} />
)
export const Content = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.content, style]} />
)

export const Title = ({ children, size = 20, textAlign = 'center' }: TextPieceProps) => (
  <BoldText
    color={useTheme().colors.grey100}
    role="heading"
    size={size}
    style={{ lineHeight: Math.max(24, size + 4), textAlign }}
  >
    {children}
  </BoldText>
)

export const Subtitle = ({ children, size = 14, textAlign = 'center' }: TextPieceProps) => (
  <RegularText
    color={useTheme().colors.grey80}
    size={size}
    style={[styles.subtitle, { textAlign }]}
  >
    {children}
  </RegularText>
)

/** `isValid`: it stands on the edition's colour. */
export const TextButton = ({ children, isValid }: { children: string; isValid?: boolean }) => {
  const { colors } = useTheme()
  return <BoldText color={isValid ? textOn(colors.primary) : colors.grey80}>{children}</BoldText>
}

/** A later step comes in from the right. */
export const SlideIn = ({ children }: { children: ReactNode }) => {
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.value = withSpring(1, springConfig({ tension: 200 }))
  }, [shown])
  const movement = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateX: (1 - shown.value) * 200 }],
  }))
  return <Animated.View style={[styles.step, movement]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  content: { padding: 16, paddingBottom: 0, width: '100%' },
  subtitle: { lineHeight: 24, marginTop: 8 },
  step: { flexShrink: 1 },
})
