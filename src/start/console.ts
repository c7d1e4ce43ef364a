// Spelled out here: only then does the bundler leave it out of the builds for the stores.
if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  // `core.MixpanelService.track('Sharing started')` in the browser's console.
  Object.assign(globalThis, { core: require('@/core') })
}
