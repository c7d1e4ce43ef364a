import type { ComponentProps, ReactNode } from 'react'
import type Animated from 'react-native-reanimated'

/** A view that tells how it is swiped. On a phone both callbacks run as worklets. */
export interface SwipeViewProps {
  direction: 'up' | 'down'
  enabled: boolean
  /** Points from where the finger came down; upwards is negative. */
  onMove: (distance: number) => void
  /** The speed is in points a second. */
  onEnd: (distance: number, speed: number) => void
  style: ComponentProps<typeof Animated.View>['style']
  children: ReactNode
}

/** Lists inside start to scroll earlier than this, and then keep the finger. */
export const SWIPE_START = 20
