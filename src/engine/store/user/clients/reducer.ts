import type { UserClient } from '@/engine/utils/records'

import { createReducer, update } from '../../shared/reducers'
import { SharedActionTypes } from '../../shared/sharedTypes'
import { operations, userClientsActions as actions, type ListedMembership } from './actions'

export interface UserClientsState {
  userClients: ListedMembership[] | null
  /** The client of the current entry in `userClients`. */
  currentUserClientId: string | null
  /** Error of any request. Only the start of the next request clears it. */
  error: unknown
  /** The membership that was loaded on its own, independent of `userClients`. */
  currentUserClient: Partial<UserClient> | null
}

export const userClientsReducer = createReducer<UserClientsState>(
  { userClients: null, currentUserClientId: null, error: false, currentUserClient: null },
  on => [
    ...Object.values(operations).flatMap(({ request, failure }) => [
      on<unknown>(request, state => update(state, { error: false })),
      on(failure, (state, { error }) => update(state, { error })),
    ]),
    on(actions.loadUserClientsSuccess, (state, { userClients }) => update(state, { userClients })),
    on(actions.setCurrentUserClientId, (state, { clientId }) =>
      update(state, { currentUserClientId: clientId }),
    ),
    on(actions.loadOneUserClientSuccess, (state, { userClient }) =>
      update(state, { currentUserClient: userClient }),
    ),
    on(actions.updateUserClientSettingsSuccess, (state, { settings }) => {
      const held = state.currentUserClient
      return update(state, {
        currentUserClient: { ...held, settings: { ...held?.settings, ...settings } },
      })
    }),
  ],
  { resetBy: [actions.resetUserClients, SharedActionTypes.SIGN_OUT] },
)
