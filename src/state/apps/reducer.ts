import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { UserApp } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface AppsState {
  /** The member's connections to trackers. */
  connected: UserApp[]
  /** Whether the connections have been loaded once. */
  init: boolean
  isAndroidGPSGranted: boolean | null
}

export type AppsAction =
  | { type: 'GET_USER_APPS_SUCCESS'; apps?: UserApp[] }
  | { type: 'CREATE_USER_APP_SUCCESS'; app: UserApp }
  | { type: 'DELETE_USER_APP_SUCCESS'; result: UserApp[] }
  | { type: 'UPDATE_USER_APPS_SUCCESS'; lastUpdate: string }
  | { type: 'UPDATE_ANDROID_GPS_GRANTED'; isGranted: boolean }

const PHONE_TRACKERS: string[] = [UserAppsConstants.VANDREL, UserAppsConstants.APPLE]

export const initialState: AppsState = { connected: [], init: false, isAndroidGPSGranted: null }

export const appsReducer = createReducer<AppsState, AppsAction | SignOutAction>(initialState, {
  GET_USER_APPS_SUCCESS: (state, { apps }) => ({ ...state, connected: apps ?? [], init: true }),
  CREATE_USER_APP_SUCCESS: (state, { app }) => ({ ...state, connected: [...state.connected, app] }),
  DELETE_USER_APP_SUCCESS: (state, { result }) => ({ ...state, connected: result }),
  UPDATE_USER_APPS_SUCCESS: (state, { lastUpdate }) => ({
    ...state,
    connected: state.connected.map(held =>
      PHONE_TRACKERS.includes(held.app) ? { ...held, pull: { lastAt: lastUpdate } } : held,
    ),
  }),
  UPDATE_ANDROID_GPS_GRANTED: (state, { isGranted }) => ({
    ...state,
    isAndroidGPSGranted: isGranted,
  }),
  [LOGOUT_USER_SUCCESS]: () => initialState,
})
