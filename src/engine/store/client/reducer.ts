import { combineReducers, type UnknownAction } from 'redux'

import type { UserClient, UserClientSettings, UserMetadata } from '@/engine/utils/records'

import { createReducer, requestCases, update } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { SharedActionTypes } from '../shared/sharedTypes'
import { clientActions as actions } from './actions'

type MembershipState = RequestState<UserClient, boolean>

const idle: MembershipState = { data: null, error: false, isLoading: false }

/** What the application saved by itself. A part that the save left out stays. */
const laySaved = (state: MembershipState, saved: UnknownAction) => {
  if (!state.data) return state
  const { settings, metadata } = saved as { settings?: UserClientSettings; metadata?: UserMetadata }
  const { information } = state.data
  return update(state, {
    data: update(state.data, {
      ...(settings && { settings }),
      ...(metadata && { information: update(information ?? {}, { metadata }) }),
    }),
  })
}

/** The member's membership in the current client. */
const userClient = createReducer<MembershipState>(
  idle,
  on => [
    ...requestCases(on, {
      load: actions.loadUserClient,
      success: actions.loadUserClientSuccess,
      failure: actions.loadUserClientError,
    }),
    on(actions.updateUserClient, state => update(state, { isLoading: true })),
    on(actions.updateUserClientSuccess, (state, { data }) =>
      update(state, { isLoading: false, data: { ...state.data, ...data } }),
    ),
    on(actions.updateUserClientError, (state, { error }) =>
      update(state, { isLoading: false, error }),
    ),
    [SharedActionTypes.SETTINGS_SAVED, laySaved],
    [SharedActionTypes.METADATA_SAVED, laySaved],
    [SharedActionTypes.MEMBERSHIP_SAVED, laySaved],
  ],
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)

export const clientReducer = combineReducers({ userClient })

export type ClientState = ReturnType<typeof clientReducer>

export const initialState: ClientState = { userClient: idle }
