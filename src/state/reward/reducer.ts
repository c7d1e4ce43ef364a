import { getCategoriesFromIndex } from '@/config/build'
import type { RatedReward, RedeemedReward, UserReward } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface RewardState {
  /** `ids` are those of the last search, in catalogue order. `byId` keeps earlier ones too. */
  rewards: { byId: Record<string, RatedReward>; ids: string[]; catSelected: string }
  /** The rewards that the member has redeemed, by the code received. */
  byUser: { byCode: Record<string, UserReward>; codes: string[] }
  loading: boolean
}

export const UPDATE_REWARDS_REQUEST = 'UPDATE_REWARDS_REQUEST'
export const UPDATE_REWARDS_ERROR = 'UPDATE_REWARDS_ERROR'

export type RewardAction =
  | { type: 'GET_REWARDS_REQUEST' }
  | { type: 'GET_REWARDS_SUCCESS'; rewards: RatedReward[] }
  | { type: 'GET_REWARDS_ERROR'; error: unknown }
  | { type: 'GET_REWARD_SUCCESS'; reward: RatedReward }
  | { type: 'UPDATE_REWARDS_SUCCESS'; reward: RatedReward }
  | { type: 'SELECT_CATEGORY'; category: string }
  | { type: 'GET_USER_REWARDS_REQUEST' }
  | { type: 'GET_USER_REWARDS_SUCCESS'; rewards: UserReward[] }
  | { type: 'GET_USER_REWARDS_ERROR'; error: unknown }
  | { type: 'REDEEM_REWARDS_SUCCESS'; reward: RedeemedReward }

export const initialState: RewardState = {
  rewards: { byId: {}, ids: [], catSelected: getCategoriesFromIndex(0) as string },
  byUser: { byCode: {}, codes: [] },
  loading: false,
}

const beginLoad = (state: RewardState) => ({ ...state, loading: true })
const endLoad = (state: RewardState) => ({ ...state, loading: false })

type Handled = RewardAction | SignOutAction | { type: 'UPDATE_STORE_SUCCESS' }

export const rewardReducer = createReducer<RewardState, Handled>(initialState, {
  GET_REWARDS_REQUEST: beginLoad,
  GET_REWARDS_SUCCESS: (state, { rewards }) => {
    const ids = rewards.map(({ _id }) => _id)
    return endLoad(layRewards(state, rewards, ids))
  },
  GET_REWARDS_ERROR: endLoad,
  GET_REWARD_SUCCESS: (state, { reward }) => {
    const { ids } = state.rewards
    return layRewards(state, [reward], ids.includes(reward._id) ? ids : [...ids, reward._id])
  },
  UPDATE_REWARDS_SUCCESS: (state, { reward }) => layRewards(state, [reward], state.rewards.ids),
  SELECT_CATEGORY: (state, { category }) => ({
    ...state,
    rewards: { ...state.rewards, catSelected: category },
  }),

  GET_USER_REWARDS_REQUEST: beginLoad,
  GET_USER_REWARDS_SUCCESS: (state, { rewards }) => {
    // Redemptions without a code must not overwrite each other.
    const entries = rewards.map((each, index) => [each.redeemedCode ?? `#${index}`, each] as const)
    const byUser = { byCode: Object.fromEntries(entries), codes: entries.map(([code]) => code) }
    return endLoad({ ...state, byUser })
  },
  GET_USER_REWARDS_ERROR: endLoad,
  REDEEM_REWARDS_SUCCESS: (state, { reward }) => {
    const { byCode, codes } = state.byUser
    const { code } = reward
    if (!code || codes.includes(code)) return state
    return {
      ...state,
      byUser: { byCode: { ...byCode, [code]: toUserReward(reward) }, codes: [code, ...codes] },
    }
  },

  // The rewards are cleared too, since their status depends on the member.
  [LOGOUT_USER_SUCCESS]: () => initialState,
  UPDATE_STORE_SUCCESS: state => ({ ...state, rewards: initialState.rewards }),
})

export const toUserReward = (answer: RedeemedReward): UserReward => {
  const { _id, brand, title, imgLogo, date, code, value, website, customRedeem } = answer
  return { _id, brand, title, imgLogo, date, redeemedCode: code, value, website, customRedeem }
}

const layRewards = (state: RewardState, rewards: RatedReward[], ids: string[]): RewardState => {
  const arrived = Object.fromEntries(rewards.map(reward => [reward._id, reward]))
  return {
    ...state,
    rewards: { ...state.rewards, byId: { ...state.rewards.byId, ...arrived }, ids },
  }
}
