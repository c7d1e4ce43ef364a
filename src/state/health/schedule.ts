import { isAndroid } from '@/config/platform'
import { configureSchedule, stopSchedule } from '@/device/backgroundTask'

let isScheduled = false

/** Whether this process has set up the schedule, and so receives its events. */
export const hasSchedule = (): boolean => isScheduled

/**
 * Schedules background runs on Android: every 15 minutes at most, also after a restart of the
 * phone.
 */
export const fetchInBackground = async ({
  enableHeadless = false,
  callbackFunction = async () => {},
} = {}): Promise<void> => {
  if (!isAndroid) return
  isScheduled = true
  try {
    const settings = {
      minimumFetchInterval: 15,
      stopOnTerminate: false,
      startOnBoot: true,
      enableHeadless,
      requiresCharging: false,
      requiresDeviceIdle: false,
      requiresBatteryNotLow: false,
      requiresStorageNotLow: false,
    }
    await configureSchedule(settings, callbackFunction)
  } catch (failure) {
    isScheduled = false
    if (failure instanceof Error) console.error('Background Fetch error configure', failure)
    else console.error('Background Fetch failed to start', failure)
  }
}

/** Stops the background runs. Returns whether that worked. */
export const stopBackgroundFetch = async ({
  onSuccess,
  onFailure,
}: { onSuccess?: () => void; onFailure?: () => void } = {}): Promise<boolean> => {
  isScheduled = false
  const hasStopped = !isAndroid || (await stopSchedule().catch(() => false))
  if (hasStopped) onSuccess?.()
  else onFailure?.()
  return hasStopped
}
