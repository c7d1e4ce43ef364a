import { stepStore } from '@/device/stepStore'
import { NOT_IN_FRONT, STEP_STORE_MISSING, type StepDay } from '@/device/stepStoreTypes'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { i18n } from '@/i18n'
import { createUserApp, deleteUserApp, updateUserApp } from '../apps/actions'
import { hasAndroidStepTracker, userHasApp } from '../apps/selectors'
import type { AppThunk } from '../getQelStore'
import { showSnackBar } from '../snackbar/snackbar'
import { followMember } from '../users/membership'
import { createGoogleFitActivity } from './createActivities'
import { readFeedTotals } from './feedTotals'
import { isShownCountOutdated, removeNotification, updateForegroundService } from './notification'
import { offerSentDays, processGoogleFitActivities } from './processActivities'
import { claimPhone, getStepRange } from './ranges'
import { runForMember } from './run'
import { INCOMPLETE, NOTHING_TO_DO } from './runQueue'
import { fetchInBackground, hasSchedule, stopBackgroundFetch } from './schedule'
import { carrySteps } from './stepRun'
import {
  ActivityPermissionError,
  authorizeStepTracker,
  disconnectStepStore,
  displayGPSAuthError,
  isAuthorizing,
  isStepStoreEnabled,
} from './stepService'

// Sends the steps on Android while the application is running. `stepTask.ts` does so while it is
// closed.

const { VANDREL } = UserAppsConstants

/**
 * Whether the permissions must still be asked for, since another application or a dialog was in
 * front when the feed first loaded.
 */
let isQuestionOwed = false

/**
 * Asks for the permissions, then connects the member to the phone's step tracker. Returns whether
 * that worked, and shows the member a message if not. `onAnswer` is called with the result of the
 * permission dialogs.
 */
export const connectStepTracker =
  ({ onAnswer }: { onAnswer?: (isGranted: boolean) => void } = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const answer = await authorizeStepTracker().catch(error => void console.warn(error))
    if (!isSignedIn()) return false
    onAnswer?.(Boolean(answer?.success))
    if (!answer?.success) {
      const isMissing = answer?.message === STEP_STORE_MISSING
      const putRight = isMissing ? stepStore.openStorePage : stepStore.openSettings
      dispatch(askForAuthorization(answer && putRight))
      return false
    }
    if (hasAndroidStepTracker(getState()) || (await dispatch(createUserApp(VANDREL)))) return true
    if (isSignedIn()) {
      dispatch(
        showSnackBar({
          title: i18n.t('global.error'),
          type: 'error',
          rightAction: {},
          withTabBar: true,
        }),
      )
    }
    return false
  }

/**
 * Called once the member's first feed has loaded. Asks for the permissions, schedules the background
 * runs, and sends the missing steps.
 */
export const startStepTracking =
  (afterEvent: () => void): AppThunk<Promise<void>> =>
  async dispatch => {
    const isTracked = dispatch(followTracking())
    let isRefused = false
    const answer = await authorizeStepTracker().catch(error => {
      isRefused = error instanceof ActivityPermissionError
    })
    isQuestionOwed = isTracked() && answer?.message === NOT_IN_FRONT
    if (!isTracked()) return
    if (answer?.success) {
      await dispatch(startSchedule(afterEvent))
      const days = await dispatch(sendAndShowSteps())
      if (isTracked()) await dispatch(offerSentDays(days))
      return
    }
    void stopBackgroundFetch()
    if (!isRefused) return
    dispatch(askForAuthorization())
    const [isGone] = await Promise.all([dispatch(deleteUserApp(VANDREL)), disconnectStepStore()])
    if (isGone) await removeNotification()
  }

/**
 * Called when the application returns to the foreground or the network returns. Sends the missing
 * steps.
 */
export const catchUpSteps =
  (afterEvent: () => void): AppThunk<Promise<void>> =>
  async dispatch => {
    if (isAuthorizing()) return
    const isTracked = dispatch(followTracking())
    if (isQuestionOwed && isTracked()) return dispatch(startStepTracking(afterEvent))
    const { days } = await dispatch(sendSteps())
    // The permission may have been given in the phone's settings since it was refused here.
    if (days && isTracked() && !hasSchedule()) await dispatch(startSchedule(afterEvent))
    if ((await isShownCountOutdated()) && isTracked()) await updateForegroundService(days)
    if (isTracked()) await dispatch(offerSentDays(days))
  }

const startSchedule =
  (afterEvent: () => void): AppThunk<Promise<void>> =>
  dispatch => {
    const isTracked = dispatch(followTracking())
    const callbackFunction = async () => {
      await dispatch(sendAndShowSteps())
      if (isTracked()) afterEvent()
    }
    return fetchInBackground({ enableHeadless: true, callbackFunction })
  }

const sendAndShowSteps = (): AppThunk<Promise<StepDay[] | undefined>> => async dispatch => {
  const isTracked = dispatch(followTracking())
  const { days } = await dispatch(sendSteps())
  if (isTracked()) await updateForegroundService(days)
  return days
}

const sendSteps = () =>
  runForMember((userId, signal) => async (dispatch, getState) => {
    const connection = userHasApp({ appName: VANDREL })(getState())
    if (!connection) return NOTHING_TO_DO
    try {
      if (!(await isStepStoreEnabled()) || signal.aborted) return INCOMPLETE
      const owner = await claimPhone(userId, () => dispatch(readFeedTotals({ signal })))
      const range = getStepRange(connection, owner)
      if (!range) return NOTHING_TO_DO
      return await carrySteps(
        {
          range,
          owner,
          post: day => dispatch(createGoogleFitActivity(day, { signal })),
          onAccepted: days => dispatch(processGoogleFitActivities(days)),
          movePullDate: lastAt => dispatch(updateUserApp(VANDREL, lastAt, { signal })),
          readFeedTotals: since => dispatch(readFeedTotals({ since, signal })),
        },
        signal,
      )
    } catch (error) {
      console.warn('error Google fit', error)
      return INCOMPLETE
    }
  })

/**
 * Returns a function that checks whether the same member is still signed in and has the step
 * tracker.
 */
const followTracking = (): AppThunk<() => boolean> => (_dispatch, getState) => {
  const { isSignedIn } = followMember(getState)
  return () => isSignedIn() && hasAndroidStepTracker(getState())
}

const askForAuthorization =
  (putRight?: () => void): AppThunk =>
  dispatch =>
    displayGPSAuthError(config => dispatch(showSnackBar(config)), i18n.t, putRight)
