import type { QelStore } from '@/state'

/**
 * For the browser's console: `core.MixpanelService.track('Sharing started')`,
 * `store.dispatch(engine.challengesActions.loadActiveChallenges({ clientId }))`.
 */
export const offerInConsole = (store: QelStore) => {
  // Spelled out here: only then does the bundler leave it out of the builds for the stores.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    // What a browser only simulates adds its functions to `device` when it loads.
    require('@/device/androidPermissions')
    require('@/device/appState')
    require('@/device/attribution')
    require('@/device/backgroundTask')
    require('@/device/foregroundService')
    require('@/device/links')
    require('@/device/pushPermission')
    require('@/device/simulatedPhone')
    require('@/device/torvin')
    Object.assign(globalThis, {
      core: require('@/core'),
      engine: require('@/engine/store'),
      state: require('@/state'),
      store,
    })
  }
}
