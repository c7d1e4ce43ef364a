import type { OpenShareSheet } from './shareSheetTypes'

export const openShareSheet: OpenShareSheet = async content => {
  try {
    const { default: Share } = await import('react-native-share')
    await Share.open(content)
  } catch {
    // Dismissed, mostly.
  }
}
