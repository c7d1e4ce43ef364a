import { appsApi } from '@/engine/api'
import type { AppThunk } from '../getQelStore'
import { getConnectedUser } from '../users/selectors'
import type { AppsAction } from './reducer'

/** Loads the trackers that the member has connected. */
export const getUserApps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const userId = getConnectedUser(getState())._id
  if (!userId) return
  try {
    const { request } = await appsApi.getUserApps({ userId })
    const { data: apps } = await request
    dispatch({ type: 'GET_USER_APPS_SUCCESS', apps } satisfies AppsAction)
  } catch (error) {
    dispatch({ type: 'GET_USER_APPS_ERROR', error })
  }
}
