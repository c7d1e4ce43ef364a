import { StyleSheet } from 'react-native'

export const layout = StyleSheet.create({
  /** Fills the space beside the icon, so that a long text wraps. */
  rest: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center' },
  centredRow: { alignItems: 'center', flexDirection: 'row' },
  values: { alignItems: 'center', flexDirection: 'row', marginLeft: 8 },
  // Without a minimum height, the badge's box would shrink to its content in a browser.
  badge: { minHeight: 144 },
})
