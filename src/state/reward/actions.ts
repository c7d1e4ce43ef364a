import { rewardsApi } from '@/engine/api'
import { getRewardSearchOptions } from '@/engine/store/rewards/utils'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { Reward } from '@/engine/utils/records'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { requestThunk } from '../shared/requestThunk'
import { getCoins } from '../stats/selectors'
import { getConnectedUser } from '../users/selectors'
import { getLedger } from './ledger'
import type { RewardAction } from './reducer'
import * as selectors from './selectors'
import { inCatalogueOrder, updateReward } from './status'

type CatalogueAction = Extract<RewardAction, { type: 'GET_REWARDS_SUCCESS' }>

/** Loads the rewards of a category. Returns undefined after a failure. */
export const getRewards =
  (category?: string): AppThunk<Promise<CatalogueAction | undefined>> =>
  async (dispatch, getState) => {
    const userId = getConnectedUser(getState())._id
    const searchOptions = getRewardSearchOptions(
      { hitsPerPage: 1000 },
      {
        clientId: getStoreClientId(getState()),
        category: category === 'all' ? undefined : category,
      },
    )
    const outcome = await dispatch(
      requestThunk({
        request: { type: 'GET_REWARDS_REQUEST' },
        call: async (): Promise<CatalogueAction> => {
          const [{ hits }] = await Promise.all([
            rewardsApi.getRewardsByQuery({ index: 'rewards', query: '', searchOptions }),
            // Without the member's rewards, a redeemed reward would show its price.
            userId && !getLedger(getState).isLoaded && dispatch(loadUserRewards(userId)),
          ])
          const rewards = inCatalogueOrder(hits.map(hit => rate(hit, getState())))
          return { type: 'GET_REWARDS_SUCCESS', rewards }
        },
        success: action => action,
        error: error => ({ type: 'GET_REWARDS_ERROR', error }),
      }),
    )
    return outcome.status === 'done' ? outcome.answer : undefined
  }

type RewardOutcome =
  | Extract<RewardAction, { type: 'GET_REWARD_SUCCESS' }>
  | { type: 'GET_REWARD_ERROR'; error: unknown }

/** Loads a reward. Returns the last action, or undefined if the member has signed out meanwhile. */
export const getReward =
  (rewardId: string): AppThunk<Promise<RewardOutcome | undefined>> =>
  async (dispatch, getState) => {
    let last: RewardOutcome | undefined
    await dispatch(
      requestThunk({
        request: { type: 'GET_REWARD_REQUEST' },
        call: async () => rate(await readReward(rewardId, getState()), getState()),
        success: reward => (last = { type: 'GET_REWARD_SUCCESS', reward }),
        error: error => (last = { type: 'GET_REWARD_ERROR', error }),
      }),
    )
    return last
  }

export const getUserRewards =
  (userId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(loadUserRewards(userId))
  }

/** Like `getUserRewards`, but returns whether that worked. */
export const loadUserRewards =
  (userId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const ledger = getLedger(getState)
    const madeBefore = ledger.made.length
    const clientId = getStoreClientId(getState())
    const { status } = await dispatch(
      requestThunk({
        request: { type: 'GET_USER_REWARDS_REQUEST' },
        call: async () => (await bodyOf(rewardsApi.getRewardsByUsers({ clientId, userId }))).data,
        success: served => {
          const codes = new Set(served.map(({ redeemedCode }) => redeemedCode))
          // The response may lack redemptions made while it was loading.
          const missing = ledger.made
            .slice(madeBefore)
            .filter(({ redeemedCode }) => !codes.has(redeemedCode))
          ledger.isLoaded = true
          return { type: 'GET_USER_REWARDS_SUCCESS', rewards: [...missing.reverse(), ...served] }
        },
        error: error => ({ type: 'GET_USER_REWARDS_ERROR', error }),
      }),
    )
    return status === 'done'
  }

export const selectRewards =
  (category: string): AppThunk<Promise<RewardAction>> =>
  async dispatch => {
    await dispatch(getRewards())
    return dispatch({ type: 'SELECT_CATEGORY', category } satisfies RewardAction)
  }

export const readReward = async (rewardId: string, state: RootState) => {
  const reward = await rewardsApi.getReward({ rewardId, clientId: getStoreClientId(state) })
  if (!reward?._id) throw new Error('Reward not found')
  return reward
}

const rate = (reward: Reward, state: RootState) =>
  updateReward({
    reward: { ...reward },
    coins: getCoins(state),
    userRewards: selectors.getUserRewards(state),
  })
