import type { ManualActivityPermissions, PushedActivity } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface ActivitiesState {
  /** What the member may add by hand today, by activity type, and whether that is being asked. */
  create: ManualActivityPermissions | { loading?: boolean }
  /** Activities of the phone's health store that the feed does not know yet. */
  processing: PushedActivity[]
  deleteActivityLoading: boolean
}

export const initialState: ActivitiesState = {
  create: {},
  processing: [],
  deleteActivityLoading: false,
}

export const activitiesReducer = createReducer<ActivitiesState, SignOutAction>(initialState, {
  [LOGOUT_USER_SUCCESS]: state => ({ ...state, processing: initialState.processing }),
})
