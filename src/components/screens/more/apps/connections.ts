import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useSelector } from 'react-redux'
import { isAndroid } from '@/config/platform'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import {
  disconnectStepTrackerServices,
  followMember,
  getUserApps,
  useQelStore,
  type AppThunk,
} from '@/state'
import { deleteUserApp } from '@/state/apps/actions'
import { isInit } from '@/state/apps/selectors'
import { showError } from '../outcomes'

/** Loads the member's connections whenever the screen comes into view without them. */
export const useConnections = () => {
  const store = useQelStore()
  const isLoaded = useSelector(isInit)
  const [hasTried, setHasTried] = useState(false)
  const load = useCallback(() => {
    if (isInit(store.getState())) return
    setHasTried(false)
    void store.dispatch(getUserApps()).then(() => setHasTried(true))
  }, [store])
  useFocusEffect(load)
  return { isLoaded, hasFailed: hasTried && !isLoaded, retry: load }
}

/** Resolves to whether the connection is gone, and shows an error if it is not. */
export const removeConnection =
  (appName: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const isGone = await dispatch(deleteUserApp(appName))
    if (!isSignedIn()) return false
    if (!isGone) dispatch(showError())
    else if (isAndroid && appName === UserAppsConstants.VANDREL) disconnectStepTrackerServices()
    return isGone
  }
