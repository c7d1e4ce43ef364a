import type { RankingMetric } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface RankingState {
  byUser: {
    /** The member's ranking position. */
    connected: RankingMetric
    loading: boolean
    /** Whether a first request for the position has ended. */
    init: boolean
  }
  /** The company for which the position was last requested. */
  companyId?: string
}

export const initialState: RankingState = {
  byUser: { connected: {}, loading: false, init: false },
}

export const GET_USER_RANKING_REQUEST = 'GET_USER_RANKING_REQUEST'
export const GET_USER_RANKING_SUCCESS = 'GET_USER_RANKING_SUCCESS'
export const GET_USER_RANKING_ERROR = 'GET_USER_RANKING_ERROR'

export type RankingAction =
  | { type: typeof GET_USER_RANKING_REQUEST; companyId?: string }
  | { type: typeof GET_USER_RANKING_SUCCESS; ranking?: RankingMetric }
  | { type: typeof GET_USER_RANKING_ERROR; error: unknown }

export const rankingReducer = createReducer<RankingState, RankingAction | SignOutAction>(
  initialState,
  {
    [GET_USER_RANKING_REQUEST]: (state, { companyId }) => ({
      // Clears the position if the company has changed, since it belongs to the previous company.
      byUser: { ...(state.companyId === companyId ? state : initialState).byUser, loading: true },
      companyId,
    }),
    [GET_USER_RANKING_SUCCESS]: (state, { ranking }) => ({
      ...state,
      byUser: { connected: ranking ?? {}, loading: false, init: true },
    }),
    [GET_USER_RANKING_ERROR]: state => ({
      ...state,
      byUser: { ...state.byUser, loading: false, init: true },
    }),
    [LOGOUT_USER_SUCCESS]: () => initialState,
  },
)
