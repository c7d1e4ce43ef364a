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

/** Links that arrive from now on. Gives a function that ends this. */
export const listenForLinks = (listener: LinkListener): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!takeBankReturn(url)) listener(url)
  })
  return () => subscription.remove()
}

/** The link of the push message that has opened the application: the system does not tell it. */
const getAsyncAppBoyInitialUrl = async () => {
  const { default: Braze } = await import('@braze/react-native-sdk')
  return new Promise<string | null>(resolve => {
    Braze.getInitialPushPayload(payload => resolve(payload?.url ?? null))
    // No link is worth a start that never ends.
    setTimeout(resolve, 1000, null)
  })
}
