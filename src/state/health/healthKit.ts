import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { Torvin } from '@/device/torvin'
import type { DailyCount, HealthPermission, HealthWorkout } from '@/device/torvinTypes'

interface ReadOptions {
  startDate: string
  /** Called if the read fails, which returns an empty list like a read without data. */
  onFailure?: (error: unknown) => void
}

export const healthKitPermissions = (
  hasSteps?: boolean,
  hasWorkouts?: boolean,
): { read: HealthPermission[] } => {
  const { StepCount, Wheelchair, Workout } = Torvin.Permissions
  return { read: [...(hasSteps ? [StepCount, Wheelchair] : []), ...(hasWorkouts ? [Workout] : [])] }
}

/**
 * Asks the member for the permissions, unless iOS has done so before. Returns undefined if the
 * request has failed.
 */
export const initHealthKit = async (
  hasSteps?: boolean,
  hasWorkouts?: boolean,
  { withBackgroundDelivery = false } = {},
): Promise<boolean | undefined> => {
  const complain = (error: unknown) => void console.error('initHealthKit error', error)
  try {
    const permissions = healthKitPermissions(hasSteps, hasWorkouts)
    const answer = await Torvin.getHealthKitPermissions(permissions, withBackgroundDelivery)
    storage.setItem(AsyncStorageConstants.HEALTH, String(answer)).catch(complain)
    return answer
  } catch (error) {
    return complain(error)
  }
}

/** Whether the member has answered the permission request. A refusal counts, stored as "false". */
export const hasHealthAnswer = async (): Promise<boolean> =>
  Boolean(await storage.getItem(AsyncStorageConstants.HEALTH))

export const getDailyCount = (options: ReadOptions): Promise<DailyCount[]> =>
  orEmpty(Torvin.getDailyCount(options.startDate), options)

export const getWorkoutDetails = (options: ReadOptions): Promise<HealthWorkout[]> =>
  orEmpty(Torvin.getWorkout(options.startDate).then(formatWorkoutData), options)

/** Sets the time zone offset that the phone had at the start of each workout, in hours. */
export const formatWorkoutData = (workouts: HealthWorkout[]): HealthWorkout[] => {
  for (const workout of workouts) {
    workout.timeZone = -new Date(workout.start).getTimezoneOffset() / 60 || 0
  }
  return workouts
}

const orEmpty = <Item>(read: Promise<Item[]>, { onFailure }: ReadOptions) =>
  read.catch(error => {
    onFailure?.(error)
    return []
  })
