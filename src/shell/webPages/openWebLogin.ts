import { getKelmoUrl, type KelmoRequest } from './getKelmoUrl'
import { openInAppBrowser, type InAppBrowserRequest } from './openInAppBrowser'

/**
 * Lets people sign up or log in on the web. To be called within the press itself, before anything is
 * awaited: browsers block the window otherwise.
 */
export const openWebLogin = ({
  options,
  toolbarColor,
  ...request
}: KelmoRequest & Omit<InAppBrowserRequest, 'url'>): Promise<void> => {
  isPending = true
  return openInAppBrowser({ options, toolbarColor, url: getKelmoUrl(request) })
}

/** Whether a link that signs in is expected. Asking ends it: one opening allows one sign-in. */
export const takePendingWebLogin = (): boolean => {
  const wasPending = isPending
  isPending = false
  return wasPending
}

let isPending = false
