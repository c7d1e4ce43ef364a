import { useNetInfo } from '@react-native-community/netinfo'
import type { NavigationAction } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { getBuildValue } from '@/config/build'
import { getValueFromDeviceType } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { WebPage } from '@/device/WebPage'
import type { WebPageHandle } from '@/device/webPageTypes'
import {
  CALLBACK_SUCCESS_PARAM,
  compose,
  injectLanguage,
  injectStore,
  loadUser,
  type InputsOf,
} from '@/state'
import { getCredentials, type StoredCredentials } from '@/utils/credentials'
import { defineScreen, onGoBack, type ScreenProps } from '../navigation'
import { ScreenContainer } from '../ui'
import { getWebviewAddress, shortenAddress } from './webviewAddress'
import { WebviewHeader } from './WebviewHeader'

const wrap = compose(loadUser, injectStore, injectLanguage)

type WebviewProps = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.WEBVIEW>

/** A web page below a header with its URL. */
const Screen = ({ appLanguage, clientIdStore, navigation, route }: WebviewProps) => {
  const params = route.params ?? {}
  const credentials = useCredentials()
  const address = getWebviewAddress(params, {
    appLanguage,
    clientId: clientIdStore,
    credentials,
  })
  const hasBeenOnline = useHasBeenOnline()
  const [shownAddress, setShownAddress] = useState(params.path)
  const [canGoBack, setCanGoBack] = useState(false)
  const page = useRef<WebPageHandle>(null)
  const isDone = useRef(false)
  const allowBack = useCallback(() => setCanGoBack(true), [])

  const follow = (state: { url: string }) => {
    setShownAddress(state.url)
    if (typeof params.onNavigationChange === 'function') params.onNavigationChange(state)
    // A page can report the same URL several times, and still does while its closed screen slides
    // out. Going back from there would close another screen, or start the tabs anew.
    if (isDone.current || !navigation.isFocused()) return
    if (!state.url.includes(CALLBACK_SUCCESS_PARAM)) return
    isDone.current = true
    onGoBack(route, navigation)
  }
  const close = () => {
    if (isAction(params.onClosePress)) navigation.dispatch(params.onClosePress)
    else onGoBack(route, navigation)
  }
  return (
    <ScreenContainer>
      <WebviewHeader
        address={shownAddress}
        isBackUnavailable={!canGoBack}
        onBack={() => page.current?.goBack()}
        onClose={close}
        withBackButton={Boolean(params.withBackButton)}
        withShare={Boolean(params.withShare)}
      />
      {address && hasBeenOnline && (
        <WebPage
          address={address}
          onHistoryChange={allowBack}
          onNavigationChange={follow}
          ref={page}
          title={shortenAddress(shownAddress)}
          userAgent={userAgent}
        />
      )}
    </ScreenContainer>
  )
}

/**
 * Returns whether there has been a network. A page that loads without one keeps showing an error,
 * even when the network is back.
 */
const useHasBeenOnline = () => {
  const isOnline = useNetInfo().isConnected === true
  const [hasBeen, setHasBeen] = useState(isOnline)
  if (isOnline && !hasBeen) setHasBeen(true)
  return hasBeen
}

/** Returns `undefined` until the credentials have been read, and if nobody is signed in. */
const useCredentials = () => {
  const [credentials, setCredentials] = useState<StoredCredentials>()
  useEffect(() => {
    getCredentials().then(setCredentials, error => console.error('getCredentialsError', error))
  }, [])
  return credentials
}

const userAgent = getBuildValue(getValueFromDeviceType('USER_AGENT_ANDROID', 'USER_AGENT_IOS'))

/** Whether a param is a navigation action. A link can only deliver a string. */
const isAction = (value: unknown): value is NavigationAction =>
  typeof value === 'object' && value !== null && 'type' in value

export const WebviewScreen = defineScreen(ScreenNames.WEBVIEW, wrap(Screen))
