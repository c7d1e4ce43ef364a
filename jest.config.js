/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // The React Native build of this library needs a phone's HTTP client.
    '^algoliasearch/lite$': '<rootDir>/node_modules/algoliasearch/dist/lite/builds/node.cjs',
  },
  testMatch: ['<rootDir>/{src,local-services}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts|@react-navigation/.*|react-redux|@sentry/react-native|react-native-svg|mixpanel-react-native|@noble/.*|make-plural|@braze/.*|@kingstinct/.*|lottie-.*|yoga-layout))',
  ],
  setupFiles: ['<rootDir>/src/config/testSetup.ts'],
  // The first test of a file also waits for its modules to compile, and for the local services. On
  // a new machine that is busy, this takes more than half a minute.
  testTimeout: 120_000,
  // A worker whose heap has grown to a gigabyte takes longer to exit than Jest waits for it.
  workerIdleMemoryLimit: '400MB',
}
