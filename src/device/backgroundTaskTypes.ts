export interface ScheduleSettings {
  /** minutes */
  minimumFetchInterval: number
  stopOnTerminate: boolean
  startOnBoot: boolean
  /** The registered task runs while the application is closed. */
  enableHeadless: boolean
  requiresCharging: boolean
  requiresDeviceIdle: boolean
  requiresBatteryNotLow: boolean
  requiresStorageNotLow: boolean
}
