import { put } from 'redux-saga/effects'

import type { GroupsApi, UsersCoreApi } from '@/engine/api'
import type { Group } from '@/engine/utils/records'

import { challengeActions } from '../../challenge/actions'
import type { ActionWith } from '../../shared/actions'
import { append } from '../../shared/lists'
import { answerOf, held, watchLatest, type Steps } from '../../shared/watchers'
import {
  userChallengesActions as actions,
  type ParticipationRequest,
  type ParticipationUpdate,
  type RegisteredChallengesRequest,
  type RegistrationRequest,
  type TeamRequest,
} from './actions'
import { userRegisteredChallengesDataSelector } from './selectors'

interface Services {
  userApi: UsersCoreApi
  groupsApi: GroupsApi
}

const ofParticipation = ({ challengeId, clientId, userId }: ParticipationRequest) => ({
  challengeId,
  clientId,
  userId,
})

export function* getUserChallengeActivities(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationRequest>,
): Steps {
  const data = yield* answerOf(userApi.getUserChallengeActivities(ofParticipation(payload)))
  yield put(actions.loadUserChallengeActivitiesSuccess({ data }))
}

export function* getUserChallengeActivitiesAround(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationRequest>,
): Steps {
  const data = yield* answerOf(userApi.getUserChallengeActivitiesAround(ofParticipation(payload)))
  yield put(actions.loadUserChallengeActivitiesAroundSuccess({ data }))
}

export function* getUserChallengeAttempts(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationRequest>,
): Steps {
  const data = yield* answerOf(userApi.getUserChallengeAttempts(ofParticipation(payload)))
  yield put(actions.loadUserChallengeAttemptsSuccess({ data }))
}

export function* loadUserChallenge(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationRequest>,
): Steps {
  const participation = yield* answerOf(userApi.getUserChallenge(ofParticipation(payload)))
  yield put(actions.loadUserChallengeSuccess(participation))
}

export function* loadUserGroupChallengeStats(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationRequest>,
): Steps {
  const data = yield* answerOf(userApi.getUserChallengeStats(ofParticipation(payload)))
  yield put(actions.loadUserGroupChallengeStatsSuccess({ data }))
}

/** Registers the member or starts the participation again, then reads what that changed. */
export function* challengeRegister(
  { userApi }: Services,
  { payload }: ActionWith<RegistrationRequest>,
): Steps {
  const { userId, clientId, challengeId, code, restart, groupId, language, defaultLanguage } =
    payload
  const registration = {
    challenge: challengeId,
    restart: Boolean(restart),
    ...(groupId && { group: groupId }),
    ...(code && { code }),
  }
  yield* answerOf(
    restart
      ? userApi.restartChallenge({ userId, clientId, challengeId })
      : userApi.registerChallenge({ userId, clientId, payload: registration }),
  )
  yield put(actions.challengeRegisterSuccess())
  yield put(challengeActions.loadChallenge({ challengeId, clientId, language, defaultLanguage }))
  yield put(actions.loadUserChallenge({ challengeId, clientId, userId }))
}

export function* updateUserChallenge(
  { userApi }: Services,
  { payload }: ActionWith<ParticipationUpdate>,
): Steps {
  const participation = ofParticipation(payload)
  yield* answerOf(userApi.updateUserChallenge({ ...participation, data: payload.data }))
  yield put(actions.updateUserChallengeSuccess())
  yield put(actions.loadUserChallenge(participation))
}

export function* loadUserRegisteredChallenges(
  { userApi }: Services,
  { payload }: ActionWith<RegisteredChallengesRequest>,
): Steps {
  const { clientId, userId, limit, skip, status, search } = payload
  const page = yield* answerOf(
    userApi.getUserRegisteredChallengesNew({ clientId, userId, limit, skip, status, search }),
  )
  const earlier = yield* held(userRegisteredChallengesDataSelector)
  yield put(
    actions.loadUserRegisteredChallengesSuccess({ ...page, data: append(earlier, page.data) }),
  )
}

export function* getUserGroupChallenge(
  { groupsApi }: Services,
  { payload }: ActionWith<TeamRequest>,
): Steps {
  const { resourceType, resourceId, id, withMembers } = payload
  const team = yield* answerOf(
    groupsApi.getOneResourceGroup({ resourceType, resourceId, id, withMembers }),
  )
  yield put(actions.loadUserGroupChallengeSuccess(team))
}

/** Stores a team that a screen has already loaded. */
export function* setUserGroupChallenge(_services: unknown, { payload }: ActionWith<Group>): Steps {
  yield put(actions.setUserGroupChallengeSuccess(payload))
}

export const watchGetUserChallengeActivities = watchLatest(
  actions.loadUserChallengeActivities,
  getUserChallengeActivities,
  { onFailure: actions.loadUserChallengeActivitiesError, isOfChallenge: true },
)
export const watchGetUserChallengeActivitiesAround = watchLatest(
  actions.loadUserChallengeActivitiesAround,
  getUserChallengeActivitiesAround,
  { onFailure: actions.loadUserChallengeActivitiesAroundError, isOfChallenge: true },
)
export const watchGetUserChallengeAttempts = watchLatest(
  actions.loadUserChallengeAttempts,
  getUserChallengeAttempts,
  { onFailure: actions.loadUserChallengeAttemptsError, isOfChallenge: true },
)
export const watchLoadUserChallenge = watchLatest(actions.loadUserChallenge, loadUserChallenge, {
  onFailure: actions.loadUserChallengeError,
  isOfChallenge: true,
})
export const watchLoadUserGroupChallengeStats = watchLatest(
  actions.loadUserGroupChallengeStats,
  loadUserGroupChallengeStats,
  { onFailure: () => actions.loadUserGroupChallengeStatsError(true), isOfChallenge: true },
)
export const watchRegisterChallenge = watchLatest(actions.challengeRegister, challengeRegister, {
  onFailure: actions.challengeRegisterError,
  isOfChallenge: true,
})
export const watchUpdateUserChallenge = watchLatest(
  actions.updateUserChallenge,
  updateUserChallenge,
  { onFailure: actions.updateUserChallengeError, isOfChallenge: true },
)
export const watchUserRegisteredChallenges = watchLatest(
  actions.loadUserRegisteredChallenges,
  loadUserRegisteredChallenges,
  { onFailure: () => actions.loadUserRegisteredChallengesError(true), isOfChallenge: true },
)
export const watchLoadUserGroupChallenge = watchLatest(
  actions.loadUserGroupChallengeRequest,
  getUserGroupChallenge,
  { onFailure: actions.userGroupChallengeRequestError, isOfChallenge: true },
)
export const watchSetUserGroupChallenge = watchLatest(
  actions.setUserGroupChallengeAttempt,
  setUserGroupChallenge,
  { isOfChallenge: true },
)

export const userChallengesSagas = (services: Services) =>
  [
    watchGetUserChallengeActivities,
    watchGetUserChallengeActivitiesAround,
    watchGetUserChallengeAttempts,
    watchLoadUserChallenge,
    watchLoadUserGroupChallengeStats,
    watchRegisterChallenge,
    watchUpdateUserChallenge,
    watchUserRegisteredChallenges,
    watchLoadUserGroupChallenge,
    watchSetUserGroupChallenge,
  ].map(watch => watch(services))
