import type { SearchQuery } from '@/engine/api'
import type { PagedList, Reward, SearchPage, User } from '@/engine/utils/records'

import { request, signal } from '../shared/actions'
import { creatorsOf, operation, resetsOf, under } from '../shared/operations'
import type { RewardFilter } from './utils'

interface RewardForm {
  data: FormData
  clientId: string
}

export const operations = {
  loadRewards: operation(
    'LOAD_REWARDS',
    request<Partial<SearchQuery> & { filters?: RewardFilter }>,
    request<Partial<SearchPage<Reward>>>,
  ),
  loadReward: operation(
    'LOAD_REWARD',
    request<{ rewardId: string; clientId?: string; noCache?: boolean }>,
    request<Reward | null>,
  ),
  loadRewardRedeemedUsers: operation(
    'LOAD_REWARD_REDEEMED_USERS',
    request<{ rewardId: string; search?: string; skip?: number; limit?: number }>,
    request<Partial<PagedList<User>>>,
  ),
  createReward: operation('CREATE_REWARD', request<RewardForm>, request<string>),
  deleteReward: operation('DELETE_REWARD', request<{ rewardId: string; clientId: string }>, signal),
  editReward: operation('EDIT_REWARD', request<RewardForm & { rewardId: string }>, request<string>),
  extractReward: operation('EXTRACT_REWARD', under('rewardId')<string>, under('data')<unknown>),
}

export const rewardsActions = { ...creatorsOf(operations), ...resetsOf(operations) }
