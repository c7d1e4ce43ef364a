import type { Languages } from '@/engine/utils/display'

import { fieldSelectors } from '../shared/selectors'
import type { RewardsState } from './reducer'
import { formatRewardData, formatRewardsData } from './utils'

interface State {
  rewards: RewardsState
  settings?: Languages
}

export const rewardsSelectors = {
  ...fieldSelectors((state: State) => state.rewards, {
    loadRewardsSelector: 'loadRewards',
    loadRewardSelector: 'loadReward',
    createRewardSelector: 'createReward',
    editRewardSelector: 'editReward',
    deleteRewardSelector: 'deleteReward',
    extractRewardSelector: 'extractReward',
  }),
  ...fieldSelectors((state: State) => state.rewards.loadRewards, {
    loadRewardsDataSelector: 'data',
    loadRewardsIsLoadingSelector: 'isLoading',
    loadRewardsErrorSelector: 'error',
  }),
  loadRewardsCountSelector: ({ rewards }: State) => rewards.loadRewards.data.nbHits,
  loadRewardsHasMoreDataSelector: ({ rewards }: State) => {
    const { page = 0, nbPages = 0 } = rewards.loadRewards.data
    return page + 1 < nbPages
  },
  // These two selectors return a new object at every call.
  loadRewardsDataFormatedSelector: ({ rewards, settings }: State) =>
    formatRewardsData(rewards.loadRewards.data, settings),
  loadRewardDataFormatedSelector: ({ rewards, settings }: State) =>
    formatRewardData(rewards.loadReward.data, settings),
  ...fieldSelectors((state: State) => state.rewards.loadReward, {
    loadRewardDataSelector: 'data',
    loadRewardIsLoadingSelector: 'isLoading',
    loadRewardErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.rewards.loadRewardRedeemedUsers, {
    loadRewardRedeemedUsersDataSelector: 'data',
    loadRewardRedeemedUsersMetaSelector: 'meta',
    loadRewardRedeemedUsersIsLoadingSelector: 'isLoading',
    loadRewardRedeemedUsersErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.rewards.createReward, {
    createdRewardIdSelector: 'createdRewardId',
    createRewardIsLoadingSelector: 'isLoading',
    createRewardErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.rewards.editReward, {
    editedRewardIdSelector: 'editedRewardId',
    editRewardIsLoadingSelector: 'isLoading',
    editRewardErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.rewards.deleteReward, {
    hasBeenDeletedSelector: 'hasBeenDeleted',
    deleteRewardIsLoadingSelector: 'isLoading',
    deleteRewardErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.rewards.extractReward, {
    extractRewardDataSelector: 'data',
    extractRewardIsLoadingSelector: 'isLoading',
    extractRewardErrorSelector: 'error',
  }),
}
