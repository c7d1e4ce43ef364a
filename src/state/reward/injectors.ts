import { useState } from 'react'
import { getPlatform } from '@/config/build'
import { getStoreCountry } from '../appStore/selectors'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getTextParam, pickOwn } from '../shared/routeRecord'
import { useLoad } from '../shared/useLoad'
import { getStats } from '../stats/actions'
import { getAreCoinsMissing, getCoins } from '../stats/selectors'
import { useQelStore } from '../storeHooks'
import { getConnectedUser } from '../users/selectors'
import { getReward, getRewards, getUserRewards, loadUserRewards } from './actions'
import { findRedemption, redeem } from './redeem'
import * as selectors from './selectors'

export const injectRewards = createInjector({
  state: (state: RootState) => ({
    coins: getCoins(state),
    user: getConnectedUser(state),
    countryStore: getStoreCountry(state),
  }),
  actions: { getRewards },
})

/**
 * Passes the reward of the route's `id`, and loads it if necessary. A reward in the store is
 * ignored while the member's coins are missing, since its status depends on them.
 */
export const injectReward = createInjector({
  state: (state: RootState, { route }) => {
    const rewardId = getTextParam(route, 'id')
    const held = pickOwn(selectors.rewardsById(state), rewardId)
    return { rewardId, reward: getAreCoinsMissing(state) ? undefined : held }
  },
  actions: { getReward, getStats },
  useInputs: ({ reward, rewardId, ...actions }) => {
    const store = useQelStore()
    const { hasFailed, retry } = useLoad(!reward, rewardId, async () => {
      if (!rewardId) return false
      await actions.getStats()
      if (getAreCoinsMissing(store.getState())) return false
      const outcome = await actions.getReward(rewardId)
      return outcome?.type === 'GET_REWARD_SUCCESS' && outcome.reward._id === rewardId
    })
    return { hasRewardFailed: hasFailed, retryReward: retry }
  },
})

export const injectUserRewards = createInjector({
  state: (state: RootState) => ({
    user: getConnectedUser(state),
    rewards: selectors.getUserRewards(state),
    rewardsLoading: selectors.getLoading(state),
  }),
  actions: { getUserRewards, loadUserRewards },
  useInputs: ({ user, loadUserRewards: load }) => {
    const [firstId] = useState(user._id)
    const id = getPlatform() === 'marvo' ? firstId : user._id
    const { hasFailed, isAwaited, retry } = useLoad(Boolean(id), id, () => load(id ?? ''))
    return { areRewardsAwaited: isAwaited, haveRewardsFailed: hasFailed, retryRewards: retry }
  },
})

export const injectRedeem = createInjector({ actions: { redeem, findRedemption } })
