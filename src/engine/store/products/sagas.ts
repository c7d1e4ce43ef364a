import { put } from 'redux-saga/effects'

import type { ChallengesApi } from '@/engine/api'
import { withoutNullsInside } from '@/engine/utils/values'

import type { ActionWith } from '../shared/actions'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import { productsActions as actions } from './actions'

export function* loadProducts(
  challengeApi: ChallengesApi,
  { payload }: ActionWith<{ challengeId: string }>,
): Steps {
  const { challengeId } = payload
  const products = yield* answerOf(challengeApi.getChallengeProducts({ challengeId }))
  yield put(
    actions.loadProductsSuccess(
      products.map(({ display, ...offer }) => ({ ...offer, display: withoutNullsInside(display) })),
    ),
  )
}

export const watchProductsSaga = watchLatest(actions.loadProducts, loadProducts, {
  onFailure: actions.loadProductsError,
  isOfChallenge: true,
})

export const productsSagas = (challengeApi: ChallengesApi) => [watchProductsSaga(challengeApi)]
