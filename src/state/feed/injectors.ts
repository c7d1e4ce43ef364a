import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getMoreUserFeed, getUserFeed, refreshFeed } from './actions'
import * as selectors from './selectors'

export const injectFeed = createInjector({
  state: (state: RootState) => ({
    feed: selectors.getFeed(state),
    loading: selectors.getFeedLoading(state),
    isFeedInit: selectors.isFeedInit(state),
    meta: selectors.getFeedMeta(state),
    hasNoActivity: selectors.hasNoActivity(state),
    hasNoWalkingActivity: selectors.hasNoWalkingActivity(state),
  }),
  actions: { getUserFeed, getMoreUserFeed, refreshFeed },
})

export const injectFeedRefresh = createInjector({
  state: (state: RootState) => ({ isFeedRefreshing: selectors.isFeedRefreshing(state) }),
})
