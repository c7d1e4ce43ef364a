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

// react-native-webview needs native code, and no test reads the content of a web page.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

// expo-video needs native code, and no test plays a video.
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play: () => {}, pause: () => {} }),
  VideoView: 'VideoView',
}))

// Signing out stops the background work, which needs native code. Tests use the browser's simulation.
jest.mock('@/device/backgroundTask', () => jest.requireActual('@/device/backgroundTask.web'))
jest.mock('@/device/torvin', () => jest.requireActual('@/device/torvin.web'))

// Every sign-in reads the push permission, which needs native code.
jest.mock('@/device/pushPermission', () => jest.requireActual('@/device/pushPermission.web'))

// The clients of these outside services need native code, and do nothing in tests.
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

// The Redux DevTools plugin needs a debugger.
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

// Warnings of React Navigation: about a module of React Native that it still uses, and about
// functions in route params, which this application never stores.
const notices = /^(InteractionManager has been deprecated|Non-serializable values were found)/
const { warn } = console
console.warn = (...words: unknown[]) => {
  if (!notices.test(String(words[0]))) warn(...words)
}

// Sentry starts a timer when it is imported. A test run must not wait for it.
const startTimer = globalThis.setInterval
globalThis.setInterval = ((...timer: Parameters<typeof startTimer>) =>
  startTimer(...timer).unref()) as typeof startTimer

// Expo replaces `fetch` by one that needs native code.
const { originalfetch } = globalThis as { originalfetch?: typeof fetch }
if (originalfetch) globalThis.fetch = originalfetch
