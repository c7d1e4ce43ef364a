import { rewardsApi } from '@/engine/api'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { RedeemedReward, UserReward } from '@/engine/utils/records'
import { brazeEvents, engagement } from '@/tracking'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk } from '../getQelStore'
import { getStats } from '../stats/actions'
import { getCoins } from '../stats/selectors'
import { getConnectedUser } from '../users/selectors'
import { loadUserRewards, readReward } from './actions'
import { getLedger } from './ledger'
import { toUserReward, type RewardAction } from './reducer'
import { getUserRewards } from './selectors'
import { updateReward } from './status'

type Redemption = Promise<RedeemedReward | undefined>

/**
 * Redeems a reward for coins. A call during a pending redemption returns that one. Returns the
 * response with the code, or undefined after a failure.
 */
export const redeem =
  (rewardId: string): AppThunk<Redemption> =>
  (dispatch, getState) => {
    const { running } = getLedger(getState)
    const redemption =
      running.get(rewardId) ??
      dispatch(runRedemption(rewardId)).finally(() => running.delete(rewardId))
    running.set(rewardId, redemption)
    return redemption
  }

/** Returns the pending redemption of a reward. Unlike `redeem`, this never starts one. */
export const findRedemption =
  (rewardId: string): AppThunk<Redemption | undefined> =>
  (_dispatch, getState) =>
    getLedger(getState).running.get(rewardId)

const runRedemption =
  (rewardId: string): AppThunk<Redemption> =>
  async (dispatch, getState) => {
    const ledger = getLedger(getState)
    const hasLeft = () => getLedger(getState) !== ledger
    const clientId = getStoreClientId(getState())
    const coins = getCoins(getState())
    dispatch({ type: 'REDEEM_REWARDS_REQUEST', rewardId })
    try {
      const { answer, earlier } = await dispatch(obtainCode(rewardId))
      if (hasLeft()) return
      ledger.doubts.delete(rewardId)
      if (answer.code) ledger.made.push(toUserReward(answer))
      dispatch({ type: 'REDEEM_REWARDS_SUCCESS', reward: answer } satisfies RewardAction)
      engagement.logCustomEvent(brazeEvents.ACTION_REWARD_REDEEMED, { rewardId, clientId })
      // The member has paid, so the code is returned without waiting for these requests.
      void dispatch(getStats())
      void dispatch(readAgain(rewardId, coins, earlier))
      return answer
    } catch (error) {
      if (!hasLeft()) dispatch({ type: 'REDEEM_REWARDS_ERROR', error })
    }
  }

/**
 * Redeems a reward, and checks the member's codes if the outcome is unclear. The service cannot
 * distinguish a repeated request from a new redemption, and an error does not prove that no coins
 * were taken: even a refusal may be the response to a repeat that the browser or the phone has sent
 * by itself.
 */
const obtainCode =
  (rewardId: string): AppThunk<Promise<{ answer: RedeemedReward; earlier: UserReward[] }>> =>
  async (dispatch, getState) => {
    const ledger = getLedger(getState)
    const userId = getConnectedUser(getState())._id
    const clientId = getStoreClientId(getState())
    const load = async () => {
      const isAnswered =
        userId && getLedger(getState) === ledger && (await dispatch(loadUserRewards(userId)))
      if (!isAnswered) throw new Error("The member's rewards could not be read")
    }
    const check = async (earlier: UserReward[]) => {
      await load()
      const known = new Set([...earlier, ...ledger.made].map(({ redeemedCode }) => redeemedCode))
      const found = getUserRewards(getState()).find(
        ({ _id, redeemedCode }) => _id === rewardId && redeemedCode && !known.has(redeemedCode),
      )
      return found && { answer: { ...found, code: found.redeemedCode }, earlier }
    }

    const doubted = ledger.doubts.get(rewardId)
    if (doubted) {
      const found = await check(doubted)
      if (found) return found
    } else if (!ledger.isLoaded) await load()

    const earlier = doubted ?? getUserRewards(getState())
    try {
      const answer = await bodyOf(rewardsApi.redeemReward({ clientId, rewardId }))
      // The response may be something else, such as a proxy's error page.
      if (!answer?.code && !answer?._id) throw new Error('The answer is no redemption')
      if (answer.code) return { answer, earlier }
      const found = await check(earlier).catch(() => undefined)
      // The next redemption must load the list again, or it could take this unknown code for its own.
      if (!found) ledger.isLoaded = false
      return found ?? { answer, earlier }
    } catch (error) {
      ledger.doubts.set(rewardId, earlier)
      const found = await check(earlier)
      if (found) return found
      throw error
    }
  }

const readAgain =
  (rewardId: string, coins: number, userRewards: UserReward[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { signOuts } = getState()
    const served = await readReward(rewardId, getState()).catch(() => undefined)
    if (!served || getState().signOuts !== signOuts) return
    // The service's response comes from its cache, which does not include this redemption.
    const stock = served.codes ? { codes: served.codes - 1 } : undefined
    const reward = updateReward({ reward: { ...served, ...stock }, coins, userRewards })
    dispatch({ type: 'UPDATE_REWARDS_SUCCESS', reward } satisfies RewardAction)
  }
