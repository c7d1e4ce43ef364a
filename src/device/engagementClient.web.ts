import { startIsOver } from './afterStart'
import type { EngagementClient, EngagementSettings } from './engagementClientTypes'

export async function startEngagementClient({
  apiKey,
  address,
  isWanted,
}: EngagementSettings): Promise<EngagementClient | undefined> {
  await startIsOver
  const braze = await import('@braze/web-sdk')
  if (!isWanted()) return undefined
  // The library remembers an earlier refusal. This code runs only when tracking is allowed.
  if (braze.isDisabled()) braze.enableSDK()
  braze.initialize(apiKey, { baseUrl: address })
  let isInSession = false
  return {
    changeUser: userId => {
      braze.changeUser(userId)
      if (!isInSession) braze.openSession()
      isInSession = true
    },
    logCustomEvent: (name, properties) => void braze.logCustomEvent(name, properties),
    stop: () => braze.disableSDK(),
  }
}
