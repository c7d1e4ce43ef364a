import { getKelmoUrl, type KelmoRequest } from './getKelmoUrl'
import { openInAppBrowser, type InAppBrowserRequest } from './openInAppBrowser'

/**
 * Opens the web pages for sign-up and login. Call this in the press handler before any `await`,
 * since browsers block the window otherwise.
 */
export const openWebLogin = ({
  options,
  toolbarColor,
  ...request
}: KelmoRequest & Omit<InAppBrowserRequest, 'url'>): Promise<void> => {
  isPending = true
  return openInAppBrowser({ options, toolbarColor, url: getKelmoUrl(request) })
}

/**
 * Returns whether a link with a sign-in is expected, and resets this: each web login allows one
 * sign-in.
 */
export const takePendingWebLogin = (): boolean => {
  const wasPending = isPending
  isPending = false
  return wasPending
}

let isPending = false
