import { queueMembershipSave } from '@/engine/api'
import { getClientNotificationsConfigSelector } from '../clientApp/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { followMember, updateMembershipSettings, updateUserSettings } from '../users/membership'
import { getUserSettings } from '../users/selectors'
import { getUser } from '../users/session'
import type { Flip, FlipAction } from './reducer'

// The switches of the member's settings. Each shows its latest flip while that is being saved,
// otherwise the stored value, on all screens.

export type Medium = 'push' | 'email'

/** These switches have their own rows in the menu, and are on until the member changes them. */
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

/** Flips a switch in the menu. The other push settings stay unchanged. */
export const flipPush = (key: string, value: boolean) =>
  showWhileSaving(
    { [`push.${key}`]: value },
    updateUserSettings(held => ({ push: { ...held.push, [key]: value } })),
  )

/** Flips switches in the list of a medium. Also removes settings that the client does not offer. */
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
 * Reloads the member if still signed in, and never signs anybody out. The reload is queued with the
 * saves, so that no save builds on outdated settings.
 */
export const reloadMember =
  (id: string | undefined): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (!id || followMember(getState).ids.id !== id) return undefined
    const reload = () => dispatch(getUser(id, { withLogout: false }))
    // The queue rejects after 30 seconds without a response, and no caller handles that.
    return queueMembershipSave(reload).catch(() => undefined)
  }

const showWhileSaving =
  (flip: Flip, save: ReturnType<typeof updateUserSettings>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = followMember(getState).ids
    dispatch({ type: 'SWITCH_FLIPPED', flip } satisfies FlipAction)
    const isSaved = await dispatch(save)
    dispatch({ type: 'SWITCH_FLIP_ENDED', flip } satisfies FlipAction)
    // The save may have succeeded, and only its response was lost.
    if (!isSaved) await dispatch(reloadMember(id))
  }
