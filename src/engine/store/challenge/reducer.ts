import { combineReducers } from 'redux'

import type { Challenge, ChallengeStats } from '@/engine/utils/records'

import { createReducer, requestCases } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { otherChallengeOpened, SharedActionTypes } from '../shared/sharedTypes'
import { challengeActions } from './actions'

const IDLE = { data: null, error: null, isLoading: null }

/** The open challenge. It stays until the record of the next one has arrived. */
const details = createReducer<RequestState<Challenge>>(
  IDLE,
  on =>
    requestCases(on, {
      load: challengeActions.loadChallenge,
      success: challengeActions.loadChallengeSuccess,
      failure: challengeActions.loadChallengeError,
    }),
  { resetBy: [challengeActions.resetChallenge, SharedActionTypes.SIGN_OUT] },
)

const stats = createReducer<RequestState<ChallengeStats>>(
  IDLE,
  on =>
    requestCases(on, {
      load: challengeActions.loadChallengeStats,
      success: challengeActions.loadChallengeStatsSuccess,
      failure: challengeActions.loadChallengeStatsError,
    }),
  { resetBy: [challengeActions.resetChallenge, otherChallengeOpened, SharedActionTypes.SIGN_OUT] },
)

/** The id or slug that was requested last, to know which challenge is loading or has failed. */
const requestedId = createReducer<string>(
  '',
  on => [on(challengeActions.loadChallenge, (id, request) => request?.challengeId || id)],
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)

export const challengeReducer = combineReducers({ details, requestedId, stats })

export type ChallengeState = ReturnType<typeof challengeReducer>
