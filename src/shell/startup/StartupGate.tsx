import { useNetInfo } from '@react-native-community/netinfo'
import { useEffect, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { hideNativeSplash } from '@/device/nativeSplash'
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
  /** The navigation may open. May be called more than once. */
  onReady: () => void
  /** A link is signing somebody in: nothing is settled before that has ended. */
  isSigningIn?: boolean
}

/** Milliseconds without an answer after which the member is offered a new start. */
const PATIENCE = 20_000

/**
 * Stands where the navigation will be until everything that it needs is there. It starts no load
 * itself: `useSession` does, and tries again what has failed.
 */
const Gate = ({ isSigningIn, onReady, progress: reached }: StartupGateProps) => {
  const progress = isSigningIn ? 'loading' : reached
  const isOffline = useNetInfo().isConnected === false
  const isReady = progress === 'ready'
  // A further try is no reason to take the screen away.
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
  // Not before the navigation stands in its place: the empty ground is black on a dark phone.
  useEffect(() => hideNativeSplash, [])

  if (isOffline || isStuck) return <NoNetworkScreen />
  return isReady ? <StartupSplash onReady={onReady} /> : <SlowStart />
}

/** Shows that something is under way where no native splash does: in a browser, and at a sign-in. */
const SlowStart = () => {
  const { colors } = useTheme()
  // An animated entrance would make every start load all of the library's animations.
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
