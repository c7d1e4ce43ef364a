/** Resolves to whether the text was copied. Never rejects. */
export type CopyText = (text: string) => Promise<boolean>
