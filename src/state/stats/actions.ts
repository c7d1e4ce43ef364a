import type { OpUnitType } from 'dayjs'
import { getPlatform } from '@/config/build'
import { dayjs } from '@/config/dates'
import { statsApi } from '@/engine/api'
import type { ActivityAggregation, UserStats } from '@/engine/utils/records'
import { mergeGradientsWithActivities } from '@/utils/feed'
import { getActivitiesGradientFromAWS } from '../feed/gradients'
import type { AppThunk } from '../getQelStore'
import { getGroupMeta } from '../groups/groupMeta'
import type { GroupMeta } from '../groups/reducer'
import { followMember } from '../users/membership'
import type { CoinStatsAction } from '../users/reducer'
import { getConnectedUser } from '../users/selectors'

/** Loads the member's totals since joining. */
export const getStats =
  (): AppThunk<Promise<CoinStatsAction | undefined>> => async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    if (!ids.id) return
    const startAt = getConnectedUser(getState()).client?.createdAt
    dispatch({ type: 'GET_COINS_ACTIVITIES_STATS_REQUEST' } satisfies CoinStatsAction)
    // This edition has no coins, but screens still wait for the end of the load.
    if (getPlatform() === 'marvo') {
      return dispatch({ type: 'GET_COINS_ACTIVITIES_STATS_ERROR' } satisfies CoinStatsAction)
    }
    try {
      const { request } = await statsApi.getUserActivitiesCoins({
        userId: ids.id,
        clientId: ids.clientId,
        startAt,
      })
      const { data } = await request
      if (!data) throw new Error('Statistics not found')
      if (isSignedIn())
        dispatch({ type: 'GET_COINS_ACTIVITIES_STATS_SUCCESS', data } satisfies CoinStatsAction)
    } catch (error) {
      if (isSignedIn()) dispatch({ type: 'GET_COINS_ACTIVITIES_STATS_ERROR', error })
    }
  }

export interface ActivitiesStats extends UserStats {
  aggregations: (ActivityAggregation & { gradient?: string[]; darkGradient?: string[] })[]
}

/**
 * Returns any member's totals by sport for the current period without storing them, or undefined
 * after a failure.
 */
export const getUserActivitiesStats =
  (userId: string, period: OpUnitType): AppThunk<Promise<ActivitiesStats | undefined>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    dispatch({ type: 'GET_USER_ACTIVITIES_STATS_REQUEST' })
    try {
      const gradients = getActivitiesGradientFromAWS()
      const startAt = dayjs().startOf(period).format('MM-DD-YYYY')
      const { request } = await statsApi.getUserActivities({
        clientId: ids.clientId,
        userId,
        startAt,
      })
      const { data } = await request
      if (!isSignedIn()) return
      dispatch({ type: 'GET_USER_ACTIVITIES_STATS_SUCCESS' })
      const activities = data.aggregations
      if (!activities?.every(({ type }) => type)) throw new Error('Statistics not found')
      const aggregations = await mergeGradientsWithActivities({
        activities,
        gradients: await gradients,
      })
      return { ...data, aggregations }
    } catch (error) {
      console.error('error', error)
      dispatch({ type: 'GET_USER_ACTIVITIES_STATS_ERROR' })
    }
  }

export const refreshProfile =
  ({
    userId,
    startAt,
    groupParams,
  }: {
    userId: string
    startAt: OpUnitType
    groupParams?: { parentId?: string; groupId?: string }
  }): AppThunk<Promise<{ userActivities?: ActivitiesStats; groupMeta?: GroupMeta }>> =>
  async dispatch => {
    const [userActivities, groupMeta] = await Promise.all([
      dispatch(getUserActivitiesStats(userId, startAt)),
      dispatch(getGroupMeta({ ...groupParams })),
    ])
    return { userActivities, groupMeta }
  }
