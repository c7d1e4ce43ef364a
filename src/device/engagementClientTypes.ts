export type EngagementSettings = {
  apiKey: string
  address: string
  /** Called once the library is loaded. If it returns false, no client is started or returned. */
  isWanted: () => boolean
}

export type EngagementClient = {
  changeUser: (userId: string) => void
  logCustomEvent: (name: string, properties: Record<string, unknown>) => void
  stop: () => void
}
