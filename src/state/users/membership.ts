import { queueMembershipSave, userCoreApi, usersApi } from '@/engine/api'
import { SharedActionTypes } from '@/engine/store/shared/sharedTypes'
import type { UserClientSettings, UserDevice, UserMetadata } from '@/engine/utils/records'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import type { AccountAction } from './reducer'
import { getClientMetadata, getConnectedUser, getUserSettings } from './selectors'

// The server replaces settings and metadata whole. So each save remembers only its own change, and
// lays it over what the store holds when its turn comes, and again when it has been accepted.

/** Gives the success action; nothing when the save was refused. */
export const updateUserSettings =
  (change: UserClientSettings): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const getSettings = () => ({ ...getUserSettings(getState()), ...change })
    dispatch({ type: 'UPDATE_USER_SETTINGS_REQUEST' })
    try {
      return await queueMembershipSave(async () => {
        const settings = getSettings()
        const { request } = await usersApi.editUserSettings({ ...member.ids, settings })
        await request
        if (!member.isSignedIn()) return undefined
        return dispatch({
          type: SharedActionTypes.SETTINGS_SAVED,
          settings: getSettings(),
        } satisfies AccountAction)
      })
    } catch {
      dispatch({ type: 'UPDATE_USER_SETTINGS_ERROR' })
    }
  }

/** Changes settings and metadata at any depth. Gives the same as `updateUserSettings`. */
export const updateUserClient =
  (
    settingsChange: UserClientSettings,
    metadataChange: UserMetadata,
  ): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const getMembership = () => ({
      settings: mergeDeep(getUserSettings(getState()), settingsChange),
      metadata: mergeDeep(getClientMetadata(getState()), metadataChange),
    })
    dispatch({ type: 'UPDATE_USER_CLIENT_REQUEST' })
    try {
      return await queueMembershipSave(async () => {
        const { request } = await usersApi.editUserClient({ ...member.ids, ...getMembership() })
        await request
        if (!member.isSignedIn()) return undefined
        return dispatch({
          type: SharedActionTypes.MEMBERSHIP_SAVED,
          ...getMembership(),
        } satisfies AccountAction)
      })
    } catch {
      dispatch({ type: 'UPDATE_USER_CLIENT_ERROR' })
    }
  }

/** Shows at once, and stays in the store even when the server refuses it. */
export const updateUserMeta =
  (change: UserMetadata): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const getMetadata = () => ({ ...getClientMetadata(getState()), ...change })
    const show = () =>
      dispatch({
        type: SharedActionTypes.METADATA_SAVED,
        metadata: getMetadata(),
      } satisfies AccountAction)
    try {
      show()
      await queueMembershipSave(async () => {
        const data = { client: { information: { metadata: getMetadata() } } }
        const { request } = await userCoreApi.updateUser({ ...member.ids, data })
        await request
        // A reading or the answer to another save may have brought the old values back.
        if (member.isSignedIn()) show()
      })
    } catch (error) {
      dispatch({ type: 'UPDATE_USER_META_ERROR', error })
    }
  }

/** Adds a phone that the attribution service has named to those of the member. */
export const updateUserDevices =
  (device: Partial<UserDevice> = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const state = getState()
      const devices = getClientMetadata(state)?.devices ?? []
      const isSignedIn = Object.keys(getConnectedUser(state)).length > 0
      if (!isSignedIn || !device.id || devices.some(({ id }) => id === device.id)) return
      await dispatch(updateUserMeta({ devices: [...devices, device as UserDevice] }))
    } catch (error) {
      console.error('Error updating device', error)
    }
  }

/** Who asks, and whether an answer still concerns the member who is signed in. */
export const followMember = (getState: () => RootState) => {
  const id = getConnectedUser(getState())._id as string
  const clientId = getStoreClientId(getState()) as string
  return {
    ids: { id, clientId },
    isSignedIn: () => getConnectedUser(getState())._id === id,
  }
}

/** Records are merged field by field. Any other value that is given replaces the held one. */
const mergeDeep = <Held extends object>(held: Held | undefined, change: Held): Held => {
  const merged: Record<string, unknown> = { ...held }
  for (const [key, value] of Object.entries(change ?? {})) {
    if (value === undefined) continue
    merged[key] = isRecord(value) ? mergeDeep(asRecord(merged[key]), value) : value
  }
  return merged as Held
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const asRecord = (value: unknown) => (isRecord(value) ? value : undefined)
