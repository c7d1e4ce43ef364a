import { CHANGE_LANGUAGE_SUCCESS } from '@/i18n/actionTypes'

import { signal } from './actions'

/** Types of the application's actions that the engine's slices handle too. */
export const SharedActionTypes = {
  SIGN_OUT: 'LOGOUT_USER_SUCCESS',
  LANGUAGE_CHANGED: CHANGE_LANGUAGE_SUCCESS,
  /** Its action contains `settings`. */
  SETTINGS_SAVED: 'UPDATE_USER_SETTINGS_SUCCESS',
  /** Its action contains `metadata` and `unsavedMetadata`. */
  METADATA_SAVED: 'UPDATE_USER_META_SUCCESS',
  /** Its action contains `settings`, `metadata` and `unsavedMetadata`. */
  MEMBERSHIP_SAVED: 'UPDATE_USER_CLIENT_SUCCESS',
} as const

/** Another challenge is opened, so slices clear their data about the previous one. */
export const otherChallengeOpened = signal('QEL_OTHER_CHALLENGE_OPENED')
