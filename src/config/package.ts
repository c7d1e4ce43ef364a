import { name, version } from '../../package.json'

/** `version` goes out with every request, crash report and analytics call. */
export const appPackage = { name, version }

/** The root component is registered under `name`; the generated native projects ask for it. */
export const appManifest = {
  name: 'qelAppNative',
  displayName: 'qelAppNative',
  userInterfaceStyle: 'automatic',
  ios: { userInterfaceStyle: 'automatic' },
  android: { userInterfaceStyle: 'automatic' },
} as const
