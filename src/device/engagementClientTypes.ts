export type EngagementSettings = {
  apiKey: string
  address: string
  /** Asked when the library has come. Once it says no, nothing is started and no client is given. */
  isWanted: () => boolean
}

export type EngagementClient = {
  changeUser: (userId: string) => void
  logCustomEvent: (name: string, properties: Record<string, unknown>) => void
  stop: () => void
}
