import { put } from 'redux-saga/effects'

import type { ChallengesApi, UsersCoreApi } from '@/engine/api'
import type { Languages } from '@/engine/utils'
import type { Challenge, PagedList } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import { localiseIfShown } from '../shared/localise'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import {
  challengesActions,
  lists,
  type ClientListRequest,
  type PromotedListRequest,
  type RegisteredListRequest,
} from './actions'
import { PER_PAGE_CHALLENGES_LIST } from './constants'
import type { ChallengeListName } from './reducer'

interface Services {
  challengeApi: ChallengesApi
  userCoreApi: UsersCoreApi
}

export const loadActiveChallenges = clientListWorker('activeChallenges', 'active')
export const loadCurrentChallenges = clientListWorker('currentChallenges', 'current')
export const loadNextChallenges = clientListWorker('nextChallenges', 'next')
export const loadFinishedChallenges = clientListWorker('finishedChallenges', 'finish')
export const loadRegisteredCurrentChallenges = registeredListWorker(
  'registeredCurrentChallenges',
  'active',
)
export const loadRegisteredFinishedChallenges = registeredListWorker(
  'registeredFinishedChallenges',
  'finish',
)

/** The promoted challenges are one page, whatever is asked for. */
export function* loadPromoteChallenges(
  { challengeApi }: Services,
  { payload }: ActionWith<PromotedListRequest>,
): Steps {
  const { clientId, ...languages } = payload
  const page = yield* fetchClientPage(challengeApi, 'promote', { clientId })
  yield* store('promoteChallenges', page, languages)
}

export const watchLoadActiveChallenges = watchLatest(
  challengesActions.loadActiveChallenges,
  loadActiveChallenges,
  { onFailure: () => challengesActions.loadActiveChallengesError(true) },
)
export const watchLoadCurrentChallenges = watchLatest(
  challengesActions.loadCurrentChallenges,
  loadCurrentChallenges,
  { onFailure: () => challengesActions.loadCurrentChallengesError(true) },
)
export const watchLoadNextChallenges = watchLatest(
  challengesActions.loadNextChallenges,
  loadNextChallenges,
  { onFailure: () => challengesActions.loadNextChallengesError(true) },
)
export const watchLoadFinishedChallenges = watchLatest(
  challengesActions.loadFinishedChallenges,
  loadFinishedChallenges,
  { onFailure: () => challengesActions.loadFinishedChallengesError(true) },
)
export const watchLoadRegisteredCurrentChallenges = watchLatest(
  challengesActions.loadRegisteredCurrentChallenges,
  loadRegisteredCurrentChallenges,
  { onFailure: () => challengesActions.loadRegisteredCurrentChallengesError(true) },
)
export const watchLoadRegisteredFinishedChallenges = watchLatest(
  challengesActions.loadRegisteredFinishedChallenges,
  loadRegisteredFinishedChallenges,
  { onFailure: () => challengesActions.loadRegisteredFinishedChallengesError(true) },
)
export const watchLoadPromoteChallenges = watchLatest(
  challengesActions.loadPromoteChallenges,
  loadPromoteChallenges,
  { onFailure: () => challengesActions.loadPromoteChallengesError(true) },
)

export const challengesSagas = (services: Services) =>
  [
    watchLoadActiveChallenges,
    watchLoadCurrentChallenges,
    watchLoadNextChallenges,
    watchLoadFinishedChallenges,
    watchLoadRegisteredCurrentChallenges,
    watchLoadRegisteredFinishedChallenges,
    watchLoadPromoteChallenges,
  ].map(watch => watch(services))

function clientListWorker(list: ChallengeListName, status: string) {
  return function* ({ challengeApi }: Services, { payload }: ActionWith<ClientListRequest>): Steps {
    const { language, defaultLanguage, ...query } = payload
    const page = yield* fetchClientPage(challengeApi, status, query)
    yield* store(list, page, { language, defaultLanguage })
  }
}

function registeredListWorker(list: ChallengeListName, status: string) {
  return function* (
    { userCoreApi }: Services,
    { payload }: ActionWith<RegisteredListRequest>,
  ): Steps {
    const { clientId, userId, skip = 0, limit = PER_PAGE_CHALLENGES_LIST, ...languages } = payload
    const page = yield* answerOf(
      userCoreApi.getUserRegisteredChallengesNew({ clientId, status, userId, skip, limit }),
    )
    yield* store(list, page, languages)
  }
}

/** The service filters after it has cut its pages: an empty one may have more behind it. */
function* fetchClientPage(
  challengeApi: ChallengesApi,
  status: string,
  {
    clientId,
    skip = 0,
    limit = PER_PAGE_CHALLENGES_LIST,
    search,
  }: Omit<ClientListRequest, keyof Languages>,
): Steps<PagedList<Challenge>> {
  const fetchFrom = (start: number) =>
    answerOf(challengeApi.getChallengesList({ clientId, status, skip: start, limit, search }))
  const page = yield* fetchFrom(skip)
  const isEmptyWithMore = page.meta?.count === 0 && page.meta.hasNext === true
  return isEmptyWithMore ? yield* fetchFrom(skip + limit) : page
}

function* store(list: ChallengeListName, page: PagedList<Challenge>, languages: Languages): Steps {
  const data = page.data.map(challenge => localiseIfShown(challenge, languages))
  yield put(lists[list].success({ data, meta: page.meta }))
}
