import type { UserApp } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface AppsState {
  /** The member's connections to trackers. */
  connected: UserApp[]
  /** They have been loaded once. */
  init: boolean
  isAndroidGPSGranted: boolean | null
}

export type AppsAction = { type: 'GET_USER_APPS_SUCCESS'; apps?: UserApp[] }

export const initialState: AppsState = { connected: [], init: false, isAndroidGPSGranted: null }

export const appsReducer = createReducer<AppsState, AppsAction | SignOutAction>(initialState, {
  GET_USER_APPS_SUCCESS: (state, { apps = [] }) => ({ ...state, connected: apps, init: true }),
  [LOGOUT_USER_SUCCESS]: () => initialState,
})
