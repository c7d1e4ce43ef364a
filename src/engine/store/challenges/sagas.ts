import type { Action } from 'redux'
import { put } from 'redux-saga/effects'

import type { ChallengesApi, UsersCoreApi } from '@/engine/api'
import type { Languages } from '@/engine/utils/display'
import type { Challenge, PagedList } from '@/engine/utils/records'

import type { ActionWith, CreatorOf } from '../shared/actions'
import { localiseIfShown } from '../shared/localise'
import { answerOf, watchLatest, type Steps, type Worker } from '../shared/watchers'
import {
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

/** Loads the promoted challenges, which are always a single page. */
export function* loadPromoteChallenges(
  { challengeApi }: Services,
  { payload }: ActionWith<PromotedListRequest>,
): Steps {
  const { clientId, ...languages } = payload
  const page = yield* fetchClientPage(challengeApi, 'promote', { clientId })
  yield* store('promoteChallenges', page, languages)
}

export const watchLoadActiveChallenges = watchList(lists.activeChallenges, loadActiveChallenges)
export const watchLoadCurrentChallenges = watchList(lists.currentChallenges, loadCurrentChallenges)
export const watchLoadNextChallenges = watchList(lists.nextChallenges, loadNextChallenges)
export const watchLoadFinishedChallenges = watchList(
  lists.finishedChallenges,
  loadFinishedChallenges,
)
export const watchLoadRegisteredCurrentChallenges = watchList(
  lists.registeredCurrentChallenges,
  loadRegisteredCurrentChallenges,
)
export const watchLoadRegisteredFinishedChallenges = watchList(
  lists.registeredFinishedChallenges,
  loadRegisteredFinishedChallenges,
)
export const watchLoadPromoteChallenges = watchList(lists.promoteChallenges, loadPromoteChallenges)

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

function watchList<Request>(
  {
    load,
    failure,
    resets,
  }: {
    load: CreatorOf<Request>
    failure: (error: unknown) => Action
    resets: CreatorOf<unknown>[]
  },
  worker: Worker<Services, Request>,
) {
  return watchLatest(load, worker, { onFailure: () => failure(true), endedBy: resets })
}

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

/** The service filters after paging, so an empty page may be followed by a filled one. */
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
