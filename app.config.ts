import type { ExpoConfig } from 'expo/config'
import { readBuildConfiguration, readSecrets } from './build-values'
import questions from './build-values/questions.json'
import { version } from './package.json'
import {
  withAndroidMinimum,
  withAttributionSources,
  withDelayedEngagement,
  withEngagement,
  withRootComponentName,
  withWakingLinks,
} from './plugins/withNativeSettings'

const build = readBuildConfiguration()
const { APP_NAME = '', ANDROID_ID = '', BRAND_COLOR, PLATFORM, SCHEME = '' } = build.values
const pictures = `./src/platforms/${PLATFORM}/icon`
const secrets = readSecrets()
/** Why iOS asks the member for something. It ends an application that wants it without a reason. */
const reasons = questions.en

// "beta" and "dev" builds are installed beside the one from the store.
const { BUILD_NUMBER = '1', BUILD_TYPE } = process.env
const bundleId = BUILD_TYPE ? `${ANDROID_ID}.${BUILD_TYPE}` : ANDROID_ID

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
      // Else the system's own pages, such as the camera, speak English to everybody.
      CFBundleAllowMixedLocalizations: true,
      NSUserTrackingUsageDescription: reasons.NSUserTrackingUsageDescription,
      // Only web pages may ask, but a library could too: the store wants a reason then.
      NSLocationWhenInUseUsageDescription: reasons.NSLocationWhenInUseUsageDescription,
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
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.health.READ_STEPS',
      'android.permission.health.READ_DISTANCE',
      'android.permission.health.READ_EXERCISE',
      // The step task also runs while the application is closed.
      'android.permission.health.READ_HEALTH_DATA_IN_BACKGROUND',
    ],
    ...{ secrets },
  },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      {
        image: `${pictures}/splash.png`,
        imageWidth: 200,
        backgroundColor: BRAND_COLOR,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: reasons.NSPhotoLibraryUsageDescription,
        cameraPermission: reasons.NSCameraUsageDescription,
        // Web pages that want a file let the member film one.
        microphonePermission: reasons.NSMicrophoneUsageDescription,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: reasons.NSPhotoLibraryUsageDescription,
        savePhotosPermission: reasons.NSPhotoLibraryAddUsageDescription,
        // The system's own picker hands over single pictures, and saving one needs none of these: the
        // store refuses applications that ask for all pictures without need.
        granularPermissions: [],
      },
    ],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [{ name: 'ic_notification', path: `${pictures}/notification.png`, type: 'small' }],
        },
      },
    ],
    'react-native-health-connect',
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription: reasons.NSHealthShareUsageDescription,
        // The store wants both reasons, also from who only reads.
        NSHealthUpdateUsageDescription: reasons.NSHealthUpdateUsageDescription,
        background: false,
      },
    ],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: `merchant.${bundleId}`, enableGooglePay: true },
    ],
  ],
}

export default withAttributionSources(
  withDelayedEngagement(
    withEngagement(
      withWakingLinks(withAndroidMinimum(withRootComponentName(config, 'qelAppNative'), 26)),
    ),
  ),
)
