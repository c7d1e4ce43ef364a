/**
 * What a reader takes for the first character: an emoji, a flag or a letter with its accent is
 * several characters to the machine.
 */
export const firstCharacter = (text = ''): string => text.match(CHARACTER)?.[0] ?? ''

const CHARACTER =
  /^(?:[\u{1F1E6}-\u{1F1FF}]{2}|.)(?:[\u0300-\u036F\u20E3\uFE0F]|[\u{1F3FB}-\u{1F3FF}]|\u200D.)*/su
