import { put } from 'redux-saga/effects'

import type { ChallengesApi, UsersCoreApi } from '@/engine/api'

import type { ActionWith } from '../shared/actions'
import { localiseIfShown } from '../shared/localise'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import {
  beginnerChallengeActions as actions,
  type BeginnerChallengeRequest,
  type BeginnerCheck,
} from './actions'

interface Services {
  challengeApi: ChallengesApi
  userCoreApi: UsersCoreApi
}

const DAY = 24 * 60 * 60 * 1000
/** Whole days for which the challenge is still offered after the member followed the tooltip. */
const DAYS_OFFERED = 7

export function* loadBeginnerChallenge(
  { challengeApi }: Services,
  { payload }: ActionWith<BeginnerChallengeRequest>,
): Steps {
  const { challengeId, clientId, language, defaultLanguage } = payload
  const challenge = yield* answerOf(challengeApi.getChallenge({ challengeId, clientId }))
  yield put(
    actions.loadBeginnerChallengeSuccess(localiseIfShown(challenge, { language, defaultLanguage })),
  )
}

/** Decides whether the member is shown the tooltip, and whether the challenge is listed first. */
export function* checkBeginnerChallenge(
  { userCoreApi }: Services,
  { payload }: ActionWith<BeginnerCheck>,
): Steps {
  const { client, user, userApps } = payload
  const { isEnabled, challengeId } = client.features?.beginnerChallenge ?? {}
  const onboardedAt = user.client?.information?.metadata?.onboardedAtChallenge
  const canTakePart = Boolean(isEnabled && challengeId && userApps?.length)
  const isOffered = canTakePart && (!onboardedAt || daysSince(onboardedAt) <= DAYS_OFFERED)

  let isRegistered = false
  if (isOffered) {
    const registered = yield* answerOf(
      userCoreApi.getUserRegisteredChallenges({ clientId: client._id, userId: user._id }),
    )
    isRegistered = Boolean(registered?.data?.length)
  }
  yield put(actions.setShouldDisplayBeginnerTooltip(isOffered && !onboardedAt && !isRegistered))
  yield put(actions.setShouldFetchBeginnerChallenge(isOffered && !isRegistered))
}

const daysSince = (date: string | number) =>
  Math.trunc((Date.now() - new Date(date).getTime()) / DAY)

export const watchLoadBeginnerChallenge = watchLatest(
  actions.loadBeginnerChallenge,
  loadBeginnerChallenge,
  { onFailure: () => actions.loadBeginnerChallengeError(true) },
)
/** A failed check leaves both flags as they were. */
export const watchCheckBeginnerChallenge = watchLatest(
  actions.checkBeginnerChallenge,
  checkBeginnerChallenge,
)

export const beginnerChallengeSagas = (services: Services) => [
  watchLoadBeginnerChallenge(services),
  watchCheckBeginnerChallenge(services),
]
