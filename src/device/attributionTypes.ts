export type Attribution = {
  /** iOS: the member's answer to the system's question, 3 for "authorised". */
  requestTrackingAuthorization: () => Promise<number>
  start: (settings: {
    appToken: string
    environment: string
    isWanted: () => boolean
  }) => Promise<void>
  /** Ends the tracking at once, and until the next `start`. */
  stop: () => Promise<void>
  isEnabled: () => Promise<boolean>
  /** iOS: the system's advertising id. */
  getIdfa: () => Promise<string | null>
  /** Android: the system's advertising id. */
  getGoogleAdId: () => Promise<string | null>
}
