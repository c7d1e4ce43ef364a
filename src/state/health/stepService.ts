import { AsyncStorageConstants } from '@/config/storageKeys'
import { androidVersion, askPermission } from '@/device/androidPermissions'
import { openAppSettings } from '@/device/phoneSettings'
import { stepStore } from '@/device/stepStore'
import {
  AUTH_GOOGLE_FIT_CANCELLED,
  ESTIMATED_STEPS,
  NOT_IN_FRONT,
  type StepAuthorization,
  type StepDay,
  type StepRange,
  type StepSource,
} from '@/device/stepStoreTypes'
import { storage } from '@/device/storage'
import { reportError, reportMessage } from '@/tracking'
import type { SnackBarConfig } from '../snackbar/snackbar'
import { removeNotification } from './notification'
import { cancelRuns } from './runQueue'
import { stopBackgroundFetch } from './schedule'

export { AUTH_GOOGLE_FIT_CANCELLED }
export const ERROR_AUTH_GOOGLE_FIT = 'Error authenticate GoogleFit'

/** The member has refused Android's permission to recognise activities. */
export class ActivityPermissionError extends Error {
  override name = 'ActivityPermissionError'
}

const { STEPS_DISCONNECTED } = AsyncStorageConstants
const ANDROID_10 = 29

let authorization: Promise<StepAuthorization> | undefined

/** Asks for the missing permissions. Calls made while a dialog is open share its result. */
export const authorizeStepTracker = (): Promise<StepAuthorization> =>
  (authorization ??= authorize().finally(() => (authorization = undefined)))

/**
 * Whether a permission dialog is open. The dialogs move the application to the background and back,
 * which must not count as the member's return.
 */
export const isAuthorizing = (): boolean => Boolean(authorization)

const authorize = async () => {
  try {
    const answer = await stepStore.authorize()
    if (answer.success) {
      await requestStepTrackerPermissions()
      await storage.removeItem(STEPS_DISCONNECTED)
    } else {
      captureAuthError(answer)
    }
    return answer
  } catch (error) {
    reportError(error)
    throw error
  }
}

export const requestStepTrackerPermissions = async (): Promise<void> => {
  if (!(androidVersion >= ANDROID_10)) return
  const answer = await askPermission('android.permission.ACTIVITY_RECOGNITION')
  if (answer !== 'granted') throw new ActivityPermissionError('The permission was refused')
}

export const captureAuthError = ({ message }: StepAuthorization): void => {
  if (message === AUTH_GOOGLE_FIT_CANCELLED || message === NOT_IN_FRONT) return
  reportMessage(`${ERROR_AUTH_GOOGLE_FIT}: ${message}`)
}

/** Returns undefined if the health store has no steps at all in the range. */
export const getGoogleFitSteps = async (range: StepRange): Promise<StepDay[] | undefined> => {
  const sources = await stepStore.getDailyStepCountSamples(range)
  if (!sources.length) return undefined
  return getGoogleProviderStepsFromResult(sources)?.steps ?? []
}

export const getGoogleProviderStepsFromResult = (sources: StepSource[]) =>
  sources.find(({ source }) => source === ESTIMATED_STEPS)

/** Shows a warning with a button that opens the place where the permission can be given. */
export const displayGPSAuthError = (
  showSnackBar: (config: Partial<SnackBarConfig>) => void,
  t: (key: string) => string,
  putRight = openAppSettings,
): void =>
  showSnackBar({
    title: t('permission.activity.stepTracker.authorizationNeeded'),
    type: 'warning',
    duration: 10_000,
    // `withTabBar` also keeps the message above the onboarding's skip button.
    withTabBar: true,
    rightAction: { rightButtonText: t('global.button.activate'), onClickAction: putRight },
  })

/**
 * Stores that the step tracker is disconnected, until the next authorisation. Revoking Android's
 * permission instead would take effect only after a restart, and would then affect the next member.
 */
export const disconnectStepStore = (): Promise<void> =>
  storage.setItem(STEPS_DISCONNECTED, 'true').catch(error => console.error(error))

export const isStepStoreDisconnected = async (): Promise<boolean> =>
  Boolean(await storage.getItem(STEPS_DISCONNECTED))

/** Whether steps can be read. Opens no permission dialog. */
export const isStepStoreEnabled = async (): Promise<boolean> =>
  !(await isStepStoreDisconnected()) && stepStore.isGranted()

export const disconnectStepTrackerServices = (): void => {
  cancelRuns()
  void stopBackgroundFetch()
  void disconnectStepStore()
  void removeNotification()
}
