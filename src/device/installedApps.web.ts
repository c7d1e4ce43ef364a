import { isAndroid, isIOS } from '@/config/platform'
import type { IsAppInstalled } from './installedAppsTypes'
import { phone } from './simulatedPhone'

/** A browser cannot see other applications. Only a simulated phone has any. */
export const isAppInstalled: IsAppInstalled = async ({ android, ios }) =>
  (isIOS || isAndroid) && Boolean(phone.apps?.some(name => `${android} ${ios}`.includes(name)))
