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
// iOS 27 terminates an application without scenes that Xcode 27 has built. But with scenes, no
// JavaScript runs when new health data wakes the closed application.
const hasScenes = process.env.IOS_SCENES === 'true'
const bundleId = BUILD_TYPE ? `${ANDROID_ID}.${BUILD_TYPE}` : ANDROID_ID

// The applications that members share their results to.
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
  // Expo leaves `ios` and `android` out of browser builds, and the secrets with them.
  ios: {
    bundleIdentifier: bundleId,
    buildNumber: BUILD_NUMBER,
    userInterfaceStyle: 'automatic',
    supportsTablet: true,
    // Without this, a tablet's application cannot stay upright.
    requireFullScreen: true,
    // For push messages. An archive for the store gets "production" from its profile.
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      // iOS terminates an application that asks for a permission without a reason, even if a web
      // page in it asks for a video. The store also wants reasons for permissions that a library
      // could ask for, but never does here.
      ...questions.en,
      // Without this, the system's own screens, such as the camera, are always in English.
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
  // The last plugin runs first. Expo also accepts functions here, which its type does not include.
  plugins: [
    [native.withBuildSettings, settings],
    native.withMaterialTheme,
    native.withSharedCaches,
    [native.withKnownApplications, shareTargets],
    [native.withRootComponentName, { name: 'qelAppNative', hasScenes }],
    [native.withAndroidMinimum, 26],
    native.withLibraryVersions,
    native.withWebPagePhotos,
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
    // No permission for all pictures: the store refuses it to applications without need. Android's
    // own picker returns single pictures, and saving one needs no permission.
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
    // The plugin throws without an options object. Any options would declare Apple Pay and Google
    // Pay, which nothing uses.
    ['@stripe/stripe-react-native', {}],
  ] as ExpoConfig['plugins'],
}

export default config
