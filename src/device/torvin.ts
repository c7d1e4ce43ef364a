import type { Quantity, WorkoutSampleTyped } from '@kingstinct/react-native-healthkit'
import {
  Permissions,
  toDailyCount,
  toLocalText,
  type DailyCount,
  type HealthBridge,
  type HealthPermission,
  type HealthWorkout,
} from './torvinTypes'
import { OTHER_WORKOUT, workoutTypes } from './workoutTypes'

type Library = typeof import('@kingstinct/react-native-healthkit')

const loadLibrary = (): Library => require('@kingstinct/react-native-healthkit')

const identifiers = {
  StepCount: 'HKQuantityTypeIdentifierStepCount',
  Wheelchair: 'HKQuantityTypeIdentifierPushCount',
  Workout: 'HKWorkoutTypeIdentifier',
} as const

/** The kinds of data that the member was asked for. A read of any other kind would be refused. */
let asked: HealthPermission[] = []
const listeners = new Set<() => void>()
let subscriptions: { remove: () => void }[] = []

/** Our layer over HealthKit. */
export const Torvin: HealthBridge = {
  Permissions,

  async getHealthKitPermissions({ read }, withBackgroundDelivery) {
    if (!read.length) return false
    const library = loadLibrary()
    if (!library.isHealthDataAvailable()) return false
    asked = read
    const toRead = read.map(kind => identifiers[kind])
    const isAnswered = await library.requestAuthorization({ toRead })
    if (withBackgroundDelivery) {
      await library.configureBackgroundTypes(toRead, library.UpdateFrequency.immediate)
      // `configureBackgroundTypes` has dropped the subscriptions.
      subscribeAnew()
    }
    return isAnswered
  },

  async getDailyCount(startDate) {
    const [steps, pushes] = await Promise.all([
      readDays('StepCount', 'Walking', new Date(startDate)),
      readDays('Wheelchair', 'Wheelchair', new Date(startDate)),
    ])
    return [...steps, ...pushes]
  },

  async getWorkout(startDate) {
    if (!asked.includes('Workout')) return []
    const workouts = await loadLibrary().queryWorkoutSamples({
      filter: { date: { startDate: new Date(startDate) } },
      limit: 0,
      ascending: true,
    })
    try {
      return workouts.map(workout => toWorkout(workout.toJSON()))
    } finally {
      for (const workout of workouts) workout.dispose()
    }
  },

  addListener(_event, listener) {
    listeners.add(listener)
    subscribeAnew()
    return () => {
      listeners.delete(listener)
      subscribeAnew()
    }
  },

  async stopDeliveries() {
    await loadLibrary().clearBackgroundTypes()
  },
}

const subscribeAnew = () => {
  for (const subscription of subscriptions) subscription.remove()
  subscriptions = (listeners.size ? asked : []).map(kind =>
    loadLibrary().subscribeToChanges(identifiers[kind], () => listeners.forEach(tell => tell())),
  )
}

/** Reads statistics, since only they count steps once when both phone and watch record them. */
const readDays = async (
  kind: 'StepCount' | 'Wheelchair',
  type: DailyCount['type'],
  startDate: Date,
): Promise<DailyCount[]> => {
  if (!asked.includes(kind)) return []
  const days = await loadLibrary().queryStatisticsCollectionForQuantity(
    identifiers[kind],
    ['cumulativeSum'],
    startDate,
    { day: 1 },
    { filter: { date: { startDate } }, unit: 'count' },
  )
  return days.flatMap(({ startDate: day, sumQuantity }) =>
    // A walk across the first midnight brings a sliver of the day before, which is not its total.
    day && day >= startDate && sumQuantity ? [toDailyCount(type, day, sumQuantity.quantity)] : [],
  )
}

const toWorkout = (workout: WorkoutSampleTyped): HealthWorkout => {
  const { duration, metadata, startDate, totalDistance, workoutActivityType } = workout
  const { WorkoutActivityType } = loadLibrary()
  const kind = WorkoutActivityType[workoutActivityType] as keyof typeof WorkoutActivityType
  return {
    type: workoutTypes[kind] ?? OTHER_WORKOUT,
    start: startDate.toISOString(),
    startDate: toLocalText(startDate),
    duration: Math.round(duration.quantity),
    distance: toMetres(totalDistance),
    climb: toMetres(metadata?.HKElevationAscended),
  }
}

/** The library gives every length in metres. */
const toMetres = (length?: Quantity) => length && Math.round(length.quantity)
