/** A browser has no native splash screen. */
export const hideNativeSplash = (): void => {}
