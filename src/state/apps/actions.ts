import { appsApi } from '@/engine/api'
import type { AppThunk } from '../getQelStore'
import { answerUnlessCancelled, type Cancellable } from '../shared/cancellable'
import { followMember } from '../users/membership'
import type { AppsAction } from './reducer'

/** Loads the trackers that the member has connected. */
export const getUserApps =
  ({ signal }: Cancellable = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    if (!ids.id) return
    try {
      const { data: apps } = await answerUnlessCancelled(signal, () =>
        appsApi.getUserApps({ userId: ids.id }),
      )
      if (isSignedIn()) dispatch({ type: 'GET_USER_APPS_SUCCESS', apps } satisfies AppsAction)
    } catch (error) {
      dispatch({ type: 'GET_USER_APPS_ERROR', error })
    }
  }

/** Connects a tracker. Returns the success action, or undefined after a failure. */
export const createUserApp =
  (appName: string): AppThunk<Promise<AppsAction | undefined>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    try {
      const { request } = await appsApi.createUserApp({ appName, userId: ids.id })
      const app = await request
      if (isSignedIn())
        return dispatch({ type: 'CREATE_USER_APP_SUCCESS', app } satisfies AppsAction)
    } catch (error) {
      if (isSignedIn()) dispatch({ type: 'CREATE_USER_APP_ERROR', error })
    }
  }

/**
 * Saves the date up to which a tracker's activities have reached the server. Returns whether that
 * worked.
 */
export const updateUserApp =
  (appName: string, lastUpdate: string, { signal }: Cancellable = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    try {
      const update = { 'pull.lastAt': lastUpdate }
      await answerUnlessCancelled(signal, () =>
        appsApi.updateUserApp({ appName, update, userId: ids.id }),
      )
      if (isSignedIn())
        dispatch({ type: 'UPDATE_USER_APPS_SUCCESS', lastUpdate } satisfies AppsAction)
      return true
    } catch (error) {
      console.error('Error updating user app', error)
      return false
    }
  }

/** Disconnects a tracker. Returns whether the server has removed the connection. Never rejects. */
export const deleteUserApp =
  (appName: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    try {
      const { request, getStatus } = await appsApi.deleteUserApp({ appName, userId: ids.id })
      const removed = await request.catch(error => {
        // With 404, an earlier attempt removed the connection, but its response was lost.
        if (getStatus() === 404) return { app: appName }
        throw error
      })
      if (isSignedIn()) {
        const result = getState().apps.connected.filter(({ app }) => app !== removed?.app)
        dispatch({ type: 'DELETE_USER_APP_SUCCESS', result } satisfies AppsAction)
      }
      return true
    } catch (error) {
      console.error('Error deleting user app', error)
      return false
    }
  }

export const updateIsAndroidGPSGranted = (isGranted: boolean) =>
  ({ type: 'UPDATE_ANDROID_GPS_GRANTED', isGranted }) satisfies AppsAction
