import type { Languages } from '@/engine/utils/display'
import type {
  ActivityTotals,
  Challenge,
  FeedItem,
  Group,
  PagedList,
  PageMeta,
  UserChallenge,
} from '@/engine/utils/records'

import { action, failure, request, signal } from '../../shared/actions'

/** One member in one challenge. */
export interface ParticipationRequest {
  challengeId: string
  clientId: string
  userId: string
}

export interface RegistrationRequest extends ParticipationRequest, Languages {
  /** Starts the member's participation again. */
  restart?: boolean
  code?: string
  /** The challenge team to register into. */
  groupId?: string
}

export interface RegisteredChallengesRequest {
  clientId: string
  userId: string
  limit?: number
  skip?: number
  status?: string
  search?: string
}

export interface ParticipationUpdate extends ParticipationRequest {
  /** The fields to change. */
  data: Partial<UserChallenge>
}

export interface TeamRequest {
  /** "challenge" for the team of a challenge. */
  resourceType: string
  resourceId: string
  /** The team's id. */
  id: string
  withMembers?: boolean
}

/** A list as the server sends it, possibly without `meta`. */
export interface ListAnswer<Item> {
  data?: Item[]
  meta?: PageMeta
}

export const userChallengesActions = {
  challengeRegister: request<RegistrationRequest>('QEL_REGISTER_CHALLENGE_REQUEST'),
  challengeRegisterSuccess: signal('QEL_REGISTER_CHALLENGE_SUCCESS'),
  challengeRegisterError: request<unknown>('QEL_REGISTER_CHALLENGE_ERROR'),

  loadUserRegisteredChallenges: action(
    'QEL_LOAD_USER_REGISTERED_CHALLENGES',
    ({
      clientId,
      userId,
      limit,
      skip,
      status,
      search,
    }: Partial<RegisteredChallengesRequest> = {}) =>
      ({ clientId, userId, limit, skip, status, search }) as RegisteredChallengesRequest,
  ),
  loadUserRegisteredChallengesSuccess: action(
    'QEL_LOAD_USER_REGISTERED_CHALLENGES_SUCCESS',
    (page: PagedList<Challenge>) => ({ ...page }),
  ),
  loadUserRegisteredChallengesError: failure<boolean>('QEL_LOAD_USER_REGISTERED_CHALLENGES_ERROR'),
  resetUserRegisteredChallenges: signal('QEL_RESET_USER_REGISTERED_CHALLENGES'),

  loadUserChallenge: request<ParticipationRequest>('QEL_LOAD_USER_CHALLENGE_REQUEST'),
  loadUserChallengeSuccess: request<UserChallenge | null>('QEL_LOAD_USER_CHALLENGE_SUCCESS'),
  loadUserChallengeError: request<unknown>('QEL_LOAD_USER_CHALLENGE_ERROR'),
  updateUserChallenge: request<ParticipationUpdate>('QEL_UPDATE_USER_CHALLENGE_REQUEST'),
  updateUserChallengeSuccess: signal('QEL_UPDATE_USER_CHALLENGE_SUCCESS'),
  updateUserChallengeError: signal('QEL_UPDATE_USER_CHALLENGE_ERROR'),

  loadUserChallengeActivities: request<ParticipationRequest>('QEL_LOAD_USER_CHALLENGE_ACTIVITIES'),
  loadUserChallengeActivitiesSuccess: request<{ data: ListAnswer<FeedItem<'activity'>> }>(
    'QEL_LOAD_USER_CHALLENGE_ACTIVITIES_SUCCESS',
  ),
  loadUserChallengeActivitiesError: signal('QEL_LOAD_USER_CHALLENGE_ACTIVITIES_ERROR'),
  loadUserChallengeActivitiesAround: request<ParticipationRequest>(
    'QEL_LOAD_USER_CHALLENGE_ACTIVITIES_AROUND',
  ),
  loadUserChallengeActivitiesAroundSuccess: request<{ data: ListAnswer<unknown> }>(
    'QEL_LOAD_USER_CHALLENGE_ACTIVITIES_AROUND_SUCCESS',
  ),
  loadUserChallengeActivitiesAroundError: signal('QEL_LOAD_USER_CHALLENGE_ACTIVITIES_AROUND_ERROR'),
  resetUserChallengeActivities: signal('QEL_RESET_USER_CHALLENGE_ACTIVITIES'),

  loadUserChallengeAttempts: request<ParticipationRequest>('QEL_LOAD_USER_CHALLENGE_ATTEMPTS'),
  loadUserChallengeAttemptsSuccess: request<{ data: ListAnswer<unknown> }>(
    'QEL_LOAD_USER_CHALLENGE_ATTEMPTS_SUCCESS',
  ),
  loadUserChallengeAttemptsError: signal('QEL_LOAD_USER_CHALLENGE_ATTEMPTS_ERROR'),
  resetUserChallengeAttempts: signal('QEL_RESET_USER_CHALLENGE_ATTEMPTS'),

  loadUserGroupChallengeStats: request<ParticipationRequest>(
    'QEL_LOAD_USER_GROUP_CHALLENGE_STATS_REQUEST',
  ),
  loadUserGroupChallengeStatsSuccess: action(
    'QEL_LOAD_USER_GROUP_CHALLENGE_STATS_SUCCESS',
    (answer: { data: ActivityTotals }) => ({ ...answer }),
  ),
  loadUserGroupChallengeStatsError: failure('QEL_LOAD_USER_GROUP_CHALLENGE_STATS_ERROR'),
  /** Clears the whole slice, not only the statistics. */
  resetUserGroupChallengeStats: signal('QEL_RESET_USER_GROUP_CHALLENGE_STATS'),

  loadUserGroupChallengeRequest: request<TeamRequest>('QEL_LOAD_USER_GROUP_CHALLENGE_REQUEST'),
  loadUserGroupChallengeSuccess: request<Group>('QEL_LOAD_USER_GROUP_CHALLENGE_SUCCESS'),
  userGroupChallengeRequestError: signal('QEL_USER_GROUP_CHALLENGE_REQUEST_ERROR'),
  setUserGroupChallengeAttempt: request<Group>('QEL_SET_USER_GROUP_CHALLENGE_ATTEMPT'),
  setUserGroupChallengeSuccess: request<Group>('QEL_SET_USER_GROUP_CHALLENGE'),
  resetUserGroupChallenge: signal('QEL_RESET_USER_GROUP_CHALLENGE'),

  resetUserChallenges: signal('QEL_RESET_USER_CHALLENGES'),
}
