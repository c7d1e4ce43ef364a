import { appsApi } from '@/engine/api'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import type { AppsAction } from './reducer'

/** Loads the trackers that the member has connected. */
export const getUserApps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { ids, isSignedIn } = followMember(getState)
  if (!ids.id) return
  try {
    const { request } = await appsApi.getUserApps({ userId: ids.id })
    const { data: apps } = await request
    if (isSignedIn()) dispatch({ type: 'GET_USER_APPS_SUCCESS', apps } satisfies AppsAction)
  } catch (error) {
    dispatch({ type: 'GET_USER_APPS_ERROR', error })
  }
}
