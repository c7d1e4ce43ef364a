import { useEffect, type ReactNode } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { BoldText, box, RegularText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'

interface TextPieceProps {
  children: string
  size?: number
  textAlign?: TextStyle['textAlign']
}

export const Container = box({ alignItems: 'center', justifyContent: 'center' })
export const Content = box({ padding: 16, paddingBottom: 0, width: '100%' })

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

/** `isValid` gives the title a colour that is readable on the edition's colour. */
export const TextButton = ({ children, isValid }: { children: string; isValid?: boolean }) => {
  const { colors } = useTheme()
  return <BoldText color={isValid ? textOn(colors.primary) : colors.grey80}>{children}</BoldText>
}

/** Slides a later step in from the right. */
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
  subtitle: { lineHeight: 24, marginTop: 8 },
  step: { flexShrink: 1 },
})
