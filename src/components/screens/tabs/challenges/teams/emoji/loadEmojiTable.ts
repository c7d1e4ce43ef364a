/** The rows of each category, as scripts/writeEmojiTable.mjs writes them. */
type Table = Record<string, [unified: string, names: string, order: number, obsoletedBy?: string][]>

/** The dynamic import keeps the table out of the browser's first bundle. */
export const loadEmojiTable = async () =>
  (await import('./emojiTable.json')).default as unknown as Table
