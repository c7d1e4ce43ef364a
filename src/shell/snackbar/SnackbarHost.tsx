import { useEffect, useState } from 'react'
import { AccessibilityInfo, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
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

/** Shows the message in the store, for as long as its `duration` says. */
const Host = ({ hideSnackBar, showSnackBar, snackbarConfig }: HostProps) => {
  const { duration, isVisible, title } = snackbarConfig
  useEffect(() => {
    // The timer starts only when `isVisible` changes. A message that replaces another is shown for
    // the rest of the other's time.
    if (isVisible) setTimeout(hideSnackBar, duration)
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isVisible])
  useEffect(() => {
    // The `status` role below is announced only in browsers.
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

  const isCovered = useHandOver(isVisible ? snackbarConfig : undefined)
  // Most starts show no message, so they can do without the animation.
  return (
    useHasBeenTrue(isVisible) && !isCovered && <SlidingMessage snackbarConfig={snackbarConfig} />
  )
}

const SlidingMessage = ({ snackbarConfig }: Pick<HostProps, 'snackbarConfig'>) => {
  const { isVisible } = snackbarConfig
  // Keeps the message until it has slid out, since the store clears it earlier.
  const [message, setMessage] = useState(snackbarConfig)
  if (isVisible && message !== snackbarConfig) setMessage(snackbarConfig)

  const { isDrawn, position } = useTransition(isVisible)
  const top = message.withTabBar ? 160 : 100
  const height = useSharedValue(0)
  const movement = useAnimatedStyle(() => ({
    opacity: position.value,
    // A long message in a large font is higher than `top`.
    transform: [{ translateY: -position.value * Math.max(top, height.value) }],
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
  // Below the lower edge, from which the message slides up.
  host: { position: 'absolute', top: '100%', left: 0, right: 0 },
})

export const SnackbarHost = withSnackBar(Host)
