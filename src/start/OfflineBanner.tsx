import { useNetInfo } from '@react-native-community/netinfo'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '@/config/platform'
import { Notifications } from '@/design-system/vek-ui'
import { Alert } from '@/icons'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { useHasBeenTrue, useTransition } from '@/shell/ui'
import { withI18n, type WithI18n } from '@/state'
import { readableOn, withStyles, type Theme } from '@/theme'

type OfflineBannerProps = WithI18n & { styles: ReturnType<typeof getStyles> }

/** Slides in from the top while the device has no network. */
const Banner = ({ exists, styles, t }: OfflineBannerProps) => {
  // An unknown connection counts as offline. The banner waits for the first texts, which it needs.
  const isShown = useNetInfo().isConnected !== true && exists(TITLE)
  // Most starts show no banner, and need not run the animation library for it.
  return useHasBeenTrue(isShown) && <SlidingBanner isShown={isShown} styles={styles} t={t} />
}

type SlidingBannerProps = Pick<OfflineBannerProps, 'styles' | 't'> & { isShown: boolean }

const SlidingBanner = ({ isShown, styles, t }: SlidingBannerProps) => {
  const { isDrawn, position } = useTransition(isShown)
  const { top } = useSafeAreaInsets()
  // On Android, the banner begins below the status bar.
  const ground = isShown && isIOS ? styles.container.backgroundColor : undefined
  useStatusBarGround(ground, { isAboveScreens: true })
  const movement = useAnimatedStyle(() => ({
    opacity: position.value,
    transform: [{ translateY: (position.value - 1) * 50 }],
  }))
  if (!isDrawn) return null
  return (
    <Animated.View style={[styles.container, { paddingTop: top }, movement]} role="alert">
      <Notifications icon={<Alert />} textStyle={styles.text} textTitle={t(TITLE)} />
    </Animated.View>
  )
}

const TITLE = 'offline.connection.title'

const getStyles = ({ colors }: Theme) => ({
  container: {
    backgroundColor: colors.disabled,
    // The banner covers the headers, whose back buttons must stay usable.
    pointerEvents: 'none' as const,
    position: 'absolute' as const,
    top: 0,
    width: '100%' as const,
  },
  text: { color: readableOn(colors.disabled), marginLeft: 16 },
})

export const OfflineBanner = withI18n(withStyles(getStyles)(Banner))
