import { combineReducers } from 'redux'

import { keepingReducer } from '../../shared/operationReducers'
import { operations } from './actions'

export const userRewardsReducer = combineReducers({
  deleteUserRedeemReward: keepingReducer(
    operations.deleteUserRedeemReward,
    { userIdRedeemDeleted: null as string | null },
    userId => ({ userIdRedeemDeleted: userId }),
  ),
})

export type UserRewardsState = ReturnType<typeof userRewardsReducer>
