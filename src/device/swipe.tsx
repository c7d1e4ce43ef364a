import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { SWIPE_START, type SwipeViewProps } from './swipeTypes'

/** Each modal that contains a `SwipeView` needs a `SwipeRoot` around its content. */
export const SwipeRoot: ComponentType<ViewProps> = GestureHandlerRootView

export const SwipeView = ({ direction, enabled, onEnd, onMove, ...view }: SwipeViewProps) => {
  const swipe = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetY(direction === 'down' ? SWIPE_START : -SWIPE_START)
    .failOffsetX([-SWIPE_START, SWIPE_START])
    .onUpdate(({ translationY }) => onMove(translationY))
    .onEnd(({ translationY, velocityY }) => onEnd(translationY, velocityY))
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View {...view} />
    </GestureDetector>
  )
}
