// Everything that a browser needs of the library, for a single `import()`. Modules that two of them
// share would move into a chunk that every start loads.
export { Mixpanel } from 'mixpanel-react-native'
// @ts-expect-error The library has types for its main module only.
export { MixpanelQueueManager } from 'mixpanel-react-native/javascript/mixpanel-queue'
// @ts-expect-error The library has types for its main module only.
export { MixpanelPersistent } from 'mixpanel-react-native/javascript/mixpanel-persistent'
