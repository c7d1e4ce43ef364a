import { StyleSheet } from 'react-native'

export const layout = StyleSheet.create({
  /** Takes the room beside the icon, so that a long text wraps. */
  rest: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center' },
  centredRow: { alignItems: 'center', flexDirection: 'row' },
  values: { alignItems: 'center', flexDirection: 'row', marginLeft: 8 },
  // In a browser the flexible badge box would shrink to its content.
  badge: { minHeight: 144 },
})
