import { Linking } from 'react-native'
import { takeBankReturn } from './cardPayment'
import type { LinkListener } from './linksTypes'
import { takeFreshStart } from './restart'

/** The link that has launched the application. */
export const getLaunchLink = async (): Promise<string | null> => {
  if (await takeFreshStart()) return null
  const link = await Linking.getInitialURL()
  if (link && takeBankReturn(link)) return null
  return link ?? getAsyncAppBoyInitialUrl()
}

/** Calls `listener` for each link that arrives from now on. Returns a function that removes it. */
export const listenForLinks = (listener: LinkListener): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!takeBankReturn(url)) listener(url)
  })
  return () => subscription.remove()
}

/**
 * Returns the link of the push message that has opened the application, which `Linking` does not
 * report.
 */
const getAsyncAppBoyInitialUrl = async () => {
  const { default: Braze } = await import('@braze/react-native-sdk')
  return new Promise<string | null>(resolve => {
    Braze.getInitialPushPayload(payload => resolve(payload?.url ?? null))
    // Without this limit, the start would never end if the callback did not come.
    setTimeout(resolve, 1000, null)
  })
}
