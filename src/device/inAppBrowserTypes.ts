/** How the sheet over the application looks. A browser shows a window of its own and reads none. */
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
  /** Ends when the member has closed the page, at once where another application shows it. */
  open: (address: string, settings: InAppBrowserSettings) => Promise<void>
  /** Closes what is open, where the system lets us. */
  close: () => void
}
