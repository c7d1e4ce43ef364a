import { put } from 'redux-saga/effects'

import type { UsersCoreApi } from '@/engine/api'

import type { ActionWith } from '../shared/actions'
import { answerOf, watchLatest, type Steps } from '../shared/watchers'
import {
  badgesActions as actions,
  type BadgesPage,
  type BadgesRequest,
  type TypedBadgesRequest,
} from './actions'

/** Without a type, the service returns the badges of all challenges but races. */
export function* loadUserStandardBadges(
  userCoreApi: UsersCoreApi,
  { payload }: ActionWith<BadgesRequest>,
): Steps {
  const page = yield* fetchPage(userCoreApi, payload)
  yield put(actions.loadUserStandardBadgesSuccess(page))
}

export function* loadUserRaceBadges(
  userCoreApi: UsersCoreApi,
  { payload }: ActionWith<TypedBadgesRequest>,
): Steps {
  const page = yield* fetchPage(userCoreApi, payload, payload.challengeType ?? 'race')
  yield put(actions.loadUserRaceBadgesSuccess(page))
}

export function* loadUserAllBadges(
  userCoreApi: UsersCoreApi,
  { payload }: ActionWith<TypedBadgesRequest>,
): Steps {
  const page = yield* fetchPage(userCoreApi, payload, payload.challengeType ?? 'all')
  yield put(actions.loadUserAllBadgesSuccess(page))
}

export const watchUserChallengeBadges = watchLatest(
  actions.loadUserStandardBadges,
  loadUserStandardBadges,
  { onFailure: () => actions.loadUserStandardBadgesError(true) },
)
export const watchUserChallengeRaces = watchLatest(actions.loadUserRaceBadges, loadUserRaceBadges, {
  onFailure: () => actions.loadUserRaceBadgesError(true),
})
export const watchUserChallengeAllBadges = watchLatest(
  actions.loadUserAllBadges,
  loadUserAllBadges,
  { onFailure: () => actions.loadUserAllBadgesError(true) },
)

export const badgesSagas = (userCoreApi: UsersCoreApi) => [
  watchUserChallengeBadges(userCoreApi),
  watchUserChallengeRaces(userCoreApi),
  watchUserChallengeAllBadges(userCoreApi),
]

function* fetchPage(
  userCoreApi: UsersCoreApi,
  { userId, clientId, skip, limit }: BadgesRequest,
  challengeType?: string,
): Steps<BadgesPage> {
  const { data, meta } = yield* answerOf(
    userCoreApi.getUserChallengeBadges({ userId, clientId, skip, limit, challengeType }),
  )
  return { data, meta }
}
