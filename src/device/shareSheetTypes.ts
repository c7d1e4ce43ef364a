export interface ShareContent {
  title?: string
  message?: string
  url?: string
  /** of a mail */
  subject?: string
}

/** Lets people pass something on. Whether they do is left to them: this never rejects. */
export type OpenShareSheet = (content: ShareContent) => Promise<void>

/**
 * Calls `onCopy` when a browser without a share sheet has copied the link instead. Returns a
 * function that ends this.
 */
export type WatchCopies = (onCopy: (isCopied: boolean) => void) => () => void
