import type { QelStore } from '@/state'

/**
 * For the browser's console: `core.MixpanelService.track('Sharing started')`,
 * `store.dispatch(engine.challengesActions.loadActiveChallenges({ clientId }))`.
 */
export const offerInConsole = (store: QelStore) => {
  // Spelled out here: only then does the bundler leave it out of the builds for the stores.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    Object.assign(globalThis, {
      core: require('@/core'),
      engine: require('@/engine/store'),
      store,
    })
  }
}
