import { put } from 'redux-saga/effects'

import type { InstantWinApi } from '@/engine/api'
import { readList } from '@/engine/utils/readList'

import type { ActionWith } from '../shared/actions'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import {
  instantWinActions as actions,
  type AllPrizesRequest,
  type PrizesRequest,
  type UserPrizesRequest,
} from './actions'

interface Services {
  instantWinApi: InstantWinApi
}

export function* loadInstantWinPrizes(
  { instantWinApi }: Services,
  { payload }: ActionWith<PrizesRequest>,
): Steps {
  const { challengeId } = payload
  const { data } = yield* answerOf(instantWinApi.getPrizesCount({ challengeId }))
  yield put(actions.loadInstantWinPrizesSuccess({ data }))
}

/** The prizes of the member's first draw. No draw at all means that nothing is won. */
export function* loadInstantWinUserPrizes(
  { instantWinApi }: Services,
  { payload }: ActionWith<UserPrizesRequest>,
): Steps {
  const { challengeId, userId } = payload
  const { data: draws } = yield* answerOf(instantWinApi.getUserPrizes({ challengeId, userId }))
  const data = draws.length ? readList(draws[0]?.prizes) : []
  if (!data) throw new Error('The draw has no list of prizes')
  yield put(actions.loadInstantWinUserPrizesSuccess({ data }))
}

export function* loadInstantWinAllPrizes(
  { instantWinApi }: Services,
  { payload }: ActionWith<AllPrizesRequest>,
): Steps {
  const { challengeId, clientId, limit, skip } = payload
  const page = yield* answerOf(instantWinApi.getAllPrizes({ challengeId, clientId, limit, skip }))
  if (!page.data) throw new Error('The page has no list of prizes')
  yield put(actions.loadInstantWinAllPrizesSuccess({ ...page, isFirstPage: !skip }))
}

export const watchLoadInstantWinPrizes = watchLatest(
  actions.loadInstantWinPrizes,
  loadInstantWinPrizes,
  { onFailure: () => actions.loadInstantWinPrizesError(true), isOfChallenge: true },
)
export const watchLoadInstantWinUserPrizes = watchLatest(
  actions.loadInstantWinUserPrizes,
  loadInstantWinUserPrizes,
  { onFailure: () => actions.loadInstantWinUserPrizesError(true), isOfChallenge: true },
)
export const watchLoadInstantWinAllPrizes = watchLatest(
  actions.loadInstantWinAllPrizes,
  loadInstantWinAllPrizes,
  { onFailure: () => actions.loadInstantWinAllPrizesError(true), isOfChallenge: true },
)

export const instantWinSagas = (services: Services) => [
  watchLoadInstantWinPrizes(services),
  watchLoadInstantWinUserPrizes(services),
  watchLoadInstantWinAllPrizes(services),
]
