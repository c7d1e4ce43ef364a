import type { ScheduleSettings } from './backgroundTaskTypes'
import { changePhone, phone } from './simulatedPhone'
import { simulate } from './simulation'

let handleEvent: (() => Promise<void>) | undefined

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({ fireSchedule: async () => handleEvent?.(), getSchedule: () => phone.schedule })
}

/** `device.runBackgroundTask()` stands in for the system's scheduler. */
export const registerBackgroundTask = (task: () => Promise<void>): void => {
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    simulate({ runBackgroundTask: task })
  }
}

/** `device.fireSchedule()` brings an event. */
export const configureSchedule = async (
  schedule: ScheduleSettings,
  onEvent: () => Promise<void>,
): Promise<void> => {
  handleEvent = onEvent
  changePhone({ schedule })
}

export const stopSchedule = async (): Promise<boolean> => {
  handleEvent = undefined
  changePhone({ schedule: undefined })
  return true
}
