import type { FeedItem } from '@/engine/utils/records'

import { EMPTY_LIST, type PagedListState } from '../../shared/lists'
import { createReducer, update } from '../../shared/reducers'
import { SharedActionTypes } from '../../shared/sharedTypes'
import { userFeedActions as actions } from './actions'

export interface UserFeedState {
  /** The last response, with the items of all pages as its `data`. */
  userFeed: PagedListState<FeedItem>
  error: unknown
}

export const userFeedReducer = createReducer<UserFeedState>(
  { userFeed: EMPTY_LIST, error: false },
  on => [
    on(actions.loadUserFeed, state => update(state, { error: false })),
    on(actions.loadUserFeedSuccess, (state, { userFeed }) => update(state, { userFeed })),
    on(actions.loadUserFeedError, (state, { error }) => update(state, { error })),
  ],
  { resetBy: [actions.resetUserFeed, SharedActionTypes.SIGN_OUT] },
)
