import { AppState } from 'react-native'
import type { Attribution } from './attributionTypes'
import { nextTimeInFront } from './inFront'

export const attribution: Attribution = {
  requestTrackingAuthorization: async () => {
    // A fast phone gets here before its launch animation has ended. Until then iOS asks nobody, and
    // answers as if the member had not agreed.
    if (AppState.currentState !== 'active') await nextTimeInFront()
    return ask(client => client.requestAppTrackingAuthorization)
  },
  start: async ({ appToken, environment, isWanted }) => {
    const { Adjust, AdjustConfig } = await loadClient()
    if (!isWanted()) return
    // The library remembers `disable` across starts. Enabled only after `initSdk`, it would not count
    // this start as a session.
    Adjust.enable()
    const isProduction = environment === 'EnvironmentProduction'
    Adjust.initSdk(
      new AdjustConfig(
        appToken,
        isProduction ? AdjustConfig.EnvironmentProduction : AdjustConfig.EnvironmentSandbox,
      ),
    )
  },
  stop: async () => {
    const { Adjust } = await loadClient()
    Adjust.disable()
  },
  isEnabled: () => ask(client => client.isEnabled),
  getIdfa: () => ask(client => client.getIdfa),
  getGoogleAdId: () => ask(client => client.getGoogleAdId),
}

const loadClient = () => import('react-native-adjust')

type Client = Awaited<ReturnType<typeof loadClient>>['Adjust']

/** Converts a method of the client, which returns its result through a callback, to a promise. */
async function ask<Answer>(
  getQuestion: (client: Client) => (callback: (answer: Answer) => void) => void,
): Promise<Answer> {
  const { Adjust } = await loadClient()
  return new Promise(getQuestion(Adjust))
}
