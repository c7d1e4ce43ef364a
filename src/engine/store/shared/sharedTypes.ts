import { signal } from './actions'

/** Actions of the application that slices of the engine answer to as well. */
export const SharedActionTypes = {
  SIGN_OUT: 'LOGOUT_USER_SUCCESS',
  /** {settings}, beside `type` */
  SETTINGS_SAVED: 'UPDATE_USER_SETTINGS_SUCCESS',
  /** {metadata, unsavedMetadata}, beside `type` */
  METADATA_SAVED: 'UPDATE_USER_META_SUCCESS',
  /** {settings, metadata, unsavedMetadata}, beside `type` */
  MEMBERSHIP_SAVED: 'UPDATE_USER_CLIENT_SUCCESS',
} as const

/** Another challenge is opened: what slices hold of the one before is void. */
export const otherChallengeOpened = signal('QEL_OTHER_CHALLENGE_OPENED')
