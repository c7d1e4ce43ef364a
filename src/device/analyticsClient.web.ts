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
  // The last argument but one chooses the library's script form; its start also opts in.
  const client = new Mixpanel(token, false, false)
  await client.init(false, {}, address)

  const optOut = client.optOutTracking.bind(client)
  client.optOutTracking = () => {
    optOut()
    // Phones forget what has not been sent yet. The script form would still send it.
    for (const queue of ['/track/', '/engage/', '/groups/']) {
      MixpanelQueueManager.clearQueue(token, queue)
    }
  }
  // The library's own `reset` does not tell when the storage has been emptied.
  const reset = () => MixpanelPersistent.getInstance().reset(token)
  return Object.assign(client, { reset })
}
