import { put } from 'redux-saga/effects'

import { orNotRanked, type RankingsApi, type RequestHandle } from '@/engine/api'
import type { RankingRow, SingleRanking } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import { append } from '../shared/lists'
import { answerOf, held, watchLatest, type Steps } from '../shared/watchers'
import {
  isForClientTotal,
  rankingsActions as actions,
  type ChallengeRankingRequest,
  type RankingPage,
  type RankingRequest,
  type UserRankingRequest,
} from './actions'
import { rankingsSelectors } from './selectors'

export function* loadUserChallengeRanking(
  rankingsApi: RankingsApi,
  { payload }: ActionWith<UserRankingRequest>,
): Steps {
  const query = pick(payload, ['userId', ...LEADERBOARD_FIELDS])
  const sent = yield rankingsApi.getLeaderBoardByUserId(withDefaults(query))
  const row = yield orNotRanked(sent as RequestHandle<SingleRanking>)
  const { data } = row as { data: RankingRow | null }
  yield put(actions.loadUserChallengeRankingSuccess(data ?? {}))
}

export function* loadRanking(
  rankingsApi: RankingsApi,
  { payload }: ActionWith<RankingRequest>,
): Steps {
  const page = yield* fetchPage(rankingsApi, payload, rankingsSelectors.rankingDataSelector)
  yield put(actions.loadRankingSuccess(page))
}

function* loadClientTotal(
  rankingsApi: RankingsApi,
  { payload }: ActionWith<RankingRequest>,
): Steps {
  const { data } = yield* fetchPage(rankingsApi, payload, () => null)
  const score = data?.[0]?.points?.score
  yield put(actions.loadClientTotalSuccess(typeof score === 'number' ? score : null))
}

export function* loadChallengeRanking(
  rankingsApi: RankingsApi,
  { payload }: ActionWith<ChallengeRankingRequest>,
): Steps {
  const page = yield* fetchPage(
    rankingsApi,
    pick(payload, [...LEADERBOARD_FIELDS, 'rankingType', 'skip', 'limit', 'search', 'forceReload']),
    rankingsSelectors.challengeRankingDataSelector,
  )
  yield put(actions.loadChallengeRankingSuccess(page))
}

export const watchUserChallengeRanking = watchLatest(
  actions.loadUserChallengeRanking,
  loadUserChallengeRanking,
  { onFailure: () => actions.loadUserChallengeRankingError(true), isOfChallenge: true },
)
export const watchRanking = watchLatest(actions.loadRanking, loadRanking, {
  onFailure: () => actions.loadRankingError(true),
  isOfChallenge: true,
  only: request => !isForClientTotal(request),
})
const watchClientTotal = watchLatest(actions.loadRanking, loadClientTotal, {
  onFailure: () => actions.loadClientTotalError(),
  only: isForClientTotal,
})
export const watchChallengeRanking = watchLatest(
  actions.loadChallengeRanking,
  loadChallengeRanking,
  { onFailure: () => actions.loadChallengeRankingError(true) },
)

export const rankingsSagas = (rankingsApi: RankingsApi) => [
  watchUserChallengeRanking(rankingsApi),
  watchRanking(rankingsApi),
  watchClientTotal(rankingsApi),
  watchChallengeRanking(rankingsApi),
]

const LEADERBOARD_FIELDS = [
  'clientId',
  'challengeId',
  'sort',
  'gender',
  'country',
  'categoryParams',
  'topParentChallenge',
  'groupChallenge',
] as const

/** A screen may dispatch more than the type names, and the service would filter by it. */
const pick = <Query extends object, Field extends keyof Query & string>(
  query: Query,
  fields: readonly Field[],
) =>
  Object.fromEntries(
    Object.entries(query).filter(([name]) => fields.some(field => field === name)),
  ) as Pick<Query, Field>

/** Loads a page of a leaderboard and appends it to the rows in the store. */
function* fetchPage(
  rankingsApi: RankingsApi,
  { forceReload = false, ...query }: RankingRequest,
  heldRows: typeof rankingsSelectors.rankingDataSelector,
): Steps<RankingPage> {
  const { data: page } = yield* answerOf(rankingsApi.getLeaderBoard(withDefaults(query)))
  const rows = forceReload ? null : yield* held(heldRows)
  return { ...page, data: append(rows, page.data) }
}

const withDefaults = <Query extends Pick<RankingRequest, 'sort' | 'categoryParams'>>({
  sort = 'duration',
  categoryParams,
  ...query
}: Query) => ({ ...query, sort, categoryParams: categoryParams ?? undefined })
