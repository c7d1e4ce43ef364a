import { fieldSelectors } from '../../shared/selectors'
import type { UserRewardsState } from './reducer'

interface State {
  user: { rewards: UserRewardsState }
}

export const userRewardsSelectors = fieldSelectors(
  (state: State) => state.user.rewards.deleteUserRedeemReward,
  {
    deletedUserIdRedeemRewardSelector: 'userIdRedeemDeleted',
    deleteUserRedeemRewardIsLoadingSelector: 'isLoading',
    deleteUserRedeemRewardErrorSelector: 'error',
  },
)
