import { createSelector } from 'reselect'
import { getPlatform } from '@/config/build'
import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'reward'>

export const rewardsById = ({ reward }: State) => reward.rewards.byId
export const rewards = ({ reward }: State) => reward.rewards.ids
export const selected = ({ reward }: State) => reward.rewards.catSelected
export const userRewardsByCode = ({ reward }: State) => reward.byUser.byCode
export const userRewardsCode = ({ reward }: State) => reward.byUser.codes
export const getLoading = ({ reward }: State) => reward.loading

export const getRewards = createSelector([rewards, rewardsById], (ids, byId) =>
  ids.flatMap(id => byId[id] ?? []).filter(({ hide }) => !hide),
)

export const getEventsRewards = createSelector([getRewards], catalogue =>
  catalogue.filter(({ categories }) => categories?.includes('events')),
)

export const getPromotionsRewards = createSelector([getRewards], catalogue =>
  catalogue.filter(({ categories, platforms }) =>
    categories?.includes('gear') || categories?.includes('nutrition')
      ? platforms?.includes(getPlatform() ?? '')
      : categories?.includes('promotions'),
  ),
)

export const getUserRewards = createSelector(
  [userRewardsCode, userRewardsByCode],
  (codes, byCode) => codes.flatMap(code => byCode[code] ?? []),
)
