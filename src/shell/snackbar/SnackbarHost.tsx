import { useEffect, useState } from 'react'
import { AccessibilityInfo, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { watchCopies } from '@/device/shareSheet'
import { useTranslation } from '@/i18n'
import { useHasBeenTrue, useTransition } from '@/shell/ui'
import { withSnackBar, type InputsOf } from '@/state'
import { SnackbarView } from './SnackbarView'
import { useHandOver } from './WindowMessage'

type HostProps = Pick<
  InputsOf<typeof withSnackBar>,
  'hideSnackBar' | 'showSnackBar' | 'snackbarConfig'
>

/** Shows the one short message that the store holds, for as long as it asks for. */
const Host = ({ hideSnackBar, showSnackBar, snackbarConfig }: HostProps) => {
  const { duration, isVisible, title } = snackbarConfig
  useEffect(() => {
    // A message that comes while another is shown takes its place and the rest of its time.
    if (isVisible) setTimeout(hideSnackBar, duration)
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isVisible])
  useEffect(() => {
    // The role below makes only browsers read it out.
    if (isVisible) AccessibilityInfo.announceForAccessibility(title)
  }, [isVisible, title])
  const t = useTranslation()
  useEffect(
    () =>
      watchCopies(isCopied =>
        showSnackBar({
          title: t(isCopied ? 'global.copied' : 'global.error'),
          type: isCopied ? 'success' : 'error',
        }),
      ),
    [showSnackBar, t],
  )

  // Read once: a window that changes later does not move the messages. On Android the window itself
  // is higher than the room here.
  const frame = useSafeAreaFrame()
  const [room] = useState(frame.height)
  const isCovered = useHandOver(isVisible ? snackbarConfig : undefined)
  // Most starts show no message, and need not run the animation library for it.
  return (
    useHasBeenTrue(isVisible) &&
    !isCovered && <SlidingMessage room={room} snackbarConfig={snackbarConfig} />
  )
}

type SlidingMessageProps = Pick<HostProps, 'snackbarConfig'> & { room: number }

const SlidingMessage = ({ room, snackbarConfig }: SlidingMessageProps) => {
  const { isVisible } = snackbarConfig
  // The store has forgotten the message before it has slid out of sight.
  const [message, setMessage] = useState(snackbarConfig)
  if (isVisible && message !== snackbarConfig) setMessage(snackbarConfig)

  const { isDrawn, position } = useTransition(isVisible)
  const top = message.withTabBar ? 160 : 100
  const height = useSharedValue(0)
  const movement = useAnimatedStyle(() => ({
    opacity: position.value,
    // A long message in a large font takes more room than that.
    transform: [{ translateY: room - position.value * Math.max(top, height.value) }],
  }))
  if (!isDrawn) return null
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => {
        height.value = nativeEvent.layout.height
      }}
      role="status"
      style={[styles.host, movement]}
    >
      <SnackbarView {...message} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0 },
})

export const SnackbarHost = withSnackBar(Host)
