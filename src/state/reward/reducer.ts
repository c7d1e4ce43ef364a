import { getCategoriesFromIndex } from '@/config/build'
import type { Reward, UserReward } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface RewardState {
  /** The catalogue; `ids` have its order. */
  rewards: { byId: Record<string, Reward>; ids: string[]; catSelected: string }
  /** What the member has redeemed, by the code received. */
  byUser: { byCode: Record<string, UserReward>; codes: string[] }
  loading: boolean
}

export const initialState: RewardState = {
  rewards: { byId: {}, ids: [], catSelected: getCategoriesFromIndex(0) as string },
  byUser: { byCode: {}, codes: [] },
  loading: false,
}

export const rewardReducer = createReducer<RewardState, SignOutAction>(initialState, {
  [LOGOUT_USER_SUCCESS]: state => ({ ...state, byUser: initialState.byUser }),
})
