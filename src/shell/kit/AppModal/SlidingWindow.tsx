import { useEffect, useState, type ComponentProps, type ReactNode } from 'react'
import { Keyboard, Modal, StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { SwipeRoot, SwipeView } from '@/device/swipe'
import { useWindowHeight } from '@/device/windowHeight'
import { closeBelow, useIsScreenInFront, useLeaving, useTurn, WindowQueue } from '@/device/windows'
import { WindowMessage } from '@/shell/snackbar/WindowMessage'
import { KeyboardRoom, noFocusRing } from '@/shell/ui'
import { springConfig } from '@/utils/springConfig'
import { coversButtons, TouchGuard } from './TouchGuard'

/** Where a modal's content is placed, how it slides in and out, and the swipe that closes it. */
export const MODAL_POSITIONS = {
  BOTTOM: {
    animationIn: 'slideInUp',
    animationOut: 'slideOutDown',
    justifyContent: 'flex-end',
    swipeDirection: 'down',
  },
  CENTER: {
    animationIn: 'slideInUp',
    animationOut: 'slideOutDown',
    justifyContent: 'center',
    swipeDirection: 'down',
  },
  TOP: {
    animationIn: 'slideInDown',
    animationOut: 'slideOutUp',
    justifyContent: 'flex-start',
    swipeDirection: 'up',
  },
} as const

export type ModalPosition = (typeof MODAL_POSITIONS)[keyof typeof MODAL_POSITIONS]

interface SlidingWindowProps {
  isVisible: boolean
  /** The modal's name for screen readers. */
  label: string
  /**
   * Called when a swipe, a tap on the backdrop or the system's back button should close the modal.
   */
  onClose: () => void
  closable: boolean
  position: ModalPosition
  avoidKeyboard: boolean
  /** The content fills the whole window, without margins. */
  fillsWindow?: boolean
  /** How far a part of the content stands above its upper edge. */
  roomAbove?: number
  children: ReactNode
}

/**
 * A modal whose content slides in over a dark backdrop, and out again when `isVisible` becomes
 * false. It hides while another screen covers its own.
 */
export const SlidingWindow = ({
  isVisible: isWanted,
  label,
  onClose,
  closable,
  position,
  avoidKeyboard,
  fillsWindow = false,
  roomAbove = 0,
  children,
}: SlidingWindowProps) => {
  const isVisible = useIsScreenInFront() && isWanted
  const [innerQueue] = useState(() => [])
  const { isDrawn, shown, swiped } = useMovement(isVisible, innerQueue)
  const height = useWindowHeight()
  const from = position.animationIn === 'slideInUp' ? 1 : -1
  const to = position.animationOut === 'slideOutDown' ? 1 : -1

  const followSwipe = (distance: number) => {
    'worklet'
    swiped.value = Math.max(0, distance * to) * to
  }
  const endSwipe = (distance: number, speed: number) => {
    'worklet'
    const isCompleted = distance * to > 100 || speed * to > 800
    if (isCompleted) scheduleOnRN(onClose)
    // The content springs back in case the parent keeps the modal open.
    swiped.value = withDelay(isCompleted ? 150 : 0, withSpring(0, spring))
  }

  const dim = useAnimatedStyle(() => ({ opacity: shown.value }))
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * from * height + swiped.value }],
  }))

  const close = () => {
    if (closable) onClose()
  }
  const guard = isVisible && <TouchGuard milliseconds={SLIDE_IN} />
  return (
    <Modal
      animationType="none"
      aria-label={label}
      navigationBarTranslucent
      onRequestClose={close}
      statusBarTranslucent
      transparent
      visible={isDrawn}
    >
      <Root>
        {/* Lets touches through while the modal slides out. On Android, the root itself
            cannot. */}
        <View collapsable={false} style={[styles.window, !isVisible && styles.leaving]}>
          {/* Not a `Pressable`: the backdrop must not take the focus, nor be a button for screen
              readers. */}
          <Animated.View
            onResponderRelease={close}
            onStartShouldSetResponder={() => true}
            style={[StyleSheet.absoluteFill, styles.backdrop, dim]}
            testID="modal-backdrop"
          />
          {!coversButtons && guard}
          <KeyboardRoom
            enabled={avoidKeyboard}
            style={[styles.window, styles.letsThrough, { justifyContent: position.justifyContent }]}
          >
            <ContentView
              fillsWindow={fillsWindow}
              direction={position.swipeDirection}
              enabled={closable}
              onEnd={endSwipe}
              onMove={followSwipe}
              roomAbove={roomAbove}
              style={movement}
            >
              {/* Takes the initial focus. Otherwise a field in the content gets it and opens its
                  keyboard or list. */}
              <View
                style={[styles.focused, fillsWindow && styles.window]}
                tabIndex={-1}
                testID="modal-content"
              >
                <WindowQueue.Provider value={innerQueue}>{children}</WindowQueue.Provider>
              </View>
            </ContentView>
          </KeyboardRoom>
          {coversButtons && guard}
          {isVisible && <WindowMessage />}
        </View>
      </Root>
    </Modal>
  )
}

/**
 * Measures the insets of the modal's own window. Those from the start spare it a jump, but are
 * missing if the application was started in the background.
 */
const Root = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <SwipeRoot style={styles.window}>{children}</SwipeRoot>
  </SafeAreaProvider>
)

type ContentViewProps = ComponentProps<typeof SwipeView> &
  Required<Pick<SlidingWindowProps, 'fillsWindow' | 'roomAbove'>>

const ContentView = ({ fillsWindow, roomAbove, style, ...props }: ContentViewProps) => {
  const { bottom, top } = useSafeAreaInsets()
  // Room within this view would take the presses that are meant for the backdrop.
  const margins = { marginBottom: Math.max(32, bottom), marginTop: Math.max(32, top) + roomAbove }
  const room = fillsWindow ? styles.window : [styles.content, margins]
  return <SwipeView {...props} style={[room, style]} />
}

// `springConfig` is called here, since the swipe's worklets can only call functions of Reanimated.
const spring = springConfig()

/** In milliseconds. */
const SLIDE_IN = 400

/** Animates `shown` from 0 to 1 and back. The modal stays mounted until `shown` is back at 0. */
const useMovement = (isWanted: boolean, innerQueue: (() => void)[]) => {
  const [isDrawn, setIsDrawn] = useState(false)
  const hasTurn = useTurn(isWanted || isDrawn)
  const isVisible = isWanted && hasTurn
  const shown = useSharedValue(0)
  const swiped = useSharedValue(0)
  useLeaving(isDrawn && !isVisible)
  if (isVisible && !isDrawn) setIsDrawn(true)
  useEffect(() => {
    const end = () => closeBelow(innerQueue, () => setIsDrawn(false))
    if (isVisible) {
      // Without this, the keyboard of a field below the modal would cover it on iOS.
      Keyboard.dismiss()
      swiped.value = 0
    } else cancelAnimation(swiped)
    const duration = isVisible ? SLIDE_IN : 300
    shown.value = withTiming(isVisible ? 1 : 0, { duration }, isFinished => {
      if (isFinished && !isVisible) scheduleOnRN(end)
    })
  }, [innerQueue, isVisible, shown, swiped])
  return { isDrawn, shown, swiped }
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  letsThrough: { pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  content: {
    alignSelf: 'center',
    flexShrink: 1,
    width: '90%',
  },
  focused: { ...noFocusRing, flexShrink: 1 },
})
