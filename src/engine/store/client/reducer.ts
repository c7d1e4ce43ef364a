import { combineReducers, type UnknownAction } from 'redux'

import type { UserClient, UserClientSettings, UserMetadata } from '@/engine/utils/records'

import { createReducer, update } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { SharedActionTypes } from '../shared/sharedTypes'
import { clientActions as actions } from './actions'
import { withUnsaved } from './unsavedMetadata'

interface MembershipState extends RequestState<UserClient, boolean> {
  /** Metadata changes that the server has not accepted yet: see `withUnsaved`. */
  unsavedMetadata?: UserMetadata
}

const idle: MembershipState = { data: null, error: false, isLoading: false }

const hold = (state: MembershipState, data: UserClient) =>
  update(state, { data: data && withUnsaved(data, state.unsavedMetadata) })

/** Applies what `src/state/users` has saved. A part that was not saved stays as it is. */
const laySaved = (before: MembershipState, saved: UnknownAction) => {
  const { settings, metadata, unsavedMetadata } = saved as {
    settings?: UserClientSettings
    metadata?: UserMetadata
    unsavedMetadata?: UserMetadata
  }
  const state = unsavedMetadata ? update(before, { unsavedMetadata }) : before
  if (!state.data) return state
  const { information } = state.data
  return hold(
    state,
    update(state.data, {
      ...(settings && { settings }),
      ...(metadata && { information: update(information ?? {}, { metadata }) }),
    }),
  )
}

/** The member's membership in the current client. */
const userClient = createReducer<MembershipState>(
  idle,
  on => [
    on(actions.loadUserClient, state => update(state, { isLoading: true })),
    on(actions.loadUserClientSuccess, (state, { data }) =>
      hold({ ...state, isLoading: false }, data),
    ),
    on(actions.loadUserClientError, (state, { error }) =>
      update(state, { isLoading: false, error }),
    ),
    on(actions.updateUserClient, state => update(state, { isLoading: true })),
    on(actions.updateUserClientSuccess, (state, { data }) =>
      hold({ ...state, isLoading: false }, { ...state.data, ...data }),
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
