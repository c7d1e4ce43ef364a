import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { springConfig } from '@/utils/springConfig'

interface PagerDotsProps {
  length: number
  /** Index of the dot in the active colour. */
  activeIndicator?: number
  activeColor: string
  inactiveColor: string
  /** Diameter of a dot. */
  bulletSize: number
  /** Turns the dots into buttons, for members who cannot swipe. */
  onSelect?: (index: number) => void
}

/** Shows the current page of a pager. */
export const PagerDots = ({
  length,
  activeIndicator,
  activeColor,
  inactiveColor,
  bulletSize,
  onSelect,
}: PagerDotsProps) => (
  <View style={styles.row}>
    {Array.from({ length }, (_, index) => {
      const color = index === activeIndicator ? activeColor : inactiveColor
      const dot = <Dot key={index} color={color} size={bulletSize} />
      return onSelect ? (
        <Pressable
          key={index}
          aria-label={`${index + 1}/${length}`}
          hitSlop={{ bottom: 8, top: 8 }}
          onPress={() => onSelect(index)}
          role="button"
          style={[styles.button, { width: bulletSize + 20 }]}
        >
          {dot}
        </Pressable>
      ) : (
        dot
      )
    })}
  </View>
)

const Dot = ({ color, size }: { color: string; size: number }) => {
  const shown = useSharedValue(color)
  const target = useRef(color)
  useEffect(() => {
    if (target.current === color) return
    target.current = color
    shown.value = withSpring(color, springConfig())
  }, [color, shown])
  const ground = useAnimatedStyle(() => ({ backgroundColor: shown.value }))
  return (
    <Animated.View
      style={[{ width: size, height: size, borderRadius: size / 2, marginHorizontal: 4 }, ground]}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // Shrinks if the dots would not fit beside each other.
  button: { alignItems: 'center', flexShrink: 1, paddingVertical: 10 },
})
