/**
 * Splits a text into characters as a reader counts them. In a JavaScript string, an emoji, a flag
 * or an accented letter can be several.
 */
export const getCharacters = (text?: string | null): string[] => text?.match(CHARACTER) ?? []

export const firstCharacter = (text?: string | null): string => getCharacters(text)[0] ?? ''

const CHARACTER =
  /(?:[\u{1F1E6}-\u{1F1FF}]{2}|.)(?:[\u0300-\u036F\u20E3\uFE0F]|[\u{1F3FB}-\u{1F3FF}\u{E0020}-\u{E007F}]|\u200D.)*/gsu
