import { getTimezone } from '@/device/timezone'
import { usersApi } from '@/engine/api'
import type { User } from '@/engine/utils/records'
import { PushAuthorizationStatus, type PushAuthorization, type StoredConsent } from '@/tracking'
import type { AppThunk } from '../getQelStore'
import { updateUserMeta } from './membership'
import type { AccountAction } from './reducer'
import { getClientMetadata, getConnectedUser } from './selectors'

// What the servers keep of this phone and of the answers given on it. Each is sent when it is news.

/** The servers send messages of their own: they must know what the member has answered. */
export const mirrorConsent =
  (consent: StoredConsent | undefined): AppThunk =>
  (dispatch, getState) => {
    if (!consent?.cookies) return
    const { mixpanel: optinMixpanel, braze: optinBraze } = consent.cookies
    const known = getClientMetadata(getState())?.optinCookiesPrivacy
    if (known?.optinMixpanel !== optinMixpanel || known?.optinBraze !== optinBraze) {
      dispatch(updateUserMeta({ optinCookiesPrivacy: { optinMixpanel, optinBraze } }))
    }
  }

export const mirrorTimezone =
  ({ _id, locations }: User): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const timezone = await updateUserTimezone({
      userId: _id,
      fetchedUserTimezone: locations?.timezone,
    })
    const connected = getConnectedUser(getState())
    if (!timezone || connected._id !== _id) return
    // Forms send the held locations whole, the time zone with them.
    const data = { locations: { ...connected.locations, timezone } }
    dispatch({ type: 'UPDATE_USER_SUCCESS', data } satisfies AccountAction)
  }

export const mirrorPushPermission =
  (iOSPushAuthorization: PushAuthorization | false): AppThunk =>
  (dispatch, getState) => {
    if (!iOSPushAuthorization) return
    const { CLOSED, PROVISIONAL } = PushAuthorizationStatus
    const known = getClientMetadata(getState())?.iOSPushAuthorization
    // Who closed the page that asks for the full permission is not asked again.
    const isDue =
      known === CLOSED ? iOSPushAuthorization !== PROVISIONAL : known !== iOSPushAuthorization
    if (isDue) dispatch(updateUserMeta({ iOSPushAuthorization }))
  }

/**
 * Tells the server in which time zone the phone is, when that is news. Gives the zone once the server
 * has it. After a failure the next load tries again.
 */
export const updateUserTimezone = async ({
  userId,
  fetchedUserTimezone,
}: {
  userId: string
  fetchedUserTimezone?: string
}): Promise<string | undefined> => {
  const timezone = getTimezone()
  if (!timezone || timezone === fetchedUserTimezone) return undefined
  try {
    const { request } = await usersApi.editUserTimezone({ id: userId, timezone })
    await request
    return timezone
  } catch {
    return undefined
  }
}
