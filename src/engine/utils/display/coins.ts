import { toInstant, type AnyDate } from '../dates'

/** Activities from before the client opened its shop earn no coins. */
export const areCoinsDisplayed = ({
  hasRewardsFeature,
  activatedAt,
  date,
}: {
  hasRewardsFeature: unknown
  activatedAt?: AnyDate
  date?: AnyDate
}): boolean =>
  Boolean(hasRewardsFeature) && (!activatedAt || toInstant(date) >= toInstant(activatedAt))
