// Mocks the libraries that need native code, but none of our modules. Tests that import this file
// first run the phone's versions of the `device` modules.

import 'react-native-gesture-handler/jestSetup'

jest.unmock('@/device/analyticsClient')
jest.unmock('@/device/backgroundTask')
jest.unmock('@/device/crashReporter')
jest.unmock('@/device/engagementClient')
jest.unmock('@/device/pushPermission')
jest.unmock('@/device/torvin')

/** Returns a library whose functions do nothing, except for the given ones. */
const mockLibrary = (given: object = {}): object =>
  new Proxy(given, {
    get: (_, name) =>
      name in given || name === 'then' ? Reflect.get(given, name) : async () => undefined,
  })

const mockDefault = (given?: object, named?: object) => ({
  __esModule: true,
  default: mockLibrary(given),
  ...named,
})

jest.mock('@braze/react-native-sdk', () => mockDefault())
jest.mock('@kingstinct/react-native-healthkit', () =>
  mockLibrary({
    isHealthDataAvailable: () => true,
    queryStatisticsCollectionForQuantity: async () => [],
    queryWorkoutSamples: async () => [],
    requestAuthorization: async () => true,
    subscribeToChanges: () => ({ remove: () => {} }),
    UpdateFrequency: {},
  }),
)
jest.mock('@react-native-picker/picker', () => ({
  Picker: Object.assign(() => null, { Item: () => null }),
}))
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getAndroidId: () => 'phone',
}))
// Crash reports become errors in the console.
jest.mock('@sentry/react-native', () =>
  mockLibrary({
    captureException: (error: unknown) => console.error('Reported:', error),
    captureMessage: (message: string) => console.error('Reported:', message),
  }),
)
jest.mock('@stripe/stripe-react-native', () => mockLibrary({ CardForm: 'CardForm' }))
jest.mock('lottie-react-native', () => 'LottieView')
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: function () {
    return mockLibrary({ getPeople: mockLibrary })
  },
}))
jest.mock('react-native-adjust', () => ({ Adjust: mockLibrary(), AdjustConfig: mockLibrary }))
jest.mock('react-native-background-fetch', () => mockDefault())
jest.mock('react-native-health-connect', () =>
  mockLibrary({
    aggregateGroupByPeriod: async () => [],
    getGrantedPermissions: async () => [],
    getSdkStatus: async () => 3,
    initialize: async () => true,
    requestPermission: async () => [],
    SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
  }),
)
jest.mock('react-native-notify-kit', () =>
  mockDefault(
    { getNotificationSettings: async () => ({ authorizationStatus: -1 }) },
    { AndroidImportance: {}, AuthorizationStatus: {} },
  ),
)
jest.mock('react-native-share', () => mockDefault())
jest.mock('react-native-view-shot', () => mockLibrary())
