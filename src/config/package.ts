import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { name, version } from '../../package.json'

/** `version` goes out with every request, crash report and analytics call. */
export const appPackage = { name, version }

/** The version that the phone names. Browser builds have neither this nor a number of their own. */
export const appVersion = nativeApplicationVersion ?? version
export const buildNumber = nativeBuildVersion ?? version

/** The root component is registered under `name`; the generated native projects ask for it. */
export const appManifest = {
  name: 'qelAppNative',
  displayName: 'qelAppNative',
  userInterfaceStyle: 'automatic',
  ios: { userInterfaceStyle: 'automatic' },
  android: { userInterfaceStyle: 'automatic' },
} as const
