export interface ShareContent {
  title?: string
  message?: string
  url?: string
  /** of a mail */
  subject?: string
}

/** Lets people pass something on. Whether they do is left to them: this never rejects. */
export type OpenShareSheet = (content: ShareContent) => Promise<void>

/** Calls `onCopy` after a copy for want of a share sheet, until the returned function is called. */
export type WatchCopies = (onCopy: (isCopied: boolean) => void) => () => void
