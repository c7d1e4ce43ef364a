import { put } from 'redux-saga/effects'

import type { ChallengesApi } from '@/engine/api'

import type { ActionWith } from '../shared/actions'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import { productsActions as actions } from './actions'

export function* loadProducts(
  challengeApi: ChallengesApi,
  { payload }: ActionWith<{ challengeId: string }>,
): Steps {
  const { challengeId } = payload
  const products = yield* answerOf(challengeApi.getChallengeProducts({ challengeId }))
  yield put(actions.loadProductsSuccess(products))
}

export const watchProductsSaga = watchLatest(actions.loadProducts, loadProducts, {
  onFailure: actions.loadProductsError,
  isOfChallenge: true,
})

export const productsSagas = (challengeApi: ChallengesApi) => [watchProductsSaga(challengeApi)]
