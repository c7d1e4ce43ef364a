import type { PageMeta, RankingRow } from '@/engine/utils/records'

import { action, request, signal } from '../shared/actions'

interface LeaderboardRequest {
  clientId: string
  challengeId?: string
  /** "duration" by default. */
  sort?: string
  gender?: string | null
  country?: string | null
  /** Further query keys, such as one age category. */
  categoryParams?: Record<string, string> | null
  topParentChallenge?: string
  groupChallenge?: string
}

export interface ChallengeRankingRequest extends LeaderboardRequest {
  /** "users" or "clients"; groups by default. */
  rankingType?: string
  skip?: number
  limit?: number
  search?: string | null
  /** Whether the page replaces the rows in the store instead of following them. */
  forceReload?: boolean
}

export interface RankingRequest extends ChallengeRankingRequest {
  groupChildrenId?: string
  subgroup?: boolean
  group?: string
}

export interface UserRankingRequest extends LeaderboardRequest {
  userId: string
  /** Not used: a member is always looked up among the users. */
  rankingType?: string
}

export interface RankingFilters {
  search: string | null
  gender: string | null
  country: string | null
  categoryParams: Record<string, string> | null
}

export interface RankingPage {
  data?: RankingRow[]
  meta?: PageMeta
}

/** Whether the request is for the client's total, which the slice stores apart from race rows. */
export const isForClientTotal = ({ rankingType }: RankingRequest) => rankingType === 'clients'

const copy = (filters: Partial<RankingFilters>) => ({ ...filters })

export const rankingsActions = {
  loadRanking: request<RankingRequest>('QEL_ENGINE_STORE_LOAD_RANKING'),
  loadRankingSuccess: action('QEL_ENGINE_STORE_LOAD_RANKING_SUCCESS', (ranking: RankingPage) => ({
    ranking,
  })),
  loadRankingError: action('QEL_ENGINE_STORE_LOAD_RANKING_ERROR', (rankingError: boolean) => ({
    rankingError,
  })),
  loadClientTotalSuccess: action(
    'QEL_ENGINE_STORE_LOAD_CLIENT_TOTAL_SUCCESS',
    (clientTotal: number | null) => ({ clientTotal }),
  ),
  loadClientTotalError: signal('QEL_ENGINE_STORE_LOAD_CLIENT_TOTAL_ERROR'),
  resetRanking: signal('QEL_ENGINE_STORE_RESET_RANKING'),
  updateRankingFilters: action('QEL_ENGINE_STORE_UPDATE_RANKING_FILTERS', copy),
  resetRankingFilters: signal('QEL_ENGINE_STORE_RESET_RANKING_FILTERS'),

  loadChallengeRanking: request<ChallengeRankingRequest>('QEL_ENGINE_STORE_LOAD_CHALLENGE_RANKING'),
  loadChallengeRankingSuccess: action(
    'QEL_ENGINE_STORE_LOAD_CHALLENGE_RANKING_SUCCESS',
    (challengeRanking: RankingPage) => ({ challengeRanking }),
  ),
  loadChallengeRankingError: action(
    'QEL_ENGINE_STORE_LOAD_CHALLENGE_RANKING_ERROR',
    (challengeRankingError: boolean) => ({ challengeRankingError }),
  ),
  resetChallengeRanking: signal('QEL_ENGINE_STORE_RESET_CHALLENGE_RANKING'),
  updateChallengeRankingFilters: action('QEL_ENGINE_STORE_UPDATE_CHALLENGE_RANKING_FILTERS', copy),
  resetChallengeRankingFilters: signal('QEL_ENGINE_STORE_RESET_CHALLENGE_RANKING_FILTERS'),

  loadUserChallengeRanking: request<UserRankingRequest>(
    'QEL_ENGINE_STORE_LOAD_USER_CHALLENGE_RANKING',
  ),
  loadUserChallengeRankingSuccess: action(
    'QEL_ENGINE_STORE_LOAD_USER_CHALLENGE_RANKING_SUCCESS',
    (userChallengeRanking: RankingRow) => ({ userChallengeRanking }),
  ),
  loadUserChallengeRankingError: action(
    'QEL_ENGINE_STORE_LOAD_USER_CHALLENGE_RANKING_ERROR',
    (userChallengeRankingError: boolean) => ({ userChallengeRankingError }),
  ),
  resetUserChallengeRanking: signal('QEL_ENGINE_STORE_RESET_USER_CHALLENGE_RANKING'),
}
