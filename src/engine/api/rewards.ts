import type { PagedList, RedeemedReward, Reward, User, UserReward } from '@/engine/utils/records'

import { BaseApi, multipart, type ServiceOptions } from './request'
import { fillPath } from './route'
import type { Search, SearchQuery } from './search'

interface RewardRequest {
  rewardId: string
  clientId?: string
  noCache?: boolean
}

type Sent = { data: FormData }

export class RewardsApi extends BaseApi {
  constructor(
    baseUrl: string,
    options?: ServiceOptions,
    readonly searchService?: Search,
  ) {
    super(baseUrl, options)
  }

  /** Returns the reward itself: the service responds with it or with a list that contains it. */
  getReward = async ({ rewardId, clientId, noCache }: RewardRequest) => {
    const path = fillPath('/rewards/{rewardId}[?clientId={clientId}]', { rewardId, clientId })
    const { request } = await this.api.get<Reward | Reward[]>(
      clientId && noCache ? `${path}&no-cache` : path,
    )
    return [await request].flat()[0]
  }
  getRewardRedeemedUsers = this.endpoint<PagedList<User>>()(
    'GET /v3/rewards/{rewardId}/redeemed-users{?search,limit,skip}',
    { list: 'data' },
  )
  getRewardsByQuery = async (query: SearchQuery) => {
    if (!this.searchService)
      throw new Error('This rewards service was made without a search service')
    return this.searchService.requestIndex<Reward>(query)
  }
  redeemReward = this.endpoint<RedeemedReward>()(
    'GET /rewards/{rewardId}/redeem/[?clientId={clientId}]',
    { once: true },
  )
  extractReward = this.endpoint()('GET /extract/reward/{rewardId}')
  createReward = this.endpoint<Reward, Sent>()('POST /rewards/[?clientId={clientId}]', {
    ...multipart,
    body: 'data',
  })
  editReward = this.endpoint<unknown, Sent>()('PUT /rewards/{rewardId}?clientId={clientId}', {
    ...multipart,
    body: 'data',
  })
  deleteReward = this.endpoint()('DELETE /rewards/{rewardId}/[?clientId={clientId}]')
  getRewardsByUsers = this.endpoint<{ data: UserReward[] }>()(
    'GET /v3/rewards/users/{userId}/[?clientId={clientId}]',
    { list: 'data' },
  )
}
