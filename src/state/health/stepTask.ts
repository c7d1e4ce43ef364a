import type { StepDay } from '@/device/stepStoreTypes'
import { stepStore } from '@/device/stepStore'
import { activitiesApi, appsApi } from '@/engine/api'
import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { getCredentials } from '@/utils/credentials'
import { answerUnlessCancelled } from '../shared/cancellable'
import { toDailyStepActivity } from './createActivities'
import { removeNotification, updateForegroundService } from './notification'
import { getPhoneOwner, getStepRange, getTodaysRange } from './ranges'
import { INCOMPLETE, NOTHING_TO_DO, requestRun } from './runQueue'
import { stopBackgroundFetch } from './schedule'
import { carrySteps } from './stepRun'
import { isStepStoreDisconnected } from './stepService'

const { VANDREL } = UserAppsConstants

/**
 * The task that Android runs while the application is closed. It has no store, and opens no
 * dialogs.
 */
export const googleFitBackgroundTask = async (): Promise<void> => {
  // The notification may have to load its translations first. The requests do not wait for that.
  let notification: Promise<void> | undefined
  await requestRun(signal =>
    sendSteps(signal, days => {
      if (!signal.aborted) notification = updateForegroundService(days)
    }).catch(error => {
      console.error('Error Background Task', error)
      return INCOMPLETE
    }),
  )
  await notification
}

const sendSteps = async (signal: AbortSignal, notify: (days?: StepDay[]) => void) => {
  const userId = (await getCredentials())?.id
  const connections = userId ? await readConnections(userId, signal) : []
  if (signal.aborted) return INCOMPLETE
  const connection = connections?.find(({ app }) => app === VANDREL)
  if (!userId || (connections && !connection)) {
    await Promise.all([stopBackgroundFetch(), removeNotification()])
    return NOTHING_TO_DO
  }
  if (await isStepStoreDisconnected()) return NOTHING_TO_DO

  // Updates the notification even without a new count, to remove yesterday's.
  const giveUp = () => {
    notify()
    return INCOMPLETE
  }
  if (!(await stepStore.isGranted())) {
    console.error('Google fit Auth Result Error')
    return giveUp()
  }
  // Another phone may have sent more steps today. The open application finds out, and then makes
  // this phone the member's.
  const owner = await getPhoneOwner()
  if (owner?.userId !== userId || owner.hasLeft) return giveUp()
  const range = connection ? getStepRange(connection, owner) : getTodaysRange()
  if (!range) return giveUp()

  const isAccepted = (call: Parameters<typeof answerUnlessCancelled>[1]) =>
    answerUnlessCancelled(signal, call).then(
      () => true,
      error => {
        console.error('errorSendGoogleFitData', error)
        return false
      },
    )
  const post = (day: StepDay) =>
    isAccepted(() =>
      activitiesApi.createPushProviderActivity({
        app: VANDREL,
        activity: toDailyStepActivity(day, userId),
        userId,
      }),
    )
  const movePullDate = (lastAt: string) =>
    isAccepted(() =>
      appsApi.updateUserApp({ appName: VANDREL, update: { 'pull.lastAt': lastAt }, userId }),
    )
  // Without the connection, it is unknown which earlier days are missing, so the pull date must not
  // move past them.
  const road = { range, owner, post, onRead: notify, movePullDate: connection && movePullDate }
  return carrySteps(road, signal).catch(error => {
    notify()
    throw error
  })
}

/** Returns undefined if the connections cannot be loaded. */
const readConnections = (userId: string, signal: AbortSignal) =>
  answerUnlessCancelled(signal, () => appsApi.getUserApps({ userId })).then(
    ({ data }) => data,
    () => undefined,
  )
