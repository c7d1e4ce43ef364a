import { useNetInfo } from '@react-native-community/netinfo'
import { useEffect, useState } from 'react'
import { hideNativeSplash } from '@/device/nativeSplash'
import { createInjector, type InputsOf, type RootState } from '@/state'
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
    MixpanelService.track(mixpanelEvents.SESSION_STARTED)
  }, [])
  useEffect(() => {
    if (isReady) hideNativeSplash()
  }, [isReady])

  if (isOffline || isStuck) return <NoNetworkScreen />
  return isReady && <StartupSplash onReady={onReady} />
}

export const StartupGate = injectProgress(Gate)
