import { queueMembershipSave, userCoreApi, usersApi } from '@/engine/api'
import { clientActions } from '@/engine/store/client/actions'
import { SharedActionTypes } from '@/engine/store/shared/sharedTypes'
import type { UserClientSettings, UserDevice, UserMetadata } from '@/engine/utils/records'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import type { AccountAction } from './reducer'
import { getClientMetadata, getConnectedUser, getUserSettings } from './selectors'

// The server replaces settings and metadata whole. So each save remembers only its own change, and
// lays it over what the store holds when its turn comes, and again when it has been accepted.

/** A change inside a block is a function, which is given the settings that are held at its turn. */
type SettingsChange = UserClientSettings | ((held: UserClientSettings) => UserClientSettings)

/** Gives the success action; nothing when the save was refused. */
export const updateUserSettings = (change: SettingsChange) =>
  saveSettings('editUserSettings', change)

/** The same, sent as a change of the membership. */
export const updateMembershipSettings = (change: SettingsChange) =>
  saveSettings('editUserClient', change)

const saveSettings =
  (
    endpoint: 'editUserSettings' | 'editUserClient',
    change: SettingsChange,
  ): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const getSettings = () => {
      const held = getUserSettings(getState()) ?? {}
      return { ...held, ...(typeof change === 'function' ? change(held) : change) }
    }
    dispatch({ type: 'UPDATE_USER_SETTINGS_REQUEST' })
    try {
      return await dispatch(
        saveInTurn(async () => {
          const settings = getSettings()
          const { request } = await usersApi[endpoint]({ ...member.ids, settings })
          await request
          if (!member.isSignedIn()) return undefined
          return dispatch({
            type: SharedActionTypes.SETTINGS_SAVED,
            settings: getSettings(),
          } satisfies AccountAction)
        }),
      )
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
    const withoutSaved = followChange(metadataChange)
    dispatch({ type: 'UPDATE_USER_CLIENT_REQUEST' })
    try {
      return await dispatch(
        saveInTurn(async () => {
          const { request } = await usersApi.editUserClient({ ...member.ids, ...getMembership() })
          await request
          if (!member.isSignedIn()) return undefined
          return dispatch({
            type: SharedActionTypes.MEMBERSHIP_SAVED,
            ...getMembership(),
            unsavedMetadata: withoutSaved(getState()),
          } satisfies AccountAction)
        }),
      )
    } catch {
      dispatch({ type: 'UPDATE_USER_CLIENT_ERROR' })
    }
  }

/** Shows at once, and stays over every answer until the server accepts it or the member signs out. */
export const updateUserMeta =
  (change: UserMetadata): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const withoutSaved = followChange(change)
    const getMetadata = () => ({ ...getClientMetadata(getState()) })
    const show = (metadata: UserMetadata, unsavedMetadata: UserMetadata) =>
      dispatch({
        type: SharedActionTypes.METADATA_SAVED,
        // A few keys must not take the place of the whole in the engine's copy.
        metadata: isMembershipMissing(getState()) ? undefined : metadata,
        unsavedMetadata,
      } satisfies AccountAction)
    try {
      // It would lie over the record of whoever signs in next.
      if (!member.ids.id) throw new Error('Nobody is signed in')
      show({ ...getMetadata(), ...change }, { ...getState().users.unsavedMetadata, ...change })
      await dispatch(
        saveInTurn(async () => {
          const data = { client: { information: { metadata: getMetadata() } } }
          const { request } = await userCoreApi.updateUser({ ...member.ids, data })
          await request
          if (member.isSignedIn()) show(getMetadata(), withoutSaved(getState()))
        }),
      )
    } catch (error) {
      dispatch({ type: 'UPDATE_USER_META_ERROR', error })
    }
  }

/** Adds a phone that the attribution service has named to those of the member. */
export const updateUserDevices =
  (device: Partial<UserDevice> = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      // The list is sent whole, so the phones that are known have to be read first.
      if (isMembershipMissing(getState())) await dispatch(saveInTurn(async () => {}))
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

const isMembershipMissing = ({ users }: RootState) => users.isMembershipMissing

/**
 * Saves when its turn comes. Where the member's record came without the membership, that is read
 * first, and the save fails with the read: laid over nothing, it would wipe the real one.
 */
const saveInTurn =
  <Answer>(save: () => Promise<Answer>): AppThunk<Promise<Answer | undefined>> =>
  (dispatch, getState) => {
    const member = followMember(getState)
    return queueMembershipSave(async () => {
      if (isMembershipMissing(getState())) {
        const membership = await usersApi.findUserClient(member.ids)
        if (!member.isSignedIn()) return undefined
        if (membership) dispatch(clientActions.loadUserClientSuccess(membership))
      }
      return save()
    })
  }

/** The change that was last asked for, by key of the metadata. */
const latestChanges = new Map<string, object>()

/** Gives what tells the unsaved metadata once this change is accepted: later ones of its keys stay. */
const followChange = (change: UserMetadata) => {
  const asked = {}
  for (const key of Object.keys(change ?? {})) latestChanges.set(key, asked)
  return ({ users }: RootState): UserMetadata =>
    Object.fromEntries(
      Object.entries(users.unsavedMetadata ?? {}).filter(
        ([key]) => latestChanges.get(key) !== asked,
      ),
    )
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
