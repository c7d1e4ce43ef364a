import { queueMembershipSave } from '@/engine/api'
import { getClientNotificationsConfigSelector } from '../clientApp/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { followMember, updateMembershipSettings, updateUserSettings } from '../users/membership'
import { getUserSettings } from '../users/selectors'
import { getUser } from '../users/session'
import type { Flip, FlipAction } from './reducer'

// The switches of the member's settings. Each shows its last flip while a save of it waits or runs,
// and otherwise what is stored, on whichever screen it stands.

export type Medium = 'push' | 'email'

/** These have rows of their own in the menu, and are on until the member says otherwise. */
const isOnByDefault = (medium: Medium, key: string) =>
  medium === 'push' && (key === 'activity' || key === 'teamMessage')

export const isPrivateProfileOn = (state: RootState) =>
  lastFlipOf(state, 'isPrivateProfile') ?? Boolean(getUserSettings(state)?.isPrivateProfile)

export const isNotificationOn = (state: RootState, medium: Medium, key: string) =>
  lastFlipOf(state, `${medium}.${key}`) ??
  Boolean(getUserSettings(state)?.[medium]?.[key] ?? isOnByDefault(medium, key))

const lastFlipOf = ({ flips }: RootState, setting: string) =>
  flips.find(flip => setting in flip)?.[setting]

export const flipPrivateProfile = (isPrivateProfile: boolean) =>
  showWhileSaving({ isPrivateProfile }, updateUserSettings({ isPrivateProfile }))

/** From a row of the menu: the rest of the push block stays as it is. */
export const flipPush = (key: string, value: boolean) =>
  showWhileSaving(
    { [`push.${key}`]: value },
    updateUserSettings(held => ({ push: { ...held.push, [key]: value } })),
  )

/** From the list of a medium: keys that the client no longer offers leave the block. */
export const flipNotifications =
  (medium: Medium, keys: string[], value: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const offered = getClientNotificationsConfigSelector(getState())[medium] ?? []
    const stays = ([key]: [string, boolean]) => offered.includes(key) || isOnByDefault(medium, key)
    const save = updateMembershipSettings(held => ({
      [medium]: Object.fromEntries([
        ...Object.entries(held[medium] ?? {}).filter(stays),
        ...keys.map(key => [key, value]),
      ]),
    }))
    const flip = Object.fromEntries(keys.map(key => [`${medium}.${key}`, value]))
    return dispatch(showWhileSaving(flip, save))
  }

/**
 * Reads that member again, if still signed in, and signs nobody out. It takes its turn among the
 * saves, so that none of them is laid over settings that the server no longer has.
 */
export const reloadMember =
  (id: string | undefined): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (!id || followMember(getState).ids.id !== id) return undefined
    return queueMembershipSave(() => dispatch(getUser(id, { withLogout: false })))
  }

const showWhileSaving =
  (flip: Flip, save: ReturnType<typeof updateUserSettings>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = followMember(getState).ids
    dispatch({ type: 'SWITCH_FLIPPED', flip } satisfies FlipAction)
    const isSaved = await dispatch(save)
    dispatch({ type: 'SWITCH_FLIP_ENDED', flip } satisfies FlipAction)
    // Perhaps only the answer was lost.
    if (!isSaved) await dispatch(reloadMember(id))
  }
