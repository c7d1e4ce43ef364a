/** As scripts/writeEmojiTable.mjs writes it: the rows of each category. */
type Table = Record<string, [unified: string, names: string, order: number, obsoletedBy?: string][]>

/** A browser fetches it only now. */
export const loadEmojiTable = async () =>
  (await import('./emojiTable.json')).default as unknown as Table
