import { setStringAsync } from 'expo-clipboard'
import type { OpenShareSheet } from './shareSheetTypes'

/** Where the browser has no share sheet, the link is left in the clipboard. */
export const openShareSheet: OpenShareSheet = async ({ title, message, url }) => {
  try {
    if ('share' in navigator) await navigator.share({ title, text: message, url })
    else await setStringAsync(url ?? message ?? '')
  } catch {
    // Dismissed, mostly.
  }
}
