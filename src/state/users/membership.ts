import { queueMembershipSave, sendChange, userCoreApi, usersApi } from '@/engine/api'
import { clientActions } from '@/engine/store/client/actions'
import { SharedActionTypes } from '@/engine/store/shared/sharedTypes'
import type { UserClientSettings, UserDevice, UserMetadata } from '@/engine/utils/records'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import type { AccountAction } from './reducer'
import { getClientMetadata, getConnectedUser, getUserSettings } from './selectors'

// The server replaces settings and metadata as a whole. So each save remembers only its own change,
// and merges it into the store's values when its turn comes.

/**
 * The changed settings, or a function that returns them from the stored settings when the save
 * starts. It is called again if an earlier save comes late, so it must not toggle anything.
 */
type SettingsChange = UserClientSettings | ((held: UserClientSettings) => UserClientSettings)

/** Saves settings of the member. Returns the success action, or undefined if the save failed. */
export const updateUserSettings = (change: SettingsChange) =>
  saveSettings('editUserSettings', change)

/** Like `updateUserSettings`, but sends the settings as a change of the membership. */
export const updateMembershipSettings = (change: SettingsChange) =>
  saveSettings('editUserClient', change)

const saveSettings =
  (
    endpoint: 'editUserSettings' | 'editUserClient',
    change: SettingsChange,
  ): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    dispatch({ type: 'UPDATE_USER_SETTINGS_REQUEST' })
    try {
      return await dispatch(
        saveInTurn(async () => {
          const saved = await sendChange(
            { settings: getUserSettings(getState()) },
            ({ settings: held = {} }) => ({
              settings: { ...held, ...(typeof change === 'function' ? change(held) : change) },
            }),
            settings => usersApi[endpoint]({ ...member.ids, ...settings }),
            () => dispatch(saveSettings(endpoint, {})),
          )
          if (!member.isSameMember()) return undefined
          const type = SharedActionTypes.SETTINGS_SAVED
          return dispatch({ type, ...saved } satisfies AccountAction)
        }),
      )
    } catch {
      dispatch({ type: 'UPDATE_USER_SETTINGS_ERROR' })
    }
  }

/**
 * Changes settings and metadata at any depth. Returns the success action, or undefined if the save
 * failed.
 */
export const updateUserClient =
  (
    settingsChange: UserClientSettings,
    metadataChange: UserMetadata,
  ): AppThunk<Promise<AccountAction | undefined>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const withoutSaved = followChange(metadataChange)
    dispatch({ type: 'UPDATE_USER_CLIENT_REQUEST' })
    try {
      return await dispatch(
        saveInTurn(async () => {
          const saved = await sendChange(
            { settings: getUserSettings(getState()), metadata: getClientMetadata(getState()) },
            ({ settings, metadata }) => ({
              settings: mergeDeep(settings, settingsChange),
              metadata: mergeDeep(metadata, metadataChange),
            }),
            membership => usersApi.editUserClient({ ...member.ids, ...membership }),
            () => dispatch(updateUserClient({}, {})),
          )
          if (!member.isSameMember()) return undefined
          const type = SharedActionTypes.MEMBERSHIP_SAVED
          const unsavedMetadata = withoutSaved(getState())
          return dispatch({ type, ...saved, unsavedMetadata } satisfies AccountAction)
        }),
      )
    } catch {
      dispatch({ type: 'UPDATE_USER_CLIENT_ERROR' })
    }
  }

/**
 * Changes the member's metadata. The change shows at once, and overrides all responses until the
 * server accepts it or the member signs out.
 */
export const updateUserMeta =
  (change: UserMetadata): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const member = followMember(getState)
    const withoutSaved = followChange(change)
    const getMetadata = () => ({ ...getClientMetadata(getState()) })
    const show = (metadata: UserMetadata, unsavedMetadata: UserMetadata) =>
      dispatch({
        type: SharedActionTypes.METADATA_SAVED,
        // While the membership is missing, these are only a few keys, which must not replace all
        // metadata in the engine's store.
        metadata: isMembershipMissing(getState()) ? undefined : metadata,
        unsavedMetadata,
      } satisfies AccountAction)
    try {
      // Otherwise the change would be applied to the next member who signs in.
      if (!member.ids.id) throw new Error('Nobody is signed in')
      show({ ...getMetadata(), ...change }, { ...getState().users.unsavedMetadata, ...change })
      await dispatch(
        saveInTurn(async () => {
          const saved = await sendChange(
            { metadata: getMetadata() },
            ({ metadata }) => ({ metadata: { ...metadata, ...change } }),
            ({ metadata: accepted }) => {
              const metadata = { ...accepted, ...getState().users.unsavedMetadata }
              const data = { client: { information: { metadata } } }
              return userCoreApi.updateUser({ ...member.ids, data })
            },
            () => dispatch(updateUserMeta({})),
          )
          if (member.isSameMember()) show(saved.metadata, withoutSaved(getState()))
        }),
      )
    } catch (error) {
      dispatch({ type: 'UPDATE_USER_META_ERROR', error })
    }
  }

/**
 * Adds this phone to the member's devices, once the attribution service has returned its
 * advertising id.
 */
export const updateUserDevices =
  (device: Partial<UserDevice> = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      // The list is sent as a whole, so the known devices must be loaded first.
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

/**
 * Returns the ids for the member's requests, and two checks of a response. `isSignedIn` is false after
 * a sign-out, though the same member may be back. `isSameMember` is for what the server has changed.
 */
export const followMember = (getState: () => RootState) => {
  const { signOuts } = getState()
  const id = getConnectedUser(getState())._id as string
  const clientId = getStoreClientId(getState()) as string
  const isSameMember = () => getConnectedUser(getState())._id === id
  return {
    ids: { id, clientId },
    isSameMember,
    isSignedIn: () => isSameMember() && getState().signOuts === signOuts,
  }
}

const isMembershipMissing = ({ users }: RootState) => users.isMembershipMissing

/**
 * Runs a save when its turn comes. If the member's record came without the membership, loads that
 * first. If this fails, the save fails too, since merged into nothing, it would erase the real
 * membership.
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

/** The latest requested change for each key of the metadata. */
const latestChanges = new Map<string, object>()

/**
 * Returns a function that selects the metadata that is still unsaved once this change is accepted.
 * Keys of this change stay in it if a later change has set them again.
 */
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

/** Merges nested objects field by field. Any other defined value replaces the existing one. */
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
