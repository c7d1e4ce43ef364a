import type { AnalyticsClient, AnalyticsSettings } from './analyticsClientTypes'

export async function startAnalyticsClient({
  token,
  address,
}: AnalyticsSettings): Promise<AnalyticsClient> {
  const { Mixpanel } = await import('mixpanel-react-native')
  // The last argument but one chooses the library's script form; its start also opts in.
  const client = new Mixpanel(token, false, false)
  await client.init(false, {}, address)
  return client
}
