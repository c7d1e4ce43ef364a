import { useEffect, useState } from 'react'
import { isIOS } from '@/config/platform'
import { isInBackground } from '@/device/appState'
import { hideNativeSplash } from '@/device/nativeSplash'
import { withAppContext } from '@/shell/contexts'
import {
  createInjector,
  getClientDisplay,
  getUserParentGroup,
  getUserSubTeam,
  type InputsOf,
  type RootState,
} from '@/state'
import { CustomLogoSplash } from './CustomLogoSplash'
import { DefaultSplash } from './DefaultSplash'

const injectPictures = createInjector({
  state: (state: RootState) => ({
    clientPicture: getClientDisplay(state).customSplashscreenUrl || undefined,
    groupLogo:
      getUserSubTeam(state)?.display?.customSplashscreenUrl ||
      getUserParentGroup(state)?.display?.customSplashscreenUrl ||
      undefined,
  }),
})

interface StartupSplashProps
  extends InputsOf<typeof injectPictures>, Pick<InputsOf<typeof withAppContext>, ContextKey> {
  onReady: () => void
}

type ContextKey = 'forceDefaultSplashScreen' | 'splashLogo'

/** Milliseconds from the end of the movement until the navigation opens. */
const PAUSE = 500

/** Plays the splash that the member's group, the client or the edition wants, if any does. */
const Splash = ({
  clientPicture,
  forceDefaultSplashScreen,
  groupLogo,
  onReady,
  splashLogo,
}: StartupSplashProps) => {
  // An animation gets no frames there. It would keep the navigation, and the steps, waiting.
  const [isUnseen] = useState(() => isIOS && isInBackground())
  const isBare = isUnseen || (!clientPicture && !groupLogo && !forceDefaultSplashScreen)
  useEffect(() => {
    if (isBare) onReady()
    else hideNativeSplash()
  }, [isBare, onReady])

  const end = () => setTimeout(onReady, PAUSE)
  if (isBare) return null
  if (groupLogo && !forceDefaultSplashScreen)
    return <CustomLogoSplash logo={groupLogo} onEnd={end} />
  return <DefaultSplash clientPicture={clientPicture} splashLogo={splashLogo} onEnd={end} />
}

export const StartupSplash = injectPictures(withAppContext(Splash))
