import { action, signal } from '../shared/actions'

/** The filters of one leaderboard, in the format of its screen. The store does not read them. */
export type HeldFilters = Record<string, unknown>

export const setLeaderboardFilters = action(
  'QEL_SET_LEADERBOARD_FILTERS',
  (leaderboardType: string, data: HeldFilters) => ({ data, leaderboardType }),
)
export const resetLeaderboardFilters = action(
  'QEL_RESET_LEADERBOARD_FILTERS',
  (leaderboardType: string) => ({ leaderboardType }),
)
export const resetAllLeaderboardFilters = signal('QEL_RESET_ALL_LEADERBOARD_FILTERS')

export const leaderboardActions = {
  setLeaderboardFilters,
  resetLeaderboardFilters,
  resetAllLeaderboardFilters,
}
