import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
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
}

/** Shows at which page a pager stands. */
export const PagerDots = ({
  length,
  activeIndicator,
  activeColor,
  inactiveColor,
  bulletSize,
}: PagerDotsProps) => (
  <View style={styles.row}>
    {Array.from({ length }, (_, index) => (
      <Dot
        key={index}
        color={index === activeIndicator ? activeColor : inactiveColor}
        size={bulletSize}
      />
    ))}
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
})
