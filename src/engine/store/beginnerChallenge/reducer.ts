import type { Challenge } from '@/engine/utils/records'

import { createReducer, update } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { beginnerChallengeActions as actions } from './actions'

export interface BeginnerChallengeState {
  data: Challenge | null
  error: boolean
  /** Both flags are null until a check has run. */
  shouldFetchBeginnerChallenge: boolean | null
  shouldDisplayBeginnerTooltip: boolean | null
}

export const initialState: BeginnerChallengeState = {
  data: null,
  error: false,
  shouldFetchBeginnerChallenge: null,
  shouldDisplayBeginnerTooltip: null,
}

export const beginnerChallengeReducer = createReducer(
  initialState,
  on => [
    on(actions.loadBeginnerChallengeSuccess, (state, { data }) => update(state, { data })),
    on(actions.loadBeginnerChallengeError, state => update(state, { error: true })),
    on(actions.setShouldDisplayBeginnerTooltip, (state, { value }) =>
      update(state, { shouldDisplayBeginnerTooltip: value }),
    ),
    on(actions.setShouldFetchBeginnerChallenge, (state, { value }) =>
      update(state, { shouldFetchBeginnerChallenge: value }),
    ),
    on(actions.clearBeginnerChallenge, state =>
      update(state, {
        data: null,
        error: false,
        shouldFetchBeginnerChallenge: false,
        shouldDisplayBeginnerTooltip: false,
      }),
    ),
  ],
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)
