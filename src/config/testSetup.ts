jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>()
  return {
    __esModule: true,
    AFTER_FIRST_UNLOCK: 0,
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  }
})

// Animations run on a thread that only a device has.
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'))

// Its native part is missing; no test looks into a web page.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

// Neither does one play a video.
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play: () => {}, pause: () => {} }),
  VideoView: 'VideoView',
}))

// Every sign-out stops the phone's work for the member. The simulated phone stands in.
jest.mock('@/device/backgroundTask', () => jest.requireActual('@/device/backgroundTask.web'))
jest.mock('@/device/torvin', () => jest.requireActual('@/device/torvin.web'))

// Every sign-in asks for it, whichever helper a test has loaded first.
jest.mock('@/device/pushPermission', () => jest.requireActual('@/device/pushPermission.web'))

// The clients of the outside services need a phone, too.
jest.mock('@/device/analyticsClient', () => ({ startAnalyticsClient: () => new Promise(() => {}) }))
jest.mock('@/device/engagementClient', () => ({
  startEngagementClient: () => new Promise(() => {}),
}))
jest.mock('@/device/crashReporter', () => ({
  withCrashReporter: () => {},
  TouchBoundary: 'TouchBoundary',
}))

// A browser's start is over 3 seconds after this module has loaded, which no test waits for.
jest.mock('@/device/afterStart', () => ({ START_TIME: 0, startIsOver: Promise.resolve() }))

// Needs a debugger to talk to.
jest.mock('redux-devtools-expo-dev-plugin', () => ({ default: () => undefined }))

// Tests run with the values of a local build, which name the local services that a test may start.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants')
  const { readBuildConfiguration, readSecrets } = jest.requireActual('../../build-values')
  const expoConfig = { extra: { build: readBuildConfiguration() }, ios: { secrets: readSecrets() } }
  return {
    ...actual,
    __esModule: true,
    default: Object.create(actual.default, { expoConfig: { value: expoConfig } }),
  }
})

// Notices of the navigation library: about a module of React Native that it still uses, and about the
// functions in route parameters, which this application never stores.
const notices = /^(InteractionManager has been deprecated|Non-serializable values were found)/
const { warn } = console
console.warn = (...words: unknown[]) => {
  if (!notices.test(String(words[0]))) warn(...words)
}

// The library for crash reports starts a timer while it loads. A test run must not wait for it.
const startTimer = globalThis.setInterval
globalThis.setInterval = ((...timer: Parameters<typeof startTimer>) =>
  startTimer(...timer).unref()) as typeof startTimer

// The tool kit has put one in its place that needs a phone.
const { originalfetch } = globalThis as { originalfetch?: typeof fetch }
if (originalfetch) globalThis.fetch = originalfetch
