import { Platform } from 'react-native'

/**
 * Whether multiline fields on a page grow with their text instead of scrolling. iOS scrolls the page
 * to the line that is being typed only if the field does not scroll itself.
 */
export const growsWithText = Platform.OS === 'ios'

/** Returns the height of a multiline field on a page: its least height where the field grows. */
export const fieldHeight = (height: number) =>
  growsWithText ? ({ height: 'auto', minHeight: height } as const) : { height }
