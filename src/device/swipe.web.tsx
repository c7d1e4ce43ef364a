import { useRef, type ComponentType, type PointerEvent } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { SWIPE_START, type SwipeViewProps } from './swipeTypes'

export const SwipeRoot: ComponentType<ViewProps> = View

interface Swipe {
  from: { x: number; y: number }
  isActive: boolean
  last: { distance: number; speed: number; time: number }
}

/** Uses plain pointer events, since the gesture library would add a tenth to what a start loads. */
export const SwipeView = ({
  children,
  direction,
  enabled,
  onEnd,
  onMove,
  style,
}: SwipeViewProps) => {
  const swipe = useRef<Swipe>(undefined)

  const begin = ({ clientX: x, clientY: y, currentTarget, target, timeStamp }: PointerEvent) => {
    const element = target as Element
    // Events also bubble up from modals above this one. In a field, dragging selects text.
    const isOwn = currentTarget.contains(element) && !element.closest('input, textarea, select')
    const last = { distance: 0, speed: 0, time: timeStamp }
    swipe.current = isOwn ? { from: { x, y }, isActive: false, last } : undefined
  }
  const follow = (event: PointerEvent) => {
    const held = swipe.current
    if (!held || !event.buttons) return
    const distance = event.clientY - held.from.y
    if (!held.isActive) {
      if (Math.abs(event.clientX - held.from.x) > SWIPE_START) swipe.current = undefined
      if (!swipe.current || (direction === 'down' ? distance : -distance) < SWIPE_START) return
      held.isActive = true
      // Also keeps the release from pressing the button on which the swipe began.
      event.currentTarget.setPointerCapture(event.pointerId)
    }
    const seconds = Math.max(event.timeStamp - held.last.time, FRAME) / 1000
    const speed = (distance - held.last.distance) / seconds
    held.last = { distance, speed, time: event.timeStamp }
    onMove(distance)
  }
  const end = ({ timeStamp, type }: PointerEvent) => {
    const held = swipe.current
    swipe.current = undefined
    if (!held?.isActive) return
    if (type === 'pointercancel') return onEnd(0, 0)
    onEnd(held.last.distance, timeStamp - held.last.time < AT_REST ? held.last.speed : 0)
  }

  // React Native's types describe only the events of a phone.
  const listeners: object = {
    onPointerDown: begin,
    onPointerMove: follow,
    onPointerUp: end,
    onPointerCancel: end,
  }
  return (
    <Animated.View {...(enabled && listeners)} style={[style, enabled && keepsPointer]}>
      {children}
    </Animated.View>
  )
}

// In milliseconds.
const FRAME = 16
const AT_REST = 100

const keepsPointer = { touchAction: 'none', userSelect: 'none' } as ViewStyle
