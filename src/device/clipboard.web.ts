import type { CopyText } from './clipboardTypes'

/** Not through the phone's package, whose fallback reports success when nothing was copied. */
export const copyText: CopyText = async text => {
  try {
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    // Refused, or a page without https, which has no clipboard.
    return false
  }
}
