import { dayjs } from '@/config/dates'

export const Permissions = {
  StepCount: 'StepCount',
  Wheelchair: 'Wheelchair',
  Workout: 'Workout',
} as const

export type HealthPermission = keyof typeof Permissions

/** The steps of one day, or its pushes in a wheelchair. */
export type DailyCount = {
  type: 'Walking' | 'Wheelchair'
  /** The day's midnight in local time, "YYYY-MM-DD HH-mm-ss". */
  startDate: string
  value: number
  /** Hours east of UTC. */
  timeZone: number
}

export type HealthWorkout = {
  /** One of `SPORTS`. */
  type: string
  /** ISO text in UTC. */
  start: string
  /** The same moment in local time, "YYYY-MM-DD HH-mm-ss". */
  startDate: string
  /** seconds */
  duration: number
  /** metres */
  distance?: number
  /** metres */
  climb?: number
  /** Hours east of UTC. Added by whoever sends the workout. */
  timeZone?: number
}

/** The health store of iOS. Reads begin at a local midnight, given as ISO text, and may reject. */
export interface HealthBridge {
  Permissions: typeof Permissions
  /** True once the member has answered, whatever the answer: iOS keeps that to itself. */
  getHealthKitPermissions: (
    permissions: { read: HealthPermission[] },
    withBackgroundDelivery: boolean,
  ) => Promise<boolean>
  getDailyCount: (startDate: string) => Promise<DailyCount[]>
  getWorkout: (startDate: string) => Promise<HealthWorkout[]>
  /** Calls `listener` whenever there is new data. Returns a function that removes it. */
  addListener: (event: 'HKEvent', listener: () => void) => () => void
  /** Stops new data from waking the application. */
  stopDeliveries: () => Promise<void>
}

export const toLocalText = (moment: Date | string): string =>
  dayjs(moment).format('YYYY-MM-DD HH-mm-ss')

export const toDailyCount = (type: DailyCount['type'], day: Date, value: number): DailyCount => ({
  type,
  startDate: `${dayjs(day).format('YYYY-MM-DD')} 00-00-00`,
  value: Math.round(value),
  timeZone: dayjs(day).utcOffset() / 60 || 0,
})
