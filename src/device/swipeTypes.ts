import type { ComponentProps, ReactNode } from 'react'
import type Animated from 'react-native-reanimated'

/** Props of a view that reports how it is swiped. On a phone both callbacks run as worklets. */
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

/**
 * How many points a finger moves before it counts as a swipe. Lists inside the view start to scroll
 * earlier, and then keep the finger.
 */
export const SWIPE_START = 20
