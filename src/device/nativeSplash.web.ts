/** A browser covers nothing. */
export const hideNativeSplash = (): void => {}
