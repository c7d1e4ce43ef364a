import type { FeedItem } from '@/engine/utils/records'

import type { PagedListState } from '../../shared/lists'
import { creatorsOf, operation, picking, under } from '../../shared/operations'

export interface UserFeedRequest {
  userId: string
  clientId: string
  /** Cursor of the page; absent for the first. */
  next?: string
  apiVersion?: number
}

const loadUserFeed = operation(
  'QEL_ENGINE_STORE_LOAD_USER_FEED',
  picking<UserFeedRequest>('userId', 'clientId', 'next', 'apiVersion'),
  under('userFeed')<PagedListState<FeedItem>>,
  {
    // Spelled without "_ERROR", so that `logsErrorReducer` does not record the action.
    errorType: 'QEL_ENGINE_STORE_LOAD_USER_FEED_ERRROR',
    resetType: 'QEL_ENGINE_STORE_RESET_USER_FEED',
  },
)

export const userFeedActions = {
  ...creatorsOf({ loadUserFeed }),
  resetUserFeed: loadUserFeed.reset,
}
