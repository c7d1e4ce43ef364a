import type { RankingsState } from './reducer'

interface State {
  rankings: RankingsState
}

/** The selectors of one of the two lists. */
const listSelectors = (list: 'ranking' | 'challengeRanking') => ({
  data: ({ rankings }: State) => rankings?.[list]?.data ?? null,
  count: ({ rankings }: State) => rankings?.[list]?.meta?.count ?? null,
  skip: ({ rankings }: State) => rankings?.[list]?.meta?.skip ?? null,
})

const ranking = listSelectors('ranking')
const challengeRanking = listSelectors('challengeRanking')

export const rankingsSelectors = {
  userChallengeRankingSelector: ({ rankings }: State) => rankings?.userChallengeRanking,
  userChallengeRankingErrorSelector: ({ rankings }: State) => rankings?.userChallengeRankingError,
  rankingSelector: ({ rankings }: State) => rankings?.ranking,
  rankingDataSelector: ranking.data,
  rankingCountSelector: ranking.count,
  rankingSkipSelector: ranking.skip,
  rankingErrorSelector: ({ rankings }: State) => rankings?.rankingError,
  rankingFiltersSelector: ({ rankings }: State) => rankings?.rankingFilters,
  clientTotalSelector: ({ rankings }: State) => rankings?.clientTotal ?? null,
  clientTotalErrorSelector: ({ rankings }: State) => rankings?.clientTotalError,
  challengeRankingSelector: ({ rankings }: State) => rankings?.challengeRanking,
  challengeRankingDataSelector: challengeRanking.data,
  challengeRankingCountSelector: challengeRanking.count,
  challengeRankingSkipSelector: challengeRanking.skip,
  challengeRankingFiltersSelector: ({ rankings }: State) => rankings?.challengeRankingFilters,
}
