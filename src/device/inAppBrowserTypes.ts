/** The look of the page that a phone opens over the application. Browsers ignore it. */
export interface InAppBrowserSettings {
  // iOS
  dismissButtonStyle: 'done' | 'close' | 'cancel'
  preferredBarTintColor: string
  preferredControlTintColor: string
  modalPresentationStyle: 'popover' | 'fullScreen' | 'pageSheet' | 'formSheet'
  readerMode: boolean
  // Android
  showTitle: boolean
  toolbarColor: string
  secondaryToolbarColor: string
  enableUrlBarHiding: boolean
  enableDefaultShare: boolean
  /** A link back into the application closes the page. */
  forceCloseOnRedirection: boolean
}

export interface InAppBrowser {
  /** Resolves when the member has closed the page, or at once when another application shows it. */
  open: (address: string, settings: InAppBrowserSettings) => Promise<void>
  /** Closes the page of a login, where the system lets us. */
  close: () => void
}
