import { useContext } from 'react'
import { useSelector } from 'react-redux'
import { areCoinsDisplayed } from '@/engine/utils/display/coins'
import { AppContext } from '@/shell/contexts'
import { getRewardConfig, type RootState } from '@/state'

/** Returns whether an activity of this date has earned coins beside its points. */
export const useAreCoinsDisplayed = (date?: string) => {
  const hasRewardsFeature = useContext(AppContext)?.hasRewardsFeature
  const activatedAt = useSelector((state: RootState) => getRewardConfig(state).activatedAt)
  return areCoinsDisplayed({ hasRewardsFeature, activatedAt, date })
}
