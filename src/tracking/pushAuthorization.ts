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
  /** No status of the phone: the member has closed the page that asks for the permission. */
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

/** The permission to notify, on iOS; false for a number that has no name. */
export async function getAuthorizationStatus(): Promise<PushAuthorization | false> {
  return statusByNumber[await getPushPermission()] ?? false
}

/**
 * Opens the page that asks for the full permission when notifications arrive only quietly, unless
 * the member has closed it before. Gives the navigation's result, else false.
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
