import type { CopyText } from './clipboardTypes'

/** Does not use `expo-clipboard`, whose fallback reports success when nothing was copied. */
export const copyText: CopyText = async text => {
  try {
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    // Refused, or a page without https, which has no clipboard.
    return false
  }
}
