import { getBuildValue } from '@/config/build'
import { getBuildType } from '@/config/platform'

/** Returns the beginning of every link into the application. */
export const getDeviceScheme = () => {
  const buildType = getBuildType()
  return `${getBuildValue('SCHEME')}${buildType === 'store' ? '' : buildType}://`
}
