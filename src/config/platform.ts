import * as Application from 'expo-application'
import { Platform } from 'react-native'
import { getAddressOverride } from './addressOverride'

/** "android", "ios" or "web". */
export const deviceSystem: string = getAddressOverride('os') ?? Platform.OS

/** Both are false in a browser, unless the page's URL overrides the system. */
export const isAndroid = deviceSystem === 'android'
export const isIOS = deviceSystem === 'ios'

// A browser build has no bundle id, and counts as one from the store.
const bundleId = Application.applicationId ?? ''

export const isBeta = bundleId.includes('beta')
export const isDev = bundleId.includes('dev')

export const getBuildType = () => (isBeta ? 'beta' : isDev ? 'dev' : 'store')

export const isStore = getBuildType() === 'store'

/** Returns the value for the current system. A browser gets the Android value. */
export const getValueFromDeviceType = <Value>(androidValue: Value, iosValue: Value): Value =>
  isIOS ? iosValue : androidValue

/** The systems as the device names them. */
export const PlatformOSConstants = { ANDROID: 'android', IOS: 'ios' } as const
