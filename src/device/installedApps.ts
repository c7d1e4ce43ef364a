import { Linking } from 'react-native'
import { isIOS } from '@/config/platform'
import type { IsAppInstalled } from './installedAppsTypes'

export const isAppInstalled: IsAppInstalled = async ({ android, ios }) => {
  if (isIOS) return Linking.canOpenURL(ios)
  const { default: Share } = require('react-native-share') as typeof import('react-native-share')
  return Boolean((await Share.isPackageInstalled(android)).isInstalled)
}
