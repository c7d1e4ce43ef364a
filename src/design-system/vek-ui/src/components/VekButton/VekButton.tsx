import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { readableOn, Text, useTheme } from '@/theme'

/** The height becomes the `minHeight`, of which phones take a percentage of the wrong parent. */
export type ButtonStyle = StyleProp<Omit<ViewStyle, 'height'> & { height?: number }>

interface VekButtonProps {
  title: string
  onPress: () => void
  /** "round" has fully rounded ends. */
  type?: string
  backgroundColor?: string
  backgroundColorDisabled?: string
  disabled?: boolean
  disabledTitleStyle?: StyleProp<TextStyle>
  /** Shows a progress indicator in place of the title and disables the button. */
  loading?: boolean
  loadingProps?: { color?: string }
  icon?: ReactNode
  /** Puts the icon after the title. */
  iconRight?: boolean
  titleStyle?: StyleProp<TextStyle>
  buttonStyle?: ButtonStyle
  /** Opacity while pressed. */
  activeOpacity?: number
}

export const VekButton = ({
  title,
  onPress,
  type,
  backgroundColor,
  backgroundColorDisabled,
  disabled = false,
  disabledTitleStyle,
  loading = false,
  loadingProps,
  icon,
  iconRight,
  titleStyle,
  buttonStyle,
  activeOpacity = 0.7,
}: VekButtonProps) => {
  const { colors, fontBold } = useTheme()
  const { height: minHeight, ...box } = StyleSheet.flatten<ViewStyle>([
    styles.button,
    type === 'round' && styles.round,
    {
      backgroundColor: disabled
        ? backgroundColorDisabled || colors.disabled
        : backgroundColor || colors.primary,
    },
    buttonStyle,
  ])
  const ground = String(box.backgroundColor)
  const text = StyleSheet.flatten<TextStyle>([
    fontBold,
    styles.title,
    { color: readableOn(ground) },
    titleStyle,
    disabled && disabledTitleStyle,
  ])
  return (
    <Pressable
      role="button"
      // While loading, the title is hidden, and Android does not read out hidden texts.
      accessibilityLabel={title}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      // `minHeight` lets the button grow for two lines in a large font.
      style={({ pressed }) => [box, { minHeight }, pressed && { opacity: activeOpacity }]}
    >
      <View style={[styles.content, loading && styles.hidden]}>
        {!iconRight && icon}
        <Text numberOfLines={2} style={text}>
          {title}
        </Text>
        {iconRight && icon}
      </View>
      {loading && (
        <ActivityIndicator color={text.color} {...loadingProps} style={StyleSheet.absoluteFill} />
      )}
    </Pressable>
  )
}

/** Styles that other buttons extend. */
export const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 44,
    borderRadius: 5,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: 999 },
  title: { fontSize: 14, textAlign: 'center', flexShrink: 1 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The hidden title keeps its place, so that the button keeps its size.
  hidden: { opacity: 0 },
})
