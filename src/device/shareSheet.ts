import type { OpenShareSheet, WatchCopies } from './shareSheetTypes'
import { overWindows } from './windows'

/** A phone always has a share sheet. */
export const watchCopies: WatchCopies = () => () => {}

export const openShareSheet: OpenShareSheet = async content => {
  // Loaded when something is first shared.
  const { default: Share } = require('react-native-share') as typeof import('react-native-share')
  try {
    await overWindows(() => Share.open(content))
  } catch {
    // Dismissed, mostly.
  }
}
