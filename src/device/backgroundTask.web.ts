import { simulate } from './simulation'

/** `device.runBackgroundTask()` stands in for the system's scheduler. */
export const registerBackgroundTask = (task: () => Promise<void>): void => {
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    simulate({ runBackgroundTask: task })
  }
}
