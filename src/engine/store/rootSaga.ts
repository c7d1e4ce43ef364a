import { all } from 'redux-saga/effects'

import {
  activitiesApi,
  challengeApi,
  groupsApi,
  instantWinApi,
  paymentsApi,
  rankingsApi,
  userCoreApi,
  usersApi,
} from '@/engine/api'

import {
  activitiesSagas,
  badgesSagas,
  beginnerChallengeSagas,
  challengeSagas,
  challengesSagas,
  checkoutSagas,
  clientSagas,
  instantWinSagas,
  productsSagas,
  rankingsSagas,
  resetsSagas,
  userChallengesSagas,
  userInfoSagas,
} from '.'

/** Starts all sagas, each with its API services. They run as long as the store. */
export function* rootSaga() {
  yield all([
    ...activitiesSagas(activitiesApi),
    ...badgesSagas(userCoreApi),
    ...beginnerChallengeSagas({ challengeApi, userCoreApi }),
    ...checkoutSagas(paymentsApi),
    ...rankingsSagas(rankingsApi),
    ...productsSagas(challengeApi),
    ...userChallengesSagas({ userApi: userCoreApi, groupsApi }),
    ...userInfoSagas(usersApi),
    ...clientSagas(usersApi),
    ...instantWinSagas({ instantWinApi }),
    ...resetsSagas(),
    ...challengeSagas({ challengeApi }),
    ...challengesSagas({ challengeApi, userCoreApi }),
  ])
}
