import { isAndroid, isIOS } from '@/config/platform'
import type { IsAppInstalled } from './installedAppsTypes'
import { phone } from './simulatedPhone'

/** A page is told nothing about the applications beside its browser, unless it plays a phone. */
export const isAppInstalled: IsAppInstalled = async ({ android, ios }) =>
  (isIOS || isAndroid) && Boolean(phone.apps?.some(name => `${android} ${ios}`.includes(name)))
