import { startIsOver } from './afterStart'
import type { AnalyticsClient, AnalyticsSettings } from './analyticsClientTypes'

export async function startAnalyticsClient({
  token,
  address,
  isWanted,
}: AnalyticsSettings): Promise<AnalyticsClient | undefined> {
  await startIsOver
  const { Mixpanel, MixpanelPersistent, MixpanelQueueManager } = await import('./analyticsLibrary')
  if (!isWanted()) return undefined
  // The third argument selects the library's JavaScript mode, whose `init` also opts in.
  const client = new Mixpanel(token, false, false)
  await client.init(false, {}, address)

  const optOut = client.optOutTracking.bind(client)
  client.optOutTracking = () => {
    optOut()
    // Phones drop events that have not been sent yet. The JavaScript mode would still send them.
    for (const queue of ['/track/', '/engage/', '/groups/']) {
      MixpanelQueueManager.clearQueue(token, queue)
    }
  }
  // The library's own `reset` returns no promise, so its end could not be awaited.
  const reset = () => MixpanelPersistent.getInstance().reset(token)
  return Object.assign(client, { reset })
}
