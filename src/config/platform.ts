import * as Application from 'expo-application'
import { Platform } from 'react-native'
import { getAddressOverride } from './addressOverride'

/** "android", "ios" or "web". */
export const deviceSystem: string = getAddressOverride('os') ?? Platform.OS

/** In a browser both are false. */
export const isAndroid = deviceSystem === 'android'
export const isIOS = deviceSystem === 'ios'

// A browser build has no bundle id, and counts as one from the store.
const bundleId = Application.applicationId ?? ''

export const isBeta = bundleId.includes('beta')
export const isDev = bundleId.includes('dev')

export const getBuildType = () => (isBeta ? 'beta' : isDev ? 'dev' : 'store')

export const isStore = getBuildType() === 'store'

/** A browser takes the Android value. */
export const getValueFromDeviceType = <Value>(androidValue: Value, iosValue: Value): Value =>
  isIOS ? iosValue : androidValue

/** Asks about one element after the other. */
export const asyncFilter = async <Element>(
  list: readonly Element[],
  predicate: (element: Element) => Promise<unknown>,
): Promise<Element[]> => {
  const kept: Element[] = []
  for (const element of list) {
    if (await predicate(element)) kept.push(element)
  }
  return kept
}

/** The systems as the device names them. */
export const PlatformOSConstants = { ANDROID: 'android', IOS: 'ios' } as const
