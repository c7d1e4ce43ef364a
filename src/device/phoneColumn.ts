/** A phone's window is the application's, whatever its width. */
export const keepToPhoneColumn = (): void => {}
