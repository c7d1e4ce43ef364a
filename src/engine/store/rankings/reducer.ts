import type { RankingRow } from '@/engine/utils/records'

import { EMPTY_LIST, type PagedListState } from '../shared/lists'
import { createReducer, update } from '../shared/reducers'
import { otherChallengeOpened, SharedActionTypes } from '../shared/sharedTypes'
import {
  isForClientTotal,
  rankingsActions as actions,
  type RankingFilters,
  type RankingPage,
} from './actions'

export interface RankingsState {
  userChallengeRanking: RankingRow | null
  userChallengeRankingError: boolean
  ranking: PagedListState<RankingRow>
  rankingFilters: RankingFilters
  rankingError: boolean
  challengeRanking: PagedListState<RankingRow>
  challengeRankingFilters: RankingFilters
  challengeRankingError: boolean
  /** The points of all members together. It stays when a later load fails. */
  clientTotal: number | null
  clientTotalError: boolean
}

const NO_FILTERS = { search: null, gender: null, country: null, categoryParams: null }

export const initialState: RankingsState = {
  userChallengeRanking: null,
  userChallengeRankingError: false,
  ranking: EMPTY_LIST,
  rankingFilters: NO_FILTERS,
  rankingError: false,
  challengeRanking: EMPTY_LIST,
  challengeRankingFilters: NO_FILTERS,
  challengeRankingError: false,
  clientTotal: null,
  clientTotalError: false,
}

const listOf = ({ meta, data }: RankingPage) => ({ meta: meta ?? null, data: data ?? null })

const NO_RANKING = { ranking: EMPTY_LIST, rankingError: false }
const NO_USER_RANKING = { userChallengeRanking: null, userChallengeRankingError: false }

export const rankingsReducer = createReducer(
  initialState,
  on => [
    on(actions.loadRanking, (state, request) =>
      update(
        state,
        isForClientTotal(request) ? { clientTotalError: false } : { rankingError: false },
      ),
    ),
    on(actions.loadClientTotalSuccess, (state, { clientTotal }) => update(state, { clientTotal })),
    on(actions.loadClientTotalError, state => update(state, { clientTotalError: true })),
    on(actions.loadRankingSuccess, (state, { ranking }) =>
      update(state, { ranking: listOf(ranking) }),
    ),
    on(actions.loadRankingError, (state, { rankingError }) => update(state, { rankingError })),
    on(actions.resetRanking, state => update(state, NO_RANKING)),
    on(actions.updateRankingFilters, (state, filters) =>
      update(state, { rankingFilters: update(state.rankingFilters, filters) }),
    ),
    on(actions.resetRankingFilters, state => update(state, { rankingFilters: NO_FILTERS })),

    on(actions.loadChallengeRanking, state => update(state, { challengeRankingError: false })),
    on(actions.loadChallengeRankingSuccess, (state, { challengeRanking }) =>
      update(state, { challengeRanking: listOf(challengeRanking) }),
    ),
    on(actions.loadChallengeRankingError, (state, { challengeRankingError }) =>
      update(state, { challengeRankingError }),
    ),
    on(actions.resetChallengeRanking, state =>
      update(state, { challengeRanking: EMPTY_LIST, challengeRankingError: false }),
    ),
    on(actions.updateChallengeRankingFilters, (state, filters) =>
      update(state, { challengeRankingFilters: update(state.challengeRankingFilters, filters) }),
    ),
    on(actions.resetChallengeRankingFilters, state =>
      update(state, { challengeRankingFilters: NO_FILTERS }),
    ),

    on(actions.loadUserChallengeRanking, state =>
      update(state, { userChallengeRankingError: false }),
    ),
    on(actions.loadUserChallengeRankingSuccess, (state, { userChallengeRanking }) =>
      update(state, { userChallengeRanking }),
    ),
    on(actions.loadUserChallengeRankingError, (state, { userChallengeRankingError }) =>
      update(state, { userChallengeRankingError }),
    ),
    on(actions.resetUserChallengeRanking, state => update(state, NO_USER_RANKING)),

    on(otherChallengeOpened, state => update(state, { ...NO_RANKING, ...NO_USER_RANKING })),
  ],
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)
