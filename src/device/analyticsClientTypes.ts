import type { Mixpanel } from 'mixpanel-react-native'

export type AnalyticsSettings = {
  token: string
  /** Without one the library sends to its own service. */
  address?: string
  /** Called once the library is loaded. If it returns false, no client is started or returned. */
  isWanted: () => boolean
}

export type AnalyticsClient = Pick<
  Mixpanel,
  'alias' | 'getDistinctId' | 'identify' | 'optOutTracking' | 'registerSuperProperties' | 'track'
> & { reset: () => void | Promise<void> }
