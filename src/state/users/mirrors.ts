import { getTimezone } from '@/device/timezone'
import { usersApi } from '@/engine/api'
import type { User } from '@/engine/utils/records'
import { PushAuthorizationStatus, type PushAuthorization, type StoredConsent } from '@/tracking'
import type { AppThunk } from '../getQelStore'
import { updateUserMeta } from './membership'
import type { AccountAction } from './reducer'
import { getClientMetadata, getConnectedUser } from './selectors'

// These functions send the phone's settings and the member's choices to the server, but only if it
// has other values.

/** Sends the member's consent, since the servers send messages of their own and must respect it. */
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
    // Forms send the stored locations as a whole, including the time zone.
    const data = { locations: { ...connected.locations, timezone } }
    dispatch({ type: 'UPDATE_USER_SUCCESS', data } satisfies AccountAction)
  }

export const mirrorPushPermission =
  (iOSPushAuthorization: PushAuthorization | false): AppThunk =>
  (dispatch, getState) => {
    if (!iOSPushAuthorization) return
    const { CLOSED, PROVISIONAL } = PushAuthorizationStatus
    const known = getClientMetadata(getState())?.iOSPushAuthorization
    // A member who has closed the page that asks for the full permission is not asked again.
    const isDue =
      known === CLOSED ? iOSPushAuthorization !== PROVISIONAL : known !== iOSPushAuthorization
    if (isDue) dispatch(updateUserMeta({ iOSPushAuthorization }))
  }

/**
 * Sends the phone's time zone if the server has another one. Returns it once it is saved. After a
 * failure, the next load of the member tries again.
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
