import { Dimensions, Platform, type PlatformIOSStatic } from 'react-native'
import { isIOS } from '@/config/platform'

// The size of the window is in points, and is read at every call, since it changes when the phone
// is turned.

export const isAboveIphoneX = (): boolean => isIOS && isPhone() && Math.max(...getSides()) >= 812

export const isIphoneXR = (): boolean => isIOS && isPhone() && getSides().includes(896)

/** Unlike the checks above, this one is not limited to iOS. */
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
