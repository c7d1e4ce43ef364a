/** The browser's back button is a navigation, see `isByBrowser`. */
export const onBackButton =
  (_handle: () => void): (() => void) =>
  () => {}
