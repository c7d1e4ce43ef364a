import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { name, version } from '../../package.json'

/** `version` goes out with every request, crash report and analytics call. */
export const appPackage = { name, version }

/**
 * Version and build number of the installed application. A browser has neither, and uses the
 * package's version for both.
 */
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
