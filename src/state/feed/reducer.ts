import { UserAppsConstants } from '@/engine/utils/connectedApps'
import type { ActivityGradients, FeedItem, PageMeta } from '@/engine/utils/records'
import { getFeedByDates, getFeedWithHasBonus, type FeedSection } from '@/utils/feed'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

type Activity = FeedItem<'activity'> | Record<string, never>

export interface FeedState {
  byDates: FeedSection[]
  // The latest activity of each kind, or an empty object if there is none.
  lastActivity: Activity
  lastWalkingActivity: Activity
  lastSteptrackerWalkingActivity: Activity
  loading: boolean
  /** Whether a first page has arrived since the application started. */
  isFeedInit: boolean
  /** The status of this member's first page. */
  firstPage: 'awaited' | 'failed' | 'arrived'
  /** The `meta` of the last loaded page. */
  meta: PageMeta
  refresh: boolean
}

/** The part of the state that a sign-out resets. */
const ofMember = {
  byDates: [],
  lastActivity: {},
  lastWalkingActivity: {},
  lastSteptrackerWalkingActivity: {},
  firstPage: 'awaited' as const,
  meta: {},
}

export const initialState: FeedState = {
  ...ofMember,
  loading: false,
  isFeedInit: false,
  refresh: false,
}

interface Page {
  feed: FeedItem[]
  meta: PageMeta
  gradients: ActivityGradients
}

export type FeedAction =
  | { type: 'GET_FEED_REQUEST' | 'GET_MORE_FEED_REQUEST' | 'REFRESH_FEED_REQUEST' }
  | { type: 'GET_FEED_ERROR' | 'GET_MORE_FEED_ERROR' | 'REFRESH_FEED_ERROR' }
  | ({ type: 'GET_FEED_SUCCESS' } & Page)
  | ({ type: 'REFRESH_FEED_SUCCESS' } & Page)
  | ({ type: 'GET_MORE_FEED_SUCCESS' } & Page)
  /** A newer page has arrived before this response, or the member has signed out. */
  | { type: 'GET_FEED_DROPPED' | 'GET_MORE_FEED_DROPPED' | 'REFRESH_FEED_DROPPED' }

export const feedReducer = createReducer<FeedState, FeedAction | SignOutAction>(initialState, {
  GET_FEED_REQUEST: state => ({ ...state, loading: true }),
  GET_FEED_SUCCESS: (state, page) => ({ ...layFirstPage(state, page), isFeedInit: true }),
  GET_FEED_ERROR: state => fail(state),
  GET_FEED_DROPPED: state => ({
    ...state,
    loading: false,
    isFeedInit: state.isFeedInit || state.firstPage === 'arrived',
  }),

  REFRESH_FEED_REQUEST: state => ({ ...state, loading: true, refresh: true }),
  REFRESH_FEED_SUCCESS: (state, page) => ({ ...layFirstPage(state, page), refresh: false }),
  REFRESH_FEED_ERROR: state => ({ ...fail(state), refresh: false }),
  REFRESH_FEED_DROPPED: state => ({ ...state, loading: false, refresh: false }),

  GET_MORE_FEED_REQUEST: state => ({ ...state, loading: true }),
  GET_MORE_FEED_SUCCESS: (state, page) => layPage(state, page, state.byDates),
  GET_MORE_FEED_ERROR: state => ({ ...state, loading: false }),
  GET_MORE_FEED_DROPPED: state => ({ ...state, loading: state.refresh }),

  [LOGOUT_USER_SUCCESS]: state => ({ ...state, ...ofMember }),
})

const fail = (state: FeedState): FeedState => ({
  ...state,
  loading: false,
  firstPage: state.firstPage === 'arrived' ? 'arrived' : 'failed',
})

const layPage = (
  state: FeedState,
  { feed, meta, gradients }: Page,
  days: FeedSection[],
): FeedState => ({
  ...state,
  byDates: getFeedWithHasBonus(feed).reduce<FeedSection[]>(getFeedByDates(gradients), days),
  meta,
  loading: false,
})

const layFirstPage = (state: FeedState, page: Page): FeedState => {
  const activities = page.feed.filter(item => item.type === 'activity')
  const walks = activities.filter(({ payload }) => payload?.type === 'Walking')
  return {
    ...layPage(state, page, []),
    firstPage: 'arrived',
    lastActivity: activities[0] ?? state.lastActivity,
    lastWalkingActivity: walks[0] ?? state.lastWalkingActivity,
    lastSteptrackerWalkingActivity:
      walks.find(({ payload }) => payload.app?.name === UserAppsConstants.VANDREL) ??
      state.lastSteptrackerWalkingActivity,
  }
}
