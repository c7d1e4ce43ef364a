import type { AnalyticsClient, AnalyticsSettings } from './analyticsClientTypes'

export async function startAnalyticsClient({
  token,
  address,
  isWanted,
}: AnalyticsSettings): Promise<AnalyticsClient | undefined> {
  const { Mixpanel } = await import('mixpanel-react-native')
  if (!isWanted()) return undefined
  const client = new Mixpanel(token, false)
  await client.init(false, {}, address)
  // The library remembers an earlier opt-out. This code runs only when tracking is allowed.
  if (await client.hasOptedOutTracking()) client.optInTracking()
  return client
}
