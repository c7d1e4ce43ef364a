/** Reloads the application. A fresh start forgets the link or URL that it was opened with. */
export type Restart = (options?: { isFresh?: boolean }) => Promise<void>
