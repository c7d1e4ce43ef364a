export interface ShareContent {
  title?: string
  message?: string
  url?: string
  /** of a mail */
  subject?: string
}

/** Lets people pass something on. Whether they do is left to them: this never rejects. */
export type OpenShareSheet = (content: ShareContent) => Promise<void>
