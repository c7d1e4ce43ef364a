/**
 * Replaces half a surrogate pair, as at the end of a text that was cut off, with U+FFFD. Functions
 * such as `encodeURIComponent` throw on it.
 */
export const toWellFormed = (text: string): string => text.replace(/[\ud800-\udfff]/gu, '\ufffd')
