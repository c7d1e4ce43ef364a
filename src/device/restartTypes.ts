/** Reloads the application. A fresh start forgets the link or address that it was opened with. */
export type Restart = (options?: { isFresh?: boolean }) => Promise<void>
