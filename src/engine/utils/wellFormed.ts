/**
 * Half a surrogate pair, as at the end of a text that was cut off, becomes the sign for an unreadable
 * character. The functions that encode addresses throw at it.
 */
export const toWellFormed = (text: string): string => text.replace(/[\ud800-\udfff]/gu, '\ufffd')
