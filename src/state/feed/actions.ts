import { feedApi } from '@/engine/api'
import { resetProcessActivities } from '../activities/resetProcessActivities'
import type { AppThunk, RootState } from '../getQelStore'
import { followMember } from '../users/membership'
import { getActivitiesGradientFromAWS } from './gradients'
import type { FeedAction } from './reducer'
import { pullConnectedApps } from './trackerPull'

export const API_VERSION = 6

// First pages are numbered in the order of their requests, since the responses arrive in any order.
let lastAsked = 0
let lastShown = 0
/**
 * Identifies the current list. Replaced when a refresh starts or a first page arrives, since older
 * cursors belong to another list.
 */
let currentList = {}

/** The first page that `getFeedAhead` has requested, until `getUserFeed` takes it over. */
let ahead: { isSignedIn: () => boolean; isRead: Promise<boolean> } | undefined

/**
 * Requests the first page before the home tab mounts. `getUserFeed` then continues with this
 * request.
 */
export const getFeedAhead = (): AppThunk => (dispatch, getState) => {
  ahead = { isSignedIn: followMember(getState).isSignedIn, isRead: dispatch(beginFeed()) }
}

const beginFeed = (): AppThunk<Promise<boolean>> => dispatch => {
  dispatch({ type: 'GET_FEED_REQUEST' } satisfies FeedAction)
  dispatch(resetProcessActivities())
  return dispatch(loadFirstPage('GET_FEED'))
}

/**
 * Loads the first page at once, and again after the server has fetched new activities from the
 * trackers.
 */
export const getUserFeed = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { isSignedIn } = followMember(getState)
  const isRead = ahead?.isSignedIn() ? ahead.isRead : dispatch(beginFeed())
  ahead = undefined
  if (!(await isRead)) return
  try {
    const pulled = await dispatch(pullConnectedApps())
    if (pulled?.length && isSignedIn()) await dispatch(refreshFeed({ shouldPullActivities: false }))
  } catch {
    if (isSignedIn()) dispatch({ type: 'GET_FEED_ERROR' } satisfies FeedAction)
  }
}

/** Reads the feed even if the trackers cannot be pulled, since it also contains other entries. */
export const refreshFeed =
  ({ shouldPullActivities = true } = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    currentList = {}
    dispatch({ type: 'REFRESH_FEED_REQUEST' } satisfies FeedAction)
    if (shouldPullActivities) await dispatch(pullConnectedApps()).catch(() => undefined)

    if (isSignedIn()) await dispatch(loadFirstPage('REFRESH_FEED'))
    else dispatch({ type: 'REFRESH_FEED_DROPPED' } satisfies FeedAction)
  }

/** Loads a further page. `next` is the cursor in the `meta` of the last page. */
export const getMoreUserFeed =
  (next?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const list = currentList
    dispatch({ type: 'GET_MORE_FEED_REQUEST' } satisfies FeedAction)
    const page = await fetchPage(getState, next).catch(() => undefined)

    if (!isSignedIn() || list !== currentList) {
      dispatch({ type: 'GET_MORE_FEED_DROPPED' } satisfies FeedAction)
    } else if (!page || !dispatch(lay('GET_MORE_FEED', page))) {
      dispatch({ type: 'GET_MORE_FEED_ERROR' } satisfies FeedAction)
    }
  }

/** Loads the first page without storing it. Returns undefined after a failure. */
export const getFeedByUserId =
  (): AppThunk<Promise<FeedPage | undefined>> => async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    try {
      return await fetchPage(getState)
    } catch {
      if (isSignedIn()) dispatch({ type: 'GET_FEED_ERROR' } satisfies FeedAction)
    }
  }

/** Returns whether the feed has been loaded for the member who is signed in. */
const loadFirstPage =
  (base: 'GET_FEED' | 'REFRESH_FEED'): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const number = ++lastAsked
    const page = await dispatch(getFeedByUserId())

    if (!isSignedIn() || number < lastShown) {
      dispatch({ type: `${base}_DROPPED` } satisfies FeedAction)
      return Boolean(page) && isSignedIn()
    }
    if (page) {
      lastShown = number
      currentList = {}
      if (dispatch(lay(base, page))) return true
    }
    dispatch({ type: `${base}_ERROR` } satisfies FeedAction)
    return false
  }

/** Puts a page into the store. Returns false if the reducer cannot process it. */
const lay =
  (base: 'GET_FEED' | 'REFRESH_FEED' | 'GET_MORE_FEED', page: FeedPage): AppThunk<boolean> =>
  dispatch => {
    try {
      dispatch({ type: `${base}_SUCCESS`, ...toFields(page) } satisfies FeedAction)
      return true
    } catch (error) {
      console.error('error', error)
      return false
    }
  }

type FeedPage = Awaited<ReturnType<typeof fetchPage>>

const fetchPage = async (getState: () => RootState, next?: string) => {
  const { id: userId, clientId } = followMember(getState).ids
  const gradients = getActivitiesGradientFromAWS()
  const { request } = await feedApi.getFeedByUserId({
    userId,
    clientId,
    next,
    apiVersion: API_VERSION,
  })
  const { data: body } = await request
  return {
    feedData: body.data,
    feedMeta: body.meta ?? {},
    gradients: await gradients,
  }
}

const toFields = ({ feedData, feedMeta, gradients }: FeedPage) => ({
  feed: feedData,
  meta: feedMeta,
  gradients,
})
