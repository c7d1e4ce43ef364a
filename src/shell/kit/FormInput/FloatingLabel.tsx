import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { lightColors, useTheme, withPackagedFont } from '@/theme'
import { springConfig } from '@/utils/springConfig'

interface FloatingLabelProps {
  text?: string
  isRaised: boolean
  isFocused: boolean
  /**
   * Whether the field has the grey background of disabled fields, which is the same in dark mode.
   */
  isOnGrey: boolean
  /** How far below its raised position the label is while the field is empty, in points. */
  restsAt: number
}

/** The placeholder of a field. It shrinks and moves up while the field has the focus or a value. */
export const FloatingLabel = ({
  text,
  isRaised,
  isFocused,
  isOnGrey,
  restsAt,
}: FloatingLabelProps) => {
  const { colors, input } = useTheme()
  const top = useSharedValue(isRaised ? 0 : restsAt)
  const size = useSharedValue(isRaised ? RAISED_SIZE : SIZE)
  useEffect(() => {
    const config = springConfig({ tension: 300 })
    top.value = withSpring(isRaised ? 0 : restsAt, config)
    size.value = withSpring(isRaised ? RAISED_SIZE : SIZE, config)
  }, [isRaised, restsAt, size, top])
  const movement = useAnimatedStyle(() => ({
    fontSize: size.value,
    transform: [{ translateY: top.value }],
  }))
  const palette = isOnGrey ? lightColors : colors
  return (
    // Screen readers read this text as the name of the field, so it is hidden here. The view lets
    // taps through to the field, which a text alone would take on Android.
    <View aria-hidden style={styles.place}>
      <Animated.Text
        maxFontSizeMultiplier={LARGEST_SCALE}
        numberOfLines={1}
        style={[
          styles.text,
          withPackagedFont({ fontFamily: input.fontFamily }),
          { color: isFocused ? palette.grey100 : palette.grey80 },
          movement,
        ]}
      >
        {text}
      </Animated.Text>
    </View>
  )
}

/** The largest font scale for the texts of a field, since its height is fixed. */
export const LARGEST_SCALE = 1.3

const SIZE = 12
const RAISED_SIZE = 8

const styles = StyleSheet.create({
  place: { left: 15, pointerEvents: 'none', position: 'absolute', right: 15, top: 8 },
  text: { letterSpacing: 1, textTransform: 'uppercase', userSelect: 'none' },
})
