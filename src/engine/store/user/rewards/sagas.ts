import type { UsersCoreApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userRewardsActions as actions } from './actions'

export const userRewardsSagas = groupOf(
  watchOperation(
    operations.deleteUserRedeemReward,
    async (api: UsersCoreApi, { userId, rewardId }) => {
      await bodyOf(api.deleteUserRedeemFromReward({ userId, rewardId }))
      return actions.deleteUserRedeemRewardSuccess(userId)
    },
  ),
)
