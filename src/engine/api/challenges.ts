import type {
  Challenge,
  ChallengeStats,
  PagedList,
  Product,
  UserChallenge,
} from '@/engine/utils/records'

import { BaseApi } from './request'

type Sent = { payload: object }

export class ChallengesApi extends BaseApi {
  getChallenges = this.endpoint<PagedList<Challenge>>()(
    'GET /v3/challenges?client={clientId}{?client=clientId,groupId,withHidden,limit}',
    { list: 'data' },
  )
  getChallengesList = this.endpoint<PagedList<Challenge>>()(
    'GET /v3/challenges/list{?clientId,limit,skip,status,containRegistered,search}',
    { list: 'data' },
  )
  getChallengesAdmin = this.endpoint<PagedList<Challenge>>()(
    'GET /v3/challenges?client={clientId}{?skip,groupId,limit,isAdmin,search,timeframe,type,sort}',
    { list: 'data', defaults: { isAdmin: true } },
  )
  /** `challengeId` can also be a slug. */
  getChallenge = this.endpoint<Challenge>()('GET /v3/challenges/{challengeId}?client={clientId}')
  createChallenge = this.endpoint<Challenge, Sent>()('POST /v3/challenges/{?client-id=clientId}', {
    body: 'payload',
  })
  /** With a `groupId`, the numbers of that group. */
  getChallengeStatus = this.endpoint<ChallengeStats>()(
    'GET /v3/challenges/{challengeId}/[group/{groupId}/]status?clientId={clientId}',
  )
  getChallengeProducts = this.endpoint<Product[]>()('GET /v3/challenges/{challengeId}/products', {
    list: 'body',
  })
  editChallenge = this.endpoint<Challenge, Sent>()(
    'PUT /v3/challenges/{challengeId}{?client-id=clientId}',
    { body: 'payload' },
  )
  updateChallengeCodes = this.endpoint<unknown, Sent>()('PUT /v3/challenges/{challengeId}/codes', {
    body: 'payload',
  })
  deleteChallenge = this.endpoint()('DELETE /v3/challenges/{challengeId}[?client={clientId}]')
  updateUserChallenge = this.endpoint<unknown, { data: Partial<UserChallenge> }>()(
    'PUT /v3/users/{userId}/clients/{clientId}/challenges/{challengeId}',
    { body: 'data' },
  )
  recalculateOneUserChallenge = this.endpoint()(
    'GET /v3/challenges/{challengeId}/calculate/user/{userChallengeId}{?client-id=clientId}',
  )
  recalculateOneGroupChallenge = this.endpoint()(
    'GET /v3/challenges/{challengeId}/calculate/group/{groupChallengeId}{?client-id=clientId}',
  )
}
