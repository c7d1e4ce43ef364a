import { copyText } from './clipboard'
import type { OpenShareSheet, WatchCopies } from './shareSheetTypes'

let tell: Parameters<WatchCopies>[0] | undefined

export const watchCopies: WatchCopies = onCopy => {
  tell = onCopy
  return () => {
    tell = undefined
  }
}

/** Where the browser has no share sheet, the link is left in the clipboard. */
export const openShareSheet: OpenShareSheet = async ({ title, message, url }) => {
  if (!('share' in navigator)) return tell?.(await copyText(url ?? message ?? ''))
  try {
    await navigator.share({ title, text: message, url })
  } catch {
    // Dismissed, mostly.
  }
}
