import { dayjs } from '@/config/dates'
import type { Reward, UserReward } from '@/engine/utils/records'

interface RewardOfMember {
  reward?: Pick<Reward, '_id' | 'onlyonce'> | null
  userRewards?: (UserReward | null | undefined)[] | null
}

/** Returns the code from the last time that the member redeemed the reward. */
export const getUserRewardRedeemCode = (input: RewardOfMember): string | undefined => {
  const [newest] = getRedemptions(input).sort((a, b) => getTime(b) - getTime(a))
  return newest?.redeemedCode
}

/** Returns whether the member cannot redeem the reward again, either this month or ever. */
export const getHasAlreadyRedeemed = (input: RewardOfMember): boolean => {
  const redemptions = getRedemptions(input)
  switch (input.reward?.onlyonce) {
    case 'true':
      return redemptions.length > 0
    case 'monthly':
      return redemptions.some(({ date }) => date && dayjs().isSame(date, 'month'))
    default:
      return false
  }
}

const getTime = ({ date }: UserReward) => (date ? dayjs(date).valueOf() : 0)

const getRedemptions = ({ reward, userRewards }: RewardOfMember) =>
  (userRewards ?? []).filter(
    (redeemed): redeemed is UserReward => Boolean(redeemed) && redeemed?._id === reward?._id,
  )
