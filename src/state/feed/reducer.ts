import type { FeedItem, PageMeta } from '@/engine/utils/records'
import type { FeedSection } from '@/utils/feed'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

type Activity = FeedItem<'activity'> | Record<string, never>

export interface FeedState {
  byDates: FeedSection[]
  // The latest of each kind, an empty record before there is one.
  lastActivity: Activity
  lastWalkingActivity: Activity
  lastSteptrackerWalkingActivity: Activity
  loading: boolean
  /** A first page has come since the application started. */
  isFeedInit: boolean
  /** That of the last page. */
  meta: PageMeta
  refresh: boolean
}

/** What belongs to the member. */
const ofMember = {
  byDates: [],
  lastActivity: {},
  lastWalkingActivity: {},
  lastSteptrackerWalkingActivity: {},
  meta: {},
}

export const initialState: FeedState = {
  ...ofMember,
  loading: false,
  isFeedInit: false,
  refresh: false,
}

export const feedReducer = createReducer<FeedState, SignOutAction>(initialState, {
  [LOGOUT_USER_SUCCESS]: state => ({ ...state, ...ofMember }),
})
