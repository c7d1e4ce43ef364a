import type { ActivitiesApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userActivitiesActions as actions } from './actions'

export const userActivitiesSagas = groupOf(
  watchOperation(operations.loadUserActivities, async (api: ActivitiesApi, payload) => {
    const { userId, clientId, skip = 0, limit = 20, startAt, endAt, search } = payload
    const page = await bodyOf(
      api.getActivities({ userId, clientId, skip, limit, startAt, endAt, search }),
    )
    return actions.loadUserActivitiesSuccess(page)
  }),
  watchOperation(operations.replayUserActivity, async (api: ActivitiesApi, { activityId }) => {
    await bodyOf(api.replayActivity({ activityId }))
    return actions.replayUserActivitySuccess({ activityId })
  }),
  watchOperation(
    operations.createUserActivity,
    async (api: ActivitiesApi, { activity, userId, clientId }) => {
      await bodyOf(api.createActivity({ activity, userId, clientId }))
      return actions.createUserActivitySuccess()
    },
  ),
  watchOperation(operations.editUserActivity, async (api: ActivitiesApi, { activity, userId }) => {
    await bodyOf(api.editActivity({ activity, userId }))
    return actions.editUserActivitySuccess({ activityId: activity._id })
  }),
  watchOperation(
    operations.deleteUserActivity,
    async (api: ActivitiesApi, { activityId, userId }) => {
      await bodyOf(api.deleteActivity({ activityId, userId }))
      return actions.deleteUserActivitySuccess({ activityId })
    },
  ),
)
