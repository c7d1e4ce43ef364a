import { combineReducers } from 'redux'

import type { ActivityRecord, PageMeta } from '@/engine/utils/records'

import { appendOrReplace } from '../../shared/lists'
import { keepingReducer } from '../../shared/operationReducers'
import type { Operation } from '../../shared/operations'
import { operations } from './actions'

/** A reducer for changes to an activity. Each request clears the outcome of the previous one. */
const changeReducer = <Fields extends object, Result>(
  change: Operation<unknown, Result>,
  empty: Fields,
  take: (result: Result) => Fields,
) => keepingReducer(change, empty, result => ({ ...take(result), error: null }), empty)

const noId = null as string | null

export const userActivitiesReducer = combineReducers({
  loadUserActivities: keepingReducer(
    operations.loadUserActivities,
    { data: null as ActivityRecord[] | null, metadata: null as PageMeta | null },
    (page, held) => {
      const { data, meta } = appendOrReplace(held.data, { data: page.data, meta: page.metadata })
      return { data, metadata: meta }
    },
  ),
  replayUserActivity: changeReducer(
    operations.replayUserActivity,
    { replayedActivityId: noId },
    ({ activityId }) => ({ replayedActivityId: activityId }),
  ),
  createUserActivity: changeReducer(
    operations.createUserActivity,
    { createdActivity: null as boolean | null },
    () => ({ createdActivity: true }),
  ),
  editUserActivity: changeReducer(
    operations.editUserActivity,
    { editedActivityId: noId },
    ({ activityId }) => ({ editedActivityId: activityId }),
  ),
  deleteUserActivity: changeReducer(
    operations.deleteUserActivity,
    { deletedActivityId: noId },
    ({ activityId }) => ({ deletedActivityId: activityId }),
  ),
})

export type UserActivitiesState = ReturnType<typeof userActivitiesReducer>
