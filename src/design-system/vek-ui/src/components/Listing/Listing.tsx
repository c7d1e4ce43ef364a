import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Frames a block of a list. */
export const Listing = ({ children }: { children?: ReactNode }) => (
  <View style={styles.listing}>{children}</View>
)

const styles = StyleSheet.create({
  listing: { width: '100%', paddingHorizontal: 20, paddingVertical: 10 },
})
