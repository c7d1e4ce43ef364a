import type {
  ActivityTotals,
  Challenge,
  ChallengeBadge,
  ChallengeRegistrationRequest,
  FeedItem,
  PagedList,
  User,
  UserChallenge,
  UserClient,
} from '@/engine/utils/records'

import { BaseApi, lasting, multipart } from './request'

type UserChange = Partial<Omit<User, 'client'>> & { client?: Partial<UserClient> }

/** What the core service stores about members, mostly their challenges. */
export class UsersCoreApi extends BaseApi {
  getUserChallenges = this.endpoint()(
    'GET /v3/users/{userId}/clients/{clientId}/all-challenges{?params*}',
  )
  getUsers = this.endpoint<PagedList<User>>()('GET /v3/users{?client-id=clientId,limit,skip}', {
    list: 'data',
  })
  uploadProfilePicture = this.endpoint<unknown, { formData: FormData }>()(
    'POST /v3/users/{userId}/upload{?client-id=clientId}',
    { ...multipart, body: 'formData' },
  )
  updateUser = this.endpoint<unknown, { data: UserChange }>()(
    'PUT /v3/users/{id}{?client-id=clientId}',
    { ...lasting, body: 'data' },
  )
  getUserChallengeStats = this.endpoint<ActivityTotals>()(
    'GET /v3/users/{userId}/challenges/{challengeId}/stats{?client-id=clientId}',
  )
  getUserChallengeAttempts = this.endpoint<PagedList<unknown>>()(
    'GET /v3/users/{userId}/challenges/{challengeId}/attempts{?client-id=clientId}',
    { list: 'data' },
  )
  deleteUserRegisteredFromLeaderboard = this.endpoint()(
    'DELETE /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}/leaderboard',
  )
  getUserRegisteredChallenges = this.endpoint<{ data: Challenge[] }>()(
    'GET /v3/users/{userId}/clients/{clientId}/registered-challenges{?params*}',
    { list: 'data' },
  )
  getUserRegisteredChallengesNew = this.endpoint<PagedList<Challenge>>()(
    'GET /v3/users/{userId}/challenges/registered{?clientId,limit,skip,status,search}',
    { list: 'data' },
  )
  registerChallenge = this.endpoint<unknown, { payload: ChallengeRegistrationRequest }>()(
    'POST /v3/users/{userId}/clients/{clientId}/challenges{?client-id=clientId}',
    { body: 'payload' },
  )
  unregisterChallenge = this.endpoint()(
    'DELETE /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}',
  )
  restartChallenge = this.endpoint()(
    'POST /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}/restart{?client-id=clientId}',
  )
  getUserChallengeActivities = this.endpoint<PagedList<FeedItem<'activity'>>>()(
    'GET /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}/activities',
    { list: 'data' },
  )
  getUserChallengeActivitiesAround = this.endpoint<PagedList<FeedItem<'activity'>>>()(
    'GET /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}/activities/around',
    { list: 'data' },
  )
  getUserChallengeBadges = this.endpoint<PagedList<ChallengeBadge>>()(
    'GET /v3/users/{userId}/challenges/badges{?clientId,limit,skip,challengeType}',
    { list: 'data' },
  )
  deleteUserRedeemFromReward = this.endpoint()('DELETE /v3/users/{userId}/rewards/{rewardId}')
  /** Responds with null if the member does not take part. */
  getUserChallenge = this.endpoint<UserChallenge | null>()(
    'GET /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}/userChallenge',
  )
  updateUserChallenge = this.endpoint<unknown, { data: Partial<UserChallenge> }>()(
    'PUT /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}',
    { body: 'data' },
  )
  addMember = this.endpoint<unknown, { clientId: string }>()('POST /v3/groups/{groupId}/members', {
    ...lasting,
    body: ['client=clientId'],
  })
}
