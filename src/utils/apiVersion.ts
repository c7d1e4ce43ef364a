import { appPackage } from '@/config/package'
import { deviceSystem } from '@/config/platform'

/** What every request says about the application. */
export const getApiVersion = {
  getQelVersion: () => appPackage.version,
  getPlatform: () => 'app',
  getOs: () => deviceSystem,
}
