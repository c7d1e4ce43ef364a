import BackgroundFetch from 'react-native-background-fetch'

/**
 * Android runs the task now and then, also when no screen is open. It has to be registered while
 * the code loads, since the system may start the code for the task alone.
 */
export const registerBackgroundTask = (task: () => Promise<void>): void =>
  BackgroundFetch.registerHeadlessTask(async ({ taskId, timeout }) => {
    try {
      // With "timeout" the system tells that it has waited long enough.
      if (!timeout) await task()
    } finally {
      BackgroundFetch.finish(taskId)
    }
  })
