import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

/** Uses a CSS animation, since a browser has no native driver for `Animated`. */
export const Entrance = ({ children }: { children: ReactNode }) => (
  <View style={styles.entrance}>{children}</View>
)

const styles = StyleSheet.create({
  entrance: {
    animationDuration: '300ms',
    animationKeyframes: [{ from: { opacity: 0, transform: 'translateY(-20px)' } }],
  } as ViewStyle,
})
