import { put } from 'redux-saga/effects'

import type { ChallengesApi } from '@/engine/api'

import type { ActionWith } from '../shared/actions'
import { localise } from '../shared/localise'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import { challengeActions, type ChallengeRequest, type ChallengeStatsRequest } from './actions'

interface Services {
  challengeApi: ChallengesApi
}

export function* loadChallenge(
  { challengeApi }: Services,
  { payload }: ActionWith<ChallengeRequest>,
): Steps {
  const { challengeId, clientId, language, defaultLanguage } = payload
  const challenge = yield* answerOf(challengeApi.getChallenge({ challengeId, clientId }))
  const data = localise(challenge, { language, defaultLanguage })
  yield put(challengeActions.loadChallengeSuccess({ data }))
}

export function* loadChallengeStats(
  { challengeApi }: Services,
  { payload }: ActionWith<ChallengeStatsRequest>,
): Steps {
  const { challengeId, clientId, groupId } = payload
  const data = yield* answerOf(challengeApi.getChallengeStatus({ challengeId, clientId, groupId }))
  yield put(challengeActions.loadChallengeStatsSuccess({ data }))
}

export const watchLoadChallenge = watchLatest(challengeActions.loadChallenge, loadChallenge, {
  onFailure: () => challengeActions.loadChallengeError(true),
})

export const watchLoadChallengeStats = watchLatest(
  challengeActions.loadChallengeStats,
  loadChallengeStats,
  { onFailure: () => challengeActions.loadChallengeStatsError(true), isOfChallenge: true },
)

export const challengeSagas = (services: Services) => [
  watchLoadChallenge(services),
  watchLoadChallengeStats(services),
]
