import { request } from '../../shared/actions'
import { creatorsOf, operation, resetsOf } from '../../shared/operations'

export const operations = {
  deleteUserRedeemReward: operation(
    'QEL_ENGINE_DELETE_USER_REDEEM_REWARD',
    request<{ userId: string; rewardId: string }>,
    request<string>,
  ),
}

export const userRewardsActions = { ...creatorsOf(operations), ...resetsOf(operations) }
