import { createSelector } from 'reselect'
import type { FeedItemType } from '@/engine/utils/records'
import type { FormattedFeedItem } from '@/utils/feed'
import type { RootState } from '../getQelStore'

type State = Pick<RootState, 'feed'>

export const getFeed = ({ feed }: State) => feed.byDates
export const getFeedLoading = ({ feed }: State) => feed.loading
export const getFeedMeta = ({ feed }: State) => feed.meta
export const isFeedInit = ({ feed }: State) => feed.isFeedInit
export const isFeedRefreshing = ({ feed }: State) => feed.refresh

// Unlike `isFeedInit`, the next two selectors are reset for each member.
export const getFirstFeedPageStatus = ({ feed }: State) => feed.firstPage
/** Whether the first page has arrived or failed to load. */
export const isFirstLoadOver = ({ feed }: State) => feed.firstPage !== 'awaited'

export const getFeedLastActivity = ({ feed }: State) => feed.lastActivity
export const getFeedLastWalkingActivity = ({ feed }: State) => feed.lastWalkingActivity
export const getLastSteptrackerWalkingActivity = ({ feed }: State) =>
  feed.lastSteptrackerWalkingActivity
export const hasNoActivity = (state: State) => isEmpty(getFeedLastActivity(state))
export const hasNoWalkingActivity = (state: State) => isEmpty(getFeedLastWalkingActivity(state))

export const getActivitiesByType = <Type extends FeedItemType>(type: Type) =>
  createSelector(
    [getFeed],
    days =>
      days
        .flatMap(({ data }) => data)
        .filter(entry => entry.type === type) as FormattedFeedItem<Type>[],
  )

const isEmpty = (record: object) => Object.keys(record).length === 0
