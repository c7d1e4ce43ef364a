import type { OpenShareSheet } from './shareSheetTypes'

export const openShareSheet: OpenShareSheet = async content => {
  // Loaded when something is first shared.
  const { default: Share } = require('react-native-share') as typeof import('react-native-share')
  try {
    await Share.open(content)
  } catch {
    // Dismissed, mostly.
  }
}
