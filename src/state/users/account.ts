import { appendFile } from '@/device/formFile'
import type { PickedFile } from '@/device/formFileTypes'
import {
  queueMembershipSave,
  sendChange,
  userCoreApi,
  usersApi,
  type RequestHandle,
} from '@/engine/api'
import type { User } from '@/engine/utils/records'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk } from '../getQelStore'
import { followMember } from './membership'
import type { AccountAction } from './reducer'
import { getConnectedUser } from './selectors'
import { getUser, logout } from './session'

/**
 * Saves fields of the member's record, in turn with other saves. Rejects if the server refuses, or
 * does not respond in time. Then the fields may still be saved, and the store follows.
 */
export const updateUser = (fields: Partial<User>) =>
  saveFields(Object.keys(fields) as (keyof User)[], fields)

const saveFields =
  (names: (keyof User)[], change: Partial<User>): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    dispatch({ type: 'UPDATE_USER_REQUEST' })
    return queueMembershipSave(async () => {
      const data = await sendChange(
        getConnectedUser(getState()),
        held => {
          // The server replaces each field as a whole. Merging the locations lets a form send the
          // country alone.
          const locations = { ...held.locations, ...change.locations }
          const fields = { ...held, ...change, locations }
          return Object.fromEntries(names.map(name => [name, fields[name]]))
        },
        sent => userCoreApi.updateUser({ ...member.ids, data: sent }),
        () => dispatch(saveFields(names, {})),
      )
      if (!member.isSameMember()) return undefined
      return dispatch({ type: 'UPDATE_USER_SUCCESS', data } satisfies AccountAction)
    })
  }

/**
 * Returns another member's record. After a failure it returns the error instead, so callers must
 * check for `_id`.
 */
export const getUserById =
  (id: string): AppThunk<Promise<unknown>> =>
  async (_dispatch, getState) => {
    try {
      const clientId = getStoreClientId(getState())
      const { request } = await usersApi.getUser({ id, clientId, withGroup: true })
      return await request
    } catch (failure) {
      return failure
    }
  }

/** Uploads the member's picture. Rejects if that fails. */
export const uploadUserImage =
  (picture: Omit<PickedFile, 'name'>): AppThunk<ReturnType<ReturnType<typeof getUser>>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    const { id: userId, clientId } = ids
    const formData = new FormData()
    const name = Math.random().toString(36).slice(2, 12)
    await appendFile(formData, 'image', { ...picture, name })
    const { request } = await userCoreApi.uploadProfilePicture({ userId, clientId, formData })
    await request
    if (!isSignedIn()) return undefined
    const reloaded = await dispatch(getUser(userId, { withLogout: false }))
    // Only the reloaded member contains the new URL. Until then, the phone's file is shown.
    if (!reloaded && isSignedIn()) {
      const data = { picture: picture.uri }
      dispatch({ type: 'UPDATE_USER_SUCCESS', data } satisfies AccountAction)
    }
    return reloaded
  }

/** Loads the token for the feeds of the member's teams. */
export const getStreamAppToken =
  ({ userId }: { userId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    dispatch({ type: 'GET_STREAMAPP_TOKEN_REQUEST' } satisfies AccountAction)
    try {
      const { request } = await usersApi.getStreamAppToken({ id: userId })
      const streamAppToken = await request
      if (isSignedIn()) {
        dispatch({ type: 'GET_STREAMAPP_TOKEN_SUCCESS', streamAppToken } satisfies AccountAction)
      }
    } catch (error) {
      console.error('err', error)
      if (isSignedIn()) dispatch({ type: 'GET_STREAMAPP_TOKEN_ERROR' } satisfies AccountAction)
    }
  }

/** Removes the member from the client. The account stays. */
export const removeUserClient = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const { _id: userId, client } = getConnectedUser(getState())
  MixpanelService.track(mixpanelEvents.ACCOUNT_DELETION_CONFIRMED)
  return dispatch(
    leaveWith('Error deleting client', () =>
      usersApi.deleteUserClient({ userId: userId as string, clientId: client?.client as string }),
    ),
  )
}

/** Deletes the whole account. */
export const removeAccount = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const { _id } = getConnectedUser(getState())
  MixpanelService.track(mixpanelEvents.QX_ACCOUNT_DELETION_CONFIRMED)
  return dispatch(leaveWith('Error deleting user', () => usersApi.deleteUser(_id as string)))
}

/**
 * Calls `remove`, and signs out if that succeeds. Otherwise the member stays signed in, and the
 * promise rejects without an error.
 */
const leaveWith =
  (message: string, remove: () => Promise<RequestHandle>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { ids, isSameMember } = followMember(getState)
    let sent: RequestHandle | undefined
    try {
      sent = await remove()
      await sent.request
    } catch (error) {
      console.error(message, error)
      // If only the response was lost, the server refuses the token of this reload, which signs out.
      const reload = ids.id && isSameMember() && dispatch(getUser(ids.id))
      if (sent && sent.getStatus() === undefined) await reload
      return isSameMember() ? Promise.reject() : undefined
    }
    if (isSameMember()) dispatch(logout()).catch(error => console.error('logout error', error))
  }
