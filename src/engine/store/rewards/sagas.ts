import type { RewardsApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { operations, rewardsActions as actions } from './actions'
import { getRewardSearchOptions } from './utils'

export const rewardsSagas = groupOf(
  watchOperation(operations.loadRewards, async (api: RewardsApi, payload) => {
    const { query = '', index = 'rewards', searchOptions: given = FIRST_PAGE, filters } = payload
    const searchOptions = getRewardSearchOptions(given, filters)
    return actions.loadRewardsSuccess(await api.getRewardsByQuery({ query, index, searchOptions }))
  }),
  watchOperation(
    operations.loadReward,
    async (api: RewardsApi, { rewardId, clientId, noCache = false }) =>
      actions.loadRewardSuccess((await api.getReward({ rewardId, clientId, noCache })) ?? null),
  ),
  watchOperation(
    operations.loadRewardRedeemedUsers,
    async (api: RewardsApi, { rewardId, search, skip = 0, limit = 20 }) => {
      const page = await bodyOf(api.getRewardRedeemedUsers({ rewardId, search, skip, limit }))
      return actions.loadRewardRedeemedUsersSuccess(page)
    },
  ),
  watchOperation(operations.createReward, async (api: RewardsApi, { data, clientId }) => {
    const { _id } = await bodyOf(api.createReward({ data, clientId }))
    return actions.createRewardSuccess(_id)
  }),
  watchOperation(operations.deleteReward, async (api: RewardsApi, { rewardId, clientId }) => {
    await bodyOf(api.deleteReward({ rewardId, clientId }))
    return actions.deleteRewardSuccess()
  }),
  watchOperation(operations.editReward, async (api: RewardsApi, { data, clientId, rewardId }) => {
    await bodyOf(api.editReward({ data, clientId, rewardId }))
    return actions.editRewardSuccess(rewardId)
  }),
  watchOperation(operations.extractReward, async (api: RewardsApi, { rewardId }) =>
    actions.extractRewardSuccess(await bodyOf(api.extractReward({ rewardId }))),
  ),
)

const FIRST_PAGE = { hitsPerPage: 20, page: 0 }
