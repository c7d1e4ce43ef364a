import { getBuildValue } from '@/config/build'
import { getBuildType } from '@/config/platform'

/** What every link into the application begins with. */
export const getDeviceScheme = () => {
  const buildType = getBuildType()
  return `${getBuildValue('SCHEME')}${buildType === 'store' ? '' : buildType}://`
}
