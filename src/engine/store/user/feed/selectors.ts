import type { UserFeedState } from './reducer'

interface State {
  user: { feed: UserFeedState }
}

const userFeedMetaSelector = ({ user }: State) => user.feed.userFeed?.meta ?? null

export const userFeedSelectors = {
  userFeedDataSelector: ({ user }: State) => user.feed.userFeed?.data ?? null,
  userFeedMetaSelector,
  userFeedNextSelector: (state: State) => {
    const meta = userFeedMetaSelector(state)
    return meta && meta.next
  },
  userFeedhasNextSelector: (state: State) => {
    const meta = userFeedMetaSelector(state)
    return meta && meta.hasNext
  },
  userFeedErrorSelector: ({ user }: State) => user.feed.error,
}
