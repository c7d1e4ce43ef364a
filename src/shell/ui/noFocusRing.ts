import type { ViewStyle } from 'react-native'

/**
 * Removes the focus ring from elements that show the focus in another way. The style is needed too,
 * since browsers ignore the width for their default ring.
 */
export const noFocusRing: ViewStyle = { outlineStyle: 'solid', outlineWidth: 0 }
