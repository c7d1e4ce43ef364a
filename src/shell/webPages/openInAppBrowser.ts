import { inAppBrowser } from '@/device/inAppBrowser'
import type { InAppBrowserSettings } from '@/device/inAppBrowserTypes'

export interface InAppBrowserRequest {
  url: string
  toolbarColor?: string
  options?: Partial<InAppBrowserSettings>
}

/**
 * Shows a web page above the application. Resolves when the member has closed it, and rejects if it
 * cannot open.
 */
export const openInAppBrowser = ({
  options,
  toolbarColor = '#F8F8F8',
  url,
}: InAppBrowserRequest): Promise<void> =>
  inAppBrowser.open(url, { ...defaults, toolbarColor, ...options })

const defaults = {
  dismissButtonStyle: 'close',
  preferredBarTintColor: '#F8F8F8',
  preferredControlTintColor: '#007AFF',
  modalPresentationStyle: 'popover',
  readerMode: false,
  showTitle: true,
  secondaryToolbarColor: 'black',
  enableUrlBarHiding: true,
  enableDefaultShare: false,
  forceCloseOnRedirection: false,
} as const
