import { isIOS } from '@/config/platform'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { whenIdle } from '@/device/whenIdle'
import { readMembership, usersApi, withSentChanges } from '@/engine/api'
import { challengesActions, clientActions, leaderboardActions } from '@/engine/store'
import type { User } from '@/engine/utils/records'
import { resetAppLanguage, updateLanguageFromUserLanguage } from '@/i18n'
import { getAuthorizationStatus, MixpanelService } from '@/tracking'
import {
  areCredentialsFit,
  getCredentials,
  removeCredentials,
  setCredentials,
} from '@/utils/credentials'
import { createLatestGuard } from '@/utils/latestGuard'
import { getCookiesFromStorage } from '@/utils/privacyConsent'
import { getStoreClientId } from '../appStore/selectors'
import { forgetClient } from '../clientApp/actions'
import type { AppThunk } from '../getQelStore'
import { leavePhone } from '../health/ranges'
import { cancelRuns } from '../health/runQueue'
import { stopHealthServices } from '../health/stopServices'
import { LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'
import { createFailureSeries } from '../shared/failureSeries'
import { configureUserServices, setDistinctIdMixpanel, setMixpanelAnonymous } from './identity'
import { mirrorConsent, mirrorPushPermission, mirrorTimezone } from './mirrors'
import type { SessionAction } from './reducer'
import { getConnectedUser } from './selectors'

type LoadResult = User | SessionAction | undefined

/** Signs the member in from the stored credentials. */
export const loadUser = (): AppThunk<Promise<LoadResult>> => async dispatch => {
  const isOfThisSession = followSession()
  dispatch({ type: 'LOAD_USER_REQUEST' } satisfies SessionAction)
  try {
    const credentials = await getCredentials()
    if (!credentials || !areCredentialsFit(credentials)) {
      dispatch({ type: 'LOAD_USER_ERROR' } satisfies SessionAction)
      if (credentials && isOfThisSession()) await dispatch(logoutAfterFailure())
      return undefined
    }
    dispatch({ type: 'LOAD_USER_SUCCESS' } satisfies SessionAction)
    // Otherwise, somebody has signed in or out while the storage was being read.
    return isOfThisSession() ? await dispatch(getUser(credentials.id)) : undefined
  } catch (error) {
    console.error('loadUser error ----->', error)
    setMixpanelAnonymous()
    failures.report(error)
    // If the storage cannot be read at the moment, it may still contain the session.
    const isDamaged = error instanceof SyntaxError
    dispatch({
      type: 'LOAD_USER_ERROR',
      ...(!isDamaged && { isUnsettled: true }),
    } satisfies SessionAction)
    if (isDamaged && isOfThisSession()) await dispatch(logoutAfterFailure())
  }
}

/** Signs in with the credentials from the web login. Callers must check where they come from. */
export const login =
  ({ token, id }: { token: string; id: string }): AppThunk<Promise<LoadResult>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'LOGIN_USER_REQUEST' } satisfies SessionAction)
    try {
      const { _id: signedIn } = getConnectedUser(getState())
      if (signedIn && signedIn !== id) await dispatch(logout())
      await changeCredentials(async () => {
        // The phone may hold the credentials of another member who was never loaded.
        const before = await getCredentials().catch(() => undefined)
        if (before && before.id !== id) stopHealthServices()
        await setCredentials({ id, token })
      })
    } catch (error) {
      console.error('setCredentials', error)
      dispatch({ type: 'LOAD_USER_ERROR' } satisfies SessionAction)
      await dispatch(logoutAfterFailure())
      return undefined
    }
    return dispatch(getUser(id))
  }

/**
 * Loads the member, and synchronises the phone and the server. Signs out only if the token is
 * refused.
 */
export const getUser =
  (id: string, { withLogout = true } = {}): AppThunk<Promise<LoadResult>> =>
  async (dispatch, getState) => {
    const isOfThisSession = followSession()
    const isLatest = loads.begin()
    /** Called if the session has ended. Clears the loading flags, unless a newer load uses them. */
    const drop = () => {
      if (isLatest()) dispatch({ type: 'GET_USER_ERROR' } satisfies SessionAction)
      return undefined
    }

    dispatch({ type: 'GET_USER_REQUEST', id } satisfies SessionAction)
    const clientId = getStoreClientId(getState())
    let getStatus: () => number | undefined = () => undefined
    try {
      const isConnectedAs = Boolean(await storage.getItem(AsyncStorageConstants.CONNECT_AS))
      const loaded = await readMembership(async () => {
        const sent = await usersApi.getUser({ id, clientId, withGroup: true })
        getStatus = sent.getStatus
        return sent.request
      })
      const user = withSentChanges(loaded)
      const consent = await getCookiesFromStorage()
      if (!isOfThisSession()) return drop()
      failures.end()

      if (!user?._id) {
        setMixpanelAnonymous()
        return dispatch({ type: 'GET_USER_ERROR' } satisfies SessionAction)
      }
      dispatch({ type: 'GET_USER_SUCCESS', user } satisfies SessionAction)
      dispatch(configureUserServices({ user }))
      if (!isConnectedAs) dispatch(mirrorConsent(consent))
      dispatch(clientActions.loadUserClient({ userId: user._id, clientId: clientId as string }))
      dispatch(updateLanguageFromUserLanguage(getState()))
      // A browser takes long to return its time zone for the first time.
      whenIdle(() => isOfThisSession() && dispatch(mirrorTimezone(user)))
      if (isIOS) {
        const status = await getAuthorizationStatus()
        if (isOfThisSession()) dispatch(mirrorPushPermission(status))
      }
      return user
    } catch (error) {
      if (!isOfThisSession()) return drop()
      const status = getStatus()
      console.error('getUser error ----->', error)
      failures.report(error)
      dispatch({
        type: 'GET_USER_ERROR',
        ...(isWithoutVerdict(status) && { isUnsettled: true }),
      } satisfies SessionAction)
      setMixpanelAnonymous()
      dispatch(setDistinctIdMixpanel())
      if (withLogout && isRefusal(status)) await dispatch(logoutAfterFailure())
      return undefined
    }
  }

/**
 * Signs out, and clears the member's data in the store and on the phone. If the phone's storage
 * fails, this rejects and the member stays signed in.
 */
export const logout = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch({ type: 'LOGOUT_USER_REQUEST' } satisfies SessionAction)
  MixpanelService.reset()
  dispatch({ type: 'MIXPANEL_DISTINCT_ID_RESET' } satisfies SessionAction)
  dispatch(leaderboardActions.resetAllLeaderboardFilters())
  await changeCredentials(async () => {
    const { APP_LANGUAGE, CONNECT_AS } = AsyncStorageConstants
    await Promise.all([
      forgetClient(),
      leavePhone(),
      storage.removeItem(APP_LANGUAGE),
      storage.removeItem(CONNECT_AS),
    ])
    // The credentials are removed last, so that an earlier failure leaves the session complete.
    await removeCredentials()
  })
  dispatch({ type: LOGOUT_USER_SUCCESS } satisfies SignOutAction)
  dispatch(resetAppLanguage())
  stopHealthServices()
  dispatch(challengesActions.resetAllChallenges())
}

// What was started in one session must not affect the next one. Any change of the stored
// credentials ends the session.
let session = {}
const loads = createLatestGuard()
const failures = createFailureSeries()

export const followSession = () => {
  const begunIn = session
  return () => begunIn === session
}

const changeCredentials = async (change: () => Promise<void>) => {
  session = {}
  cancelRuns()
  await change()
  // Whatever started during the change may have read the old credentials.
  session = {}
  cancelRuns()
}

const isRefusal = (status?: number) => status === 401 || status === 403

export const isWithoutVerdict = (status?: number) =>
  status === undefined || status === 408 || status === 429 || status >= 500

/** Signs out and only logs a failure, since no caller handles it. */
const logoutAfterFailure = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(logout())
  } catch (error) {
    console.error('logout error', error)
  }
}
