import { update } from '@/engine/store/shared/reducers'
import type { ManualActivityPermissions, PushedActivity } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface ActivitiesState {
  /** Which activity types the member may add manually today, and whether that is loading. */
  create: {
    loading?: boolean
    [type: string]: ManualActivityPermissions[string] | boolean | undefined
  }
  /** Activities from the phone's health store that are not in the feed yet. */
  processing: PushedActivity[]
  deleteActivityLoading: boolean
}

export const initialState: ActivitiesState = {
  create: {},
  processing: [],
  deleteActivityLoading: false,
}

export type ActivitiesAction =
  | { type: 'CAN_CREATE_ACTIVITY_REQUEST'; formId: 'createActivity' }
  | { type: 'CAN_CREATE_ACTIVITY_SUCCESS'; canCreate: ManualActivityPermissions }
  /** The member has signed out before the response. */
  | { type: 'CAN_CREATE_ACTIVITY_DROPPED' }
  | { type: 'CREATE_MANUAL_ACTIVITY_SUCCESS' }
  | { type: 'PROCESS_ACTIVITIES'; activity: PushedActivity }
  | { type: 'RESET_PROCESS_ACTIVITIES' }
  | { type: 'DELETE_ACTIVITY_REQUEST' | 'DELETE_ACTIVITY_SUCCESS' | 'DELETE_ACTIVITY_ERROR' }

const forgetProcessed = (state: ActivitiesState) =>
  update(state, { processing: initialState.processing })

export const activitiesReducer = createReducer<ActivitiesState, ActivitiesAction | SignOutAction>(
  initialState,
  {
    CAN_CREATE_ACTIVITY_REQUEST: state => ({
      ...state,
      create: { ...state.create, loading: true },
    }),
    CAN_CREATE_ACTIVITY_SUCCESS: (state, { canCreate }) => ({
      ...state,
      create: { ...canCreate, loading: false },
    }),
    CAN_CREATE_ACTIVITY_DROPPED: state => ({ ...state, create: { loading: false } }),
    CREATE_MANUAL_ACTIVITY_SUCCESS: state => ({
      ...state,
      create: { ...state.create, Swimming: { canBeCreated: true } },
    }),
    PROCESS_ACTIVITIES: (state, { activity }) => ({
      ...state,
      processing: [...state.processing, activity],
    }),
    RESET_PROCESS_ACTIVITIES: forgetProcessed,
    DELETE_ACTIVITY_REQUEST: state => update(state, { deleteActivityLoading: true }),
    DELETE_ACTIVITY_SUCCESS: state => update(state, { deleteActivityLoading: false }),
    DELETE_ACTIVITY_ERROR: state => update(state, { deleteActivityLoading: false }),
    [LOGOUT_USER_SUCCESS]: forgetProcessed,
  },
)
