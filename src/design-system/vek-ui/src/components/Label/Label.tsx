import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { gradientOf, readableOn, Text, useTheme } from '@/theme'

interface LabelProps {
  text?: string
  gradient?: readonly string[]
  style?: StyleProp<ViewStyle>
}

/** A pill as wide as its text. */
export const Label = ({ text, gradient, style }: LabelProps) => {
  const { colors, fontBold } = useTheme()
  if (!text) return null
  const grounds = gradientOf(gradient, colors.grey20)
  return (
    <LinearGradient
      colors={grounds}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.pill, style]}
    >
      <Text style={[fontBold, styles.text, { color: readableOn(grounds[0]) }]}>{text}</Text>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 50, paddingHorizontal: 12, paddingVertical: 4 },
  text: { fontSize: 12, lineHeight: 18 },
})
