import type { ActivityRecord, PageMeta, PushedActivity } from '@/engine/utils/records'

import { request, signal } from '../../shared/actions'
import { creatorsOf, operation } from '../../shared/operations'

interface ActivitiesRequest {
  userId: string
  clientId?: string
  skip?: number
  limit?: number
  startAt?: string
  endAt?: string
  search?: string
}

type Changed = { activityId: string }

export const operations = {
  loadUserActivities: operation(
    'QEL_ENGINE_STORE_LOAD_USER_ACTIVITIES',
    request<ActivitiesRequest>,
    request<{ data: ActivityRecord[]; metadata?: PageMeta }>,
    { resetType: 'QEL_ENGINE_STORE_RESET_USER_ACTIVITIES' },
  ),
  replayUserActivity: operation(
    'QEL_ENGINE_STORE_REPLAY_USER_ACTIVITY',
    request<Changed>,
    request<Changed>,
  ),
  createUserActivity: operation(
    'QEL_ENGINE_STORE_CREATE_USER_ACTIVITY',
    request<{ activity: PushedActivity; userId: string; clientId: string }>,
    signal,
  ),
  editUserActivity: operation(
    'QEL_ENGINE_STORE_EDIT_USER_ACTIVITY',
    request<{ activity: ActivityRecord & { _id: string }; userId: string }>,
    request<Changed>,
  ),
  deleteUserActivity: operation(
    'QEL_ENGINE_STORE_DELETE_USER_ACTIVITY',
    request<Changed & { userId: string }>,
    request<Changed>,
  ),
}

export const userActivitiesActions = {
  ...creatorsOf(operations),
  resetUserActivities: operations.loadUserActivities.reset,
  replayUserActivitiesReset: operations.replayUserActivity.reset,
  createUserActivityReset: operations.createUserActivity.reset,
  editUserActivityReset: operations.editUserActivity.reset,
  deleteUserActivityReset: operations.deleteUserActivity.reset,
}
