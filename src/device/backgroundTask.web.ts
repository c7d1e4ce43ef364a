import { simulate } from './simulation'

/** `device.runBackgroundTask()` stands in for the system's scheduler. */
export const registerBackgroundTask = (task: () => Promise<void>): void =>
  simulate({ runBackgroundTask: task })
