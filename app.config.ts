import type { ExpoConfig } from 'expo/config'
import { readBuildConfiguration, readSecrets, readSettings } from './build-values'
import questions from './build-values/questions.json'
import { version } from './package.json'
import * as native from './plugins/withNativeSettings'
import { withPrivacyPolicy } from './plugins/withPrivacyPolicy'

const build = readBuildConfiguration()
const { APP_NAME = '', ANDROID_ID = '', BRAND_COLOR, PLATFORM, SCHEME = '' } = build.values
const pictures = `./src/platforms/${PLATFORM}/icon`
const secrets = readSecrets()

// Google Play refuses health permissions to an application that has no use for them.
const stepPermissions = [
  'android.permission.ACTIVITY_RECOGNITION',
  'android.permission.health.READ_STEPS',
  // The step task also runs while the application is closed.
  'android.permission.health.READ_HEALTH_DATA_IN_BACKGROUND',
]
const readsSteps = build.values.HAS_STEP_TRACKER_BACKGROUND_SERVICE === 'true'

// "beta" and "dev" builds are installed beside the one from the store.
const settings = readSettings()
const { BUILD_TYPE } = settings
const { BUILD_NUMBER = '1' } = process.env
// iOS 27 ends an application that Xcode 27 has built without scenes. But with them no script runs when new
// health data wakes the closed application.
const hasScenes = process.env.IOS_SCENES === 'true'
const bundleId = BUILD_TYPE ? `${ANDROID_ID}.${BUILD_TYPE}` : ANDROID_ID

// Where members share their results.
const shareTargets = [
  { scheme: 'instagram', packageName: 'com.instagram.android' },
  { scheme: 'fb', packageName: 'com.facebook.katana' },
  { scheme: 'twitter', packageName: 'com.twitter.android' },
]

const config: ExpoConfig = {
  name: APP_NAME,
  slug: 'qel-app-native',
  version,
  scheme: `${SCHEME}${BUILD_TYPE ?? ''}`,
  orientation: 'portrait',
  icon: `${pictures}/icon.png`,
  userInterfaceStyle: 'automatic',
  extra: { build },
  locales: { en: { ios: questions.en }, fr: { ios: questions.fr } },
  // The tool kit leaves both system records out of browser builds, and the secrets with them.
  ios: {
    bundleIdentifier: bundleId,
    buildNumber: BUILD_NUMBER,
    userInterfaceStyle: 'automatic',
    supportsTablet: true,
    // Only so may a tablet's application keep upright.
    requireFullScreen: true,
    // For push messages. An archive for the store gets "production" from its profile.
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      // iOS ends an application that asks the member for something without a reason, a video for a web
      // page included. The store also wants reasons for what a library could ask, but never does here.
      ...questions.en,
      // Else the system's own pages, such as the camera, speak English to everybody.
      CFBundleAllowMixedLocalizations: true,
    },
    ...{ secrets },
  },
  android: {
    package: bundleId,
    versionCode: Number(BUILD_NUMBER),
    userInterfaceStyle: 'automatic',
    adaptiveIcon: {
      foregroundImage: `${pictures}/foreground.png`,
      monochromeImage: `${pictures}/monochrome.png`,
      backgroundColor: BRAND_COLOR,
    },
    // Filming is left to the camera application.
    blockedPermissions: ['android.permission.RECORD_AUDIO'],
    permissions: ['android.permission.POST_NOTIFICATIONS', ...(readsSteps ? stepPermissions : [])],
    ...{ secrets },
  },
  // The last plug-in runs first. Expo takes functions here, which its type leaves out.
  plugins: [
    [native.withBuildSettings, settings],
    native.withMaterialTheme,
    native.withSharedCaches,
    [native.withKnownApplications, shareTargets],
    [native.withRootComponentName, { name: 'qelAppNative', hasScenes }],
    [native.withAndroidMinimum, 26],
    native.withWakingLinks,
    native.withEngagement,
    native.withDelayedEngagement,
    native.withAttributionSources,
    native.withTrackingQuestion,
    ...(hasScenes ? [] : [native.withoutXcode27]),
    ...(readsSteps ? [[withPrivacyPolicy, build.values.PRIVACY_POLICY_URL]] : []),
    ['expo-build-properties', { ios: { enableSceneSupport: hasScenes } }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      {
        image: `${pictures}/splash.png`,
        imageWidth: 200,
        backgroundColor: BRAND_COLOR,
      },
    ],
    'expo-image-picker',
    // Android's own picker hands over single pictures, and saving one needs no permission: the store
    // refuses applications that ask for all pictures without need.
    ['expo-media-library', { granularPermissions: [] }],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [{ name: 'ic_notification', path: `${pictures}/notification.png`, type: 'small' }],
        },
      },
    ],
    ['@kingstinct/react-native-healthkit', { background: true }],
    // The plug-in throws without options, and with them declares Apple Pay and Google Pay, which nothing uses.
    ['@stripe/stripe-react-native', {}],
  ] as ExpoConfig['plugins'],
}

export default config
