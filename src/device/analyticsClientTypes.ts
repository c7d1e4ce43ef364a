import type { Mixpanel } from 'mixpanel-react-native'

export type AnalyticsSettings = {
  token: string
  /** Without one the library sends to its own service. */
  address?: string
  /** Asked when the library has come. Once it says no, nothing is started and no client is given. */
  isWanted: () => boolean
}

export type AnalyticsClient = Pick<
  Mixpanel,
  'alias' | 'getDistinctId' | 'identify' | 'optOutTracking' | 'registerSuperProperties' | 'track'
> & { reset: () => void | Promise<void> }
