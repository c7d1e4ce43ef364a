import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { convertHexToRgba } from '@/engine/utils/chars'
import { useTheme } from '@/theme'

/** A shimmer that moves across its parent until it is unmounted. */
export const AnimatedGradient = () => {
  const { white } = useTheme().colors
  const [clear = white, half = white] = [0, 50].map(opacity => convertHexToRgba(white, opacity))
  return (
    <Animated.View style={[StyleSheet.absoluteFill, movement]}>
      <LinearGradient
        colors={[clear, half, clear]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

const movement = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: '1400ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const
