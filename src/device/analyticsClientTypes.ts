import type { Mixpanel } from 'mixpanel-react-native'

export type AnalyticsSettings = {
  token: string
  /** Without one the library sends to its own service. */
  address?: string
}

export type AnalyticsClient = Pick<
  Mixpanel,
  | 'alias'
  | 'getDistinctId'
  | 'identify'
  | 'optOutTracking'
  | 'registerSuperProperties'
  | 'reset'
  | 'track'
>
