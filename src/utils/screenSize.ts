import { Dimensions, Platform, type PlatformIOSStatic } from 'react-native'
import { isIOS } from '@/config/platform'

// The sizes are points of the window and are read anew at every call: it turns with the phone.

export const isAboveIphoneX = (): boolean => isIOS && isPhone() && Math.max(...getSides()) >= 812

export const isIphoneXR = (): boolean => isIOS && isPhone() && getSides().includes(896)

/** On any system. */
export const isBelowIphone6 = (): boolean => {
  const { height, width } = Dimensions.get('window')
  return isPhone() && (height <= 580 || width <= 320)
}

const isPhone = () => {
  const { isPad, isTV } = Platform as PlatformIOSStatic
  return !isPad && !isTV
}

const getSides = () => {
  const { height, width } = Dimensions.get('window')
  return [height, width]
}
