import type { Translate } from '../translate'
import { ActivityModel, type ActivityEntry } from './activityModel'
import { Cycling, Running, Swimming, Walking, Workout } from './sports'

export { ActivityModel, Cycling, Running, Swimming, Walking, Workout }
export type { ActivityEntry }

type ModelConstructor = new (entry: ActivityEntry, t: Translate) => ActivityModel

const models: Partial<Record<string, ModelConstructor>> = {
  Cycling,
  Running,
  Swimming,
  Walking,
  Workout,
}

/** `new Activity(type, ...)` returns an instance of the class for that sport. */
export const Activity = class {
  constructor(type: string | undefined, entry: ActivityEntry, t: Translate) {
    const Model = models[type ?? ''] ?? Workout
    return new Model(entry, t)
  }
} as new (type: string | undefined, entry: ActivityEntry, t: Translate) => ActivityModel
