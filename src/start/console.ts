import type { QelStore } from '@/state'

/**
 * Offers the application's modules in the browser's console, such as
 * `core.MixpanelService.track('Sharing started')` or
 * `store.dispatch(engine.challengesActions.loadActiveChallenges({ clientId }))`.
 */
export const offerInConsole = (store: QelStore) => {
  // The condition must be written out here. Otherwise Metro would keep these modules in store builds.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    // Each simulated module adds its functions to `device` when it is imported.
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
