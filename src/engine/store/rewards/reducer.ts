import { combineReducers } from 'redux'

import type { Reward, SearchPage, User } from '@/engine/utils/records'

import { append, appendOrReplace, EMPTY_LIST, type PagedListState } from '../shared/lists'
import { keepingReducer } from '../shared/operationReducers'
import { operations } from './actions'

const noId = null as string | null
const noExport = { data: null as unknown }

export const rewardsReducer = combineReducers({
  loadRewards: keepingReducer(
    operations.loadRewards,
    { data: {} as Partial<SearchPage<Reward>> },
    ({ hits, nbHits, nbPages, page }, held) => ({
      data: { hits: append(held.data.hits, hits), nbHits, nbPages, page },
    }),
  ),
  loadReward: keepingReducer(operations.loadReward, { data: null as Reward | null }, data => ({
    data,
  })),
  loadRewardRedeemedUsers: keepingReducer(
    operations.loadRewardRedeemedUsers,
    EMPTY_LIST as PagedListState<User>,
    (page, held) => appendOrReplace(held.data, page),
  ),
  createReward: keepingReducer(operations.createReward, { createdRewardId: noId }, id => ({
    createdRewardId: id,
    error: null,
  })),
  editReward: keepingReducer(operations.editReward, { editedRewardId: noId }, id => ({
    editedRewardId: id,
    error: null,
  })),
  deleteReward: keepingReducer(
    operations.deleteReward,
    { hasBeenDeleted: null as boolean | null },
    () => ({ hasBeenDeleted: true, error: null }),
  ),
  extractReward: keepingReducer(
    operations.extractReward,
    noExport,
    ({ data }) => ({ data, error: null }),
    noExport,
  ),
})

export type RewardsState = ReturnType<typeof rewardsReducer>
