import type { RankingMetric } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface RankingState {
  byUser: {
    /** The member's place among all. */
    connected: RankingMetric
    loading: boolean
    /** It has been asked for once. */
    init: boolean
  }
}

export const initialState: RankingState = {
  byUser: { connected: {}, loading: false, init: false },
}

export const rankingReducer = createReducer<RankingState, SignOutAction>(initialState, {
  [LOGOUT_USER_SUCCESS]: () => initialState,
})
