import type { ViewStyle } from 'react-native'

/** For what shows the focus in another way. Browsers draw their own ring also at a width of 0. */
export const noFocusRing: ViewStyle = { outlineStyle: 'solid', outlineWidth: 0 }
