import { createReducer, update } from '../shared/reducers'
import {
  resetAllLeaderboardFilters,
  resetLeaderboardFilters,
  setLeaderboardFilters,
  type HeldFilters,
} from './actions'

export type LeaderboardState = Record<string, { filters: { data: HeldFilters | null } }>

const NO_FILTERS = { filters: { data: null } }

/** One entry for each kind of leaderboard. */
export const leaderboardState: LeaderboardState = {
  general: NO_FILTERS,
  rankingWithinChallenge: NO_FILTERS,
}

export const leaderboardReducer = createReducer(
  leaderboardState,
  on => [
    on(setLeaderboardFilters, (state, { leaderboardType, data }) =>
      update(state, { [leaderboardType]: { filters: { data } } }),
    ),
    on(resetLeaderboardFilters, (state, { leaderboardType }) =>
      update(state, { [leaderboardType]: NO_FILTERS }),
    ),
  ],
  { resetBy: [resetAllLeaderboardFilters] },
)
