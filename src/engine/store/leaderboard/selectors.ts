import type { LeaderboardState } from './reducer'

interface State {
  leaderboard: LeaderboardState
}

export const leaderboardSelectors = {
  getFiltersDataSelector:
    (leaderboardType: string) =>
    ({ leaderboard }: State) =>
      leaderboard?.[leaderboardType]?.filters.data ?? null,
}
