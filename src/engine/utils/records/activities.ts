import type { IsoDate } from './answers'

/** An activity: a workout, or a day's steps. */
export interface ActivityRecord {
  _id?: string
  /** "Running", "Walking" and the other sport types */
  type: string
  /** Servers write ISO strings, the application UTC milliseconds. */
  date?: IsoDate | number
  /** metres */
  distance?: number
  /** seconds */
  duration?: number
  /** metres */
  climb?: number
  descent?: number
  steps?: number
  points?: number
  /** Whether this record is the total of its day. */
  isDaily?: boolean
  isUserCreated?: boolean
  isValid?: boolean
  /** Why it was refused: error codes. */
  issues?: string[]
  /** The tracker that the activity comes from. */
  app?: { name?: string; label?: string }
  /** offset from UTC in minutes */
  timezone?: number
  /** id of the member */
  uid?: string
}

/** The request body for a new activity: the record as its source delivers it. */
export type PushedActivity = Partial<ActivityRecord> & {
  /** Health stores add fields of their own. */
  [field: string]: unknown
}

/** Whether the member may add an activity by hand today, by activity type. */
export type ManualActivityPermissions = Record<string, { canBeCreated?: boolean }>

/** Two colours for each sport type in lower case; the key + "-dark" holds those of the dark mode. */
export type ActivityGradients = Record<string, string[]>

export interface ActivityAggregation {
  type: string
  count?: number
  steps?: number
}

export interface UserStats {
  pointsSum?: number
  distanceSum?: number
  aggregations?: ActivityAggregation[]
}

export interface CoinStats {
  allPointsSum?: number
  coinsSum?: number
  distanceSum?: number
  stepsSum?: number
}
