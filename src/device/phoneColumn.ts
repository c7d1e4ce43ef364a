/** On a phone the application fills the window, whatever its width. */
export const keepToPhoneColumn = (): void => {}
