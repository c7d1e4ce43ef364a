import { useEffect, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { hideNativeSplash } from '@/device/nativeSplash'
import { useIsOffline } from '@/device/networkEvents'
import { CenteredContainer } from '@/shell/ui'
import { createInjector, type InputsOf, type RootState } from '@/state'
import { useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { NoNetworkScreen } from '../errors'
import { getStartProgress } from './startProgress'
import { StartupSplash } from './StartupSplash'

const injectProgress = createInjector({
  state: (state: RootState) => ({ progress: getStartProgress(state) }),
})

interface StartupGateProps extends InputsOf<typeof injectProgress> {
  /** Called when the navigation may open, possibly more than once. */
  onReady: () => void
  /** Whether a link is signing somebody in. The gate stays closed until that has ended. */
  isSigningIn?: boolean
}

/** The time in milliseconds after which a start without a response offers a restart. */
const PATIENCE = 20_000

/**
 * Replaces the navigation until everything that it needs has loaded. It starts no request itself:
 * `useSession` does, and repeats those that have failed.
 */
const Gate = ({ isSigningIn, onReady, progress: reached }: StartupGateProps) => {
  const progress = isSigningIn ? 'loading' : reached
  const isOffline = useIsOffline()
  const isReady = progress === 'ready'
  // The offline screen stays while `useSession` retries.
  const [isStuck, setIsStuck] = useState(false)
  if (progress !== 'loading' && isStuck === isReady) setIsStuck(!isReady)
  useEffect(() => {
    if (progress !== 'loading') return
    const timer = setTimeout(() => setIsStuck(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [progress])

  useEffect(() => {
    MixpanelService.track(mixpanelEvents.SESSION_STARTED)
  }, [])
  // Hides the native splash only when the navigation replaces this component. Before that, the
  // empty background would be visible, which is black on a phone in dark mode.
  useEffect(() => hideNativeSplash, [])

  if (isOffline || isStuck) return <NoNetworkScreen />
  return isReady ? <StartupSplash onReady={onReady} /> : <SlowStart />
}

/** Shows a spinner where there is no native splash: in a browser, and during a sign-in. */
const SlowStart = () => {
  const { colors } = useTheme()
  // A timer delays the spinner, since an `entering` animation would make every start load all
  // animations of Reanimated.
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 500)
    return () => clearTimeout(timer)
  }, [])
  return (
    <CenteredContainer style={{ flex: 1, backgroundColor: colors.white }}>
      {isSlow && <ActivityIndicator color={colors.primary} size="large" />}
    </CenteredContainer>
  )
}

export const StartupGate = injectProgress(Gate)
