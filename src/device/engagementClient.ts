import type { EngagementClient, EngagementSettings } from './engagementClientTypes'

export async function startEngagementClient({
  apiKey,
  address,
  isWanted,
}: EngagementSettings): Promise<EngagementClient | undefined> {
  const { default: Braze } = await import('@braze/react-native-sdk')
  if (!isWanted()) return undefined
  Braze.initialize(apiKey, address)
  // The library remembers an earlier refusal. This code runs only when tracking is allowed.
  Braze.enableSDK()
  return {
    changeUser: userId => Braze.changeUser(userId),
    logCustomEvent: (name, properties) => Braze.logCustomEvent(name, properties),
    stop: () => Braze.disableSDK(),
  }
}
