import { getKelmoUrl, type KelmoRequest } from './getKelmoUrl'
import { openInAppBrowser, type InAppBrowserRequest } from './openInAppBrowser'

/**
 * Opens the web pages for sign-up and login. Call this in the press handler before any `await`,
 * since browsers block the window otherwise.
 */
export const openWebLogin = ({
  toolbarColor,
  ...request
}: KelmoRequest & Pick<InAppBrowserRequest, 'toolbarColor'>): Promise<void> => {
  isPending = true
  return openInAppBrowser({
    // The pages end with a link into the application, and would otherwise stay open behind it.
    options: { forceCloseOnRedirection: true },
    toolbarColor,
    url: getKelmoUrl(request),
  })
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
