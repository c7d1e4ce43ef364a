import { useNavigationContainerRef } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { inAppBrowser } from '@/device/inAppBrowser'
import { getLaunchLink, listenForLinks } from '@/device/links'
import { showAddress } from '@/device/pageAddress'
import {
  getConnectedUser,
  getHasGroupRestriction,
  getShouldSeeCookiesScreen,
  login,
  useQelStore,
  useSession,
} from '@/state'
import { createLinkDesk, withoutToken, type Credentials } from '../links'
import { getStartProgress, StartupGate } from '../startup'
import { takePendingWebLogin } from '../webPages'
import { OpenNavigation } from './OpenNavigation'
import { useFeedAhead } from './useFeedAhead'

/**
 * The application's navigation. The start-up gate replaces it during each start, and while a link
 * signs somebody in.
 */
export const AppNavigationContainer = ({ areFontsLoaded }: { areFontsLoaded: boolean }) => {
  useSession()
  const store = useQelStore()
  const navigation = useNavigationContainerRef()
  const [isOpen, setIsOpen] = useState(false)
  const [isSigningIn, setIsSigningIn] = useState(false)
  // `undefined` until the launch link has been read. Empty if there is none, or once it has been
  // opened.
  const [launchLink, setLaunchLink] = useState<string>()

  const [links] = useState(() => {
    const signIn = async (credentials: Credentials) => {
      setIsOpen(false)
      setIsSigningIn(true)
      try {
        await store.dispatch(login(credentials))
      } finally {
        setIsSigningIn(false)
        // Opens the navigation without the splash, which is only for the start of the application.
        setIsOpen(getStartProgress(store.getState()) === 'ready')
        inAppBrowser.close()
      }
    }
    return createLinkDesk({
      navigation,
      signIn,
      takePendingWebLogin,
      getVisitor: () => {
        const state = store.getState()
        return {
          user: getConnectedUser(state),
          hasGroupRestriction: getHasGroupRestriction(state),
          isConsentDue: getShouldSeeCookiesScreen(state),
        }
      },
    })
  })
  useEffect(() => {
    readLaunchLink().then(setLaunchLink)
    return listenForLinks(links.receive)
  }, [links])

  useFeedAhead(isOpen || isSigningIn ? undefined : launchLink)

  const open = useCallback(() => setIsOpen(true), [])
  const forgetLaunchLink = useCallback(() => setLaunchLink(''), [])

  if (!areFontsLoaded) return null
  if (!isOpen || launchLink === undefined) {
    return <StartupGate isSigningIn={isSigningIn} onReady={open} />
  }
  return (
    <OpenNavigation
      launchLink={launchLink}
      links={links}
      navigation={navigation}
      onReady={forgetLaunchLink}
    />
  )
}

const readLaunchLink = async () => {
  try {
    const link = withoutToken((await getLaunchLink()) ?? '')
    showAddress(link)
    return link
  } catch (error) {
    console.error('Error getting deeplink', error)
    return ''
  }
}
