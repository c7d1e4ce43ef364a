import { useEffect, useState, type ReactNode } from 'react'
import { Dimensions, Keyboard, Modal, StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { SwipeRoot, SwipeView } from '@/device/swipe'
import { closeBelow, useIsScreenInFront, useLeaving, useTurn, WindowQueue } from '@/device/windows'
import { WindowMessage } from '@/shell/snackbar/WindowMessage'
import { KeyboardRoom, noFocusRing } from '@/shell/ui'
import { springConfig } from '@/utils/springConfig'

/** Where the content stands, how it comes and goes, and the swipe that closes it. */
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
  /** For screen readers. */
  label: string
  /** Asks the owner to close: by a swipe, a tap beside the content, or the system's back button. */
  onClose: () => void
  closable: boolean
  position: ModalPosition
  avoidKeyboard: boolean
  /** Gives the content the whole window, without margins. */
  fillsWindow?: boolean
  children: ReactNode
}

/**
 * Slides its content in over the dimmed application, and out again when it is no longer visible. It
 * hides while another screen covers its own.
 */
export const SlidingWindow = ({
  isVisible: isWanted,
  label,
  onClose,
  closable,
  position,
  avoidKeyboard,
  fillsWindow = false,
  children,
}: SlidingWindowProps) => {
  const isVisible = useIsScreenInFront() && isWanted
  const [innerQueue] = useState(() => [])
  const { isDrawn, shown, swiped } = useMovement(isVisible, innerQueue)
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
    // Comes back unless the owner closes it.
    swiped.value = withDelay(isCompleted ? 150 : 0, withSpring(0, spring))
  }

  const dim = useAnimatedStyle(() => ({ opacity: shown.value }))
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * from * height + swiped.value }],
  }))

  const close = () => {
    if (closable) onClose()
  }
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
      <SwipeRoot style={styles.window}>
        {/* Android's gesture view itself cannot let touches through. */}
        <View collapsable={false} style={[styles.window, !isVisible && styles.leaving]}>
          {/* Not a button: it takes neither the focus nor the place of one for screen readers. */}
          <Animated.View
            onResponderRelease={close}
            onStartShouldSetResponder={() => true}
            style={[StyleSheet.absoluteFill, styles.backdrop, dim]}
            testID="modal-backdrop"
          />
          <KeyboardRoom
            enabled={avoidKeyboard}
            style={[styles.window, styles.letsThrough, { justifyContent: position.justifyContent }]}
          >
            <SwipeView
              direction={position.swipeDirection}
              enabled={closable}
              onEnd={endSwipe}
              onMove={followSwipe}
              style={[fillsWindow ? styles.window : styles.content, movement]}
            >
              {/* Takes the focus first, so that opening does not open a keyboard or a list. */}
              <View
                style={[styles.focused, fillsWindow && styles.window]}
                tabIndex={-1}
                testID="modal-content"
              >
                <WindowQueue.Provider value={innerQueue}>{children}</WindowQueue.Provider>
              </View>
            </SwipeView>
          </KeyboardRoom>
          {isVisible && <WindowMessage top={top} />}
        </View>
      </SwipeRoot>
    </Modal>
  )
}

// Made here: the thread that follows the finger can only call functions of the animation library.
const spring = springConfig()

// Read once: a window that changes later does not resize pop-ups.
const { height, width } = Dimensions.get('window')
const { bottom = 0, top = 0 } = initialWindowMetrics?.insets ?? {}

/** `shown` moves from 0 to 1 and back; the content is drawn until it is back. */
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
      // On iOS the keyboard of a field below would stay over the window.
      Keyboard.dismiss()
      swiped.value = 0
    } else cancelAnimation(swiped)
    const duration = isVisible ? 400 : 300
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
    marginBottom: Math.max(32, bottom),
    marginTop: Math.max(32, top),
    width: width * 0.9,
  },
  focused: { ...noFocusRing, flexShrink: 1 },
})
