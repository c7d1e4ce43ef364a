import { useEffect, useState, type ReactNode } from 'react'
import { Animated } from 'react-native'

/** Fades its children in while they slide down into place, on the native driver. */
export const Entrance = ({ children }: { children: ReactNode }) => {
  const [style] = useState(() => {
    const opacity = new Animated.Value(0)
    const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] })
    return { opacity, transform: [{ translateY }] }
  })
  useEffect(() => {
    const run = Animated.timing(style.opacity, { toValue: 1, duration: 300, useNativeDriver: true })
    run.start()
    return () => run.stop()
  }, [style])
  return <Animated.View style={style}>{children}</Animated.View>
}
