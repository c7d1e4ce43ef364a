import { dayjs } from '@/config/dates'
import type { RatedReward, Reward, RewardStatus, UserReward } from '@/engine/utils/records'
import { getHasAlreadyRedeemed } from '@/utils/redeemedRewards'

interface RewardForMember {
  reward: Reward
  coins: number
  userRewards: UserReward[]
}

const POINTS_PER_COIN = 5

/**
 * Converts the price into coins and sets the status. This changes `reward` itself, so pass a copy.
 */
export const updateReward = ({ reward, coins, userRewards }: RewardForMember): RatedReward => {
  reward.value = toCoins(reward.value)
  const label = getLabel({ reward, coins, userRewards })
  const { key, disabled } = statuses[label]
  const status = {
    label,
    keyList: `rewards.status.${key}`,
    keyDetail: `rewards.button.${key}`,
    disabled,
  }
  return Object.assign(reward, { status })
}

/** Returns undefined for a reward without a price. Texts then say "-". */
const toCoins = (points?: number | null) => {
  const coins = Number(points ?? NaN) / POINTS_PER_COIN
  return Number.isNaN(coins) ? undefined : coins
}

/**
 * Puts the rewards with a `frontline` place first, sorted by place and then by date, newest first.
 * The others keep their order.
 */
export const inCatalogueOrder = <Item extends Reward>(rewards: Item[]): Item[] => [
  ...rewards.filter(({ frontline }) => frontline).sort(byPlace),
  ...rewards.filter(({ frontline }) => !frontline),
]

const statuses = {
  AVAILABLE: { key: 'available', disabled: false },
  OUT_OF_STOCK: { key: 'outOfStock', disabled: true },
  OLD: { key: 'outOfStock', disabled: true },
  NOT_ENOUGH_POINTS: { key: 'notEnoughPoints', disabled: false },
  REDEEMED: { key: 'redeemed', disabled: true },
  SOON: { key: 'soon', disabled: true },
} satisfies Record<RewardStatus['label'], object>

const getLabel = ({ reward, coins, userRewards }: RewardForMember): RewardStatus['label'] => {
  const now = dayjs()
  if (reward.codes === 0) return 'OUT_OF_STOCK'
  if (reward.end_date && now.isAfter(reward.end_date)) return 'OLD'
  if (coins < (reward.value ?? 0)) return 'NOT_ENOUGH_POINTS'
  if (isUsedUp(reward, userRewards)) return 'REDEEMED'
  if (reward.start_date && now.isBefore(reward.start_date)) return 'SOON'
  return 'AVAILABLE'
}

const isUsedUp = (reward: Reward, userRewards: UserReward[]) =>
  reward.onlyonce === 'monthly'
    ? getHasAlreadyRedeemed({ reward, userRewards })
    : reward.onlyonce !== 'false' && userRewards.some(({ _id }) => _id === reward._id)

const byPlace = (one: Reward, other: Reward) =>
  Number(one.frontline) - Number(other.frontline) || getStart(other) - getStart(one)

const getStart = ({ start_date: start }: Reward) =>
  start ? dayjs(start).valueOf() : Number.MAX_SAFE_INTEGER
