/** Tells whether the clipboard has taken the text: this never rejects. */
export type CopyText = (text: string) => Promise<boolean>
