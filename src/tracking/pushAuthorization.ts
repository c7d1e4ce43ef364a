import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { getPushPermission } from '@/device/pushPermission'
import { MixpanelService } from './mixpanelService'
import { mixpanelEvents } from './names'

export const PushAuthorizationStatus = {
  NOT_DETERMINED: 'notDetermined',
  DENIED: 'denied',
  AUTHORIZED: 'authorized',
  PROVISIONAL: 'provisional',
  EPHEMERAL: 'ephemeral',
  /** Not a status of the system: the member has closed the screen that asks for the permission. */
  CLOSED: 'closed',
} as const

export type PushAuthorization =
  (typeof PushAuthorizationStatus)[keyof typeof PushAuthorizationStatus]

const statusByNumber: PushAuthorization[] = [
  PushAuthorizationStatus.NOT_DETERMINED,
  PushAuthorizationStatus.DENIED,
  PushAuthorizationStatus.AUTHORIZED,
  PushAuthorizationStatus.PROVISIONAL,
  PushAuthorizationStatus.EPHEMERAL,
]

/** Returns the notification permission on iOS, or false for an unknown status number. */
export async function getAuthorizationStatus(): Promise<PushAuthorization | false> {
  return statusByNumber[await getPushPermission()] ?? false
}

/**
 * Opens the screen that asks for the full permission if notifications are only delivered quietly,
 * unless the member has closed it before. Returns the navigation's result, or false.
 */
export async function shouldDisplayPushAuthorizations<Result>({
  navigation,
  iOSPushAuthorization,
}: {
  navigation: { navigate: (route: string) => Result }
  iOSPushAuthorization?: string
}): Promise<Result | false> {
  if (!isIOS) return false
  try {
    const status = await getAuthorizationStatus()
    const isWanted =
      status === PushAuthorizationStatus.PROVISIONAL &&
      iOSPushAuthorization !== PushAuthorizationStatus.CLOSED
    if (!isWanted) return false
    MixpanelService.track(mixpanelEvents.PUSH_AUTHORIZATIONS_VIEWED)
    return navigation.navigate(ScreenNames.PUSH_AUTHORIZATIONS)
  } catch (error) {
    console.error('getAuthorizationStatus error: ', error)
    return false
  }
}
