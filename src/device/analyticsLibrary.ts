// All that a browser needs of the library, for one `import()`. What two of them shared would move
// into a file that every start loads.
export { Mixpanel } from 'mixpanel-react-native'
// @ts-expect-error The library describes its front door only.
export { MixpanelQueueManager } from 'mixpanel-react-native/javascript/mixpanel-queue'
// @ts-expect-error The library describes its front door only.
export { MixpanelPersistent } from 'mixpanel-react-native/javascript/mixpanel-persistent'
