export type EngagementSettings = { apiKey: string; address: string }

export type EngagementClient = {
  changeUser: (userId: string) => void
  logCustomEvent: (name: string, properties: Record<string, unknown>) => void
  stop: () => void
}
