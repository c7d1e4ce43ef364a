import BackgroundFetch from 'react-native-background-fetch'
import type { ScheduleSettings } from './backgroundTaskTypes'

/**
 * Android runs the task now and then, also when no screen is open. It has to be registered while
 * the code loads, since the system may start the code for the task alone.
 */
export const registerBackgroundTask = (task: () => Promise<void>): void =>
  BackgroundFetch.registerHeadlessTask(async ({ taskId, timeout }) => {
    try {
      // `timeout` means that the task has run for too long and has to finish at once.
      if (!timeout) await task()
    } finally {
      BackgroundFetch.finish(taskId)
    }
  })

/**
 * Replaces the schedule. While the application is alive its events go to `onEvent` in place of the
 * registered task. Rejects with the scheduler's status when that cannot start.
 */
export const configureSchedule = async (
  settings: ScheduleSettings,
  onEvent: () => Promise<void>,
): Promise<void> => {
  await BackgroundFetch.configure(
    { ...settings, requiredNetworkType: BackgroundFetch.NETWORK_TYPE_ANY },
    taskId => void onEvent().finally(() => BackgroundFetch.finish(taskId)),
    taskId => BackgroundFetch.finish(taskId),
  )
}

export const stopSchedule = (): Promise<boolean> => BackgroundFetch.stop()
