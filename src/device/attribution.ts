import { Adjust, AdjustConfig } from 'react-native-adjust'
import type { Attribution } from './attributionTypes'

export const attribution: Attribution = {
  requestTrackingAuthorization: () =>
    new Promise(resolve => Adjust.requestAppTrackingAuthorization(resolve)),
  start: ({ appToken, environment }) => {
    const isProduction = environment === 'EnvironmentProduction'
    Adjust.initSdk(
      new AdjustConfig(
        appToken,
        isProduction ? AdjustConfig.EnvironmentProduction : AdjustConfig.EnvironmentSandbox,
      ),
    )
  },
  isEnabled: () => new Promise(resolve => Adjust.isEnabled(resolve)),
  getIdfa: () => new Promise(resolve => Adjust.getIdfa(resolve)),
  getGoogleAdId: () => new Promise(resolve => Adjust.getGoogleAdId(resolve)),
}
