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

/** The time from the end of the animation until the navigation opens, in milliseconds. */
const PAUSE = 500

/** Shows the splash of the member's group, the client or the edition, if there is one. */
const Splash = ({
  clientPicture,
  forceDefaultSplashScreen,
  groupLogo,
  onReady,
  splashLogo,
}: StartupSplashProps) => {
  // iOS renders no frames in the background, so the navigation and the steps would wait for the end
  // of the animation.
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
