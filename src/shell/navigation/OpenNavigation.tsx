import {
  DefaultTheme,
  NavigationContainer,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native'
import { useMemo, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { linkAddress } from '@/device/pageAddress'
import { getConnectedUser, getStoreClientId, useStepNotification } from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { brazePageViews, MixpanelService } from '@/tracking'
import type { createLinkDesk } from '../links'
import { getActiveScreen } from './navigationState'
import { RootNavigator } from './RootNavigator'
import { useOpenPayments } from './useOpenPayments'

interface OpenNavigationProps {
  /** Empty if no link has launched the application, or once that link has been opened. */
  launchLink: string
  links: ReturnType<typeof createLinkDesk>
  navigation: NavigationContainerRefWithCurrent<ParamListBase>
  onReady: () => void
}

/** The navigation container. It opens links and reports page views. */
export const OpenNavigation = ({ launchLink, links, navigation, onReady }: OpenNavigationProps) => {
  const user = useSelector(getConnectedUser)
  const clientId = useSelector(getStoreClientId)
  const theme = useNavigationTheme()
  const [initialState] = useState(() => links.launch(launchLink))
  const [addressLinking] = useState(() => linkAddress(links.getState, navigation.getRootState))

  const lastRoute = useRef<ReturnType<typeof getActiveScreen>>(undefined)
  const begin = () => {
    const state = navigation.getRootState()
    lastRoute.current = state && getActiveScreen(state)
    links.catchUp()
    onReady()
    // The condition is written out here, since only then does Metro leave the module out of store
    // builds.
    if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
      require('./consoleScreens').offerScreensInConsole(navigation)
    }
  }
  const follow = (state: NavigationState | undefined) => {
    const route = state && getActiveScreen(state)
    if (!route) return
    MixpanelService.pageViews(lastRoute.current, route, clientId)
    if (lastRoute.current?.name !== route.name) {
      brazePageViews({ currentScreen: route, clientId })
    }
    lastRoute.current = route
    links.catchUp()
  }

  useStepNotification()
  useOpenPayments(user._id, clientId)

  return (
    <NavigationContainer
      documentTitle={noDocumentTitle}
      initialState={initialState}
      linking={addressLinking}
      onReady={begin}
      onStateChange={follow}
      onUnhandledAction={warnWithoutParams}
      ref={navigation}
      theme={theme}
    >
      <RootNavigator user={user} />
    </NavigationContainer>
  )
}

/** The background colours that are visible between and behind the screens. */
const useNavigationTheme = () => {
  const { colors } = useTheme()
  const { isDark } = useThemeContext()
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark: isDark,
      colors: {
        ...DefaultTheme.colors,
        background: colors.white,
        card: colors.white,
        primary: colors.primary,
        border: colors.grey40,
      },
    }),
    [colors, isDark],
  )
}

const noDocumentTitle = { enabled: false }

/** Warns without the params, since the URL of a web page among them may contain a token. */
const warnWithoutParams = ({ payload, type }: Readonly<NavigationAction>) => {
  const { name = '' } = (payload ?? {}) as { name?: string }
  console.warn(`No screen answers to ${type} ${name}`)
}
