import type { IsoDate } from './answers'
import type { Group } from './groups'

export interface RankingMetric {
  /** Counted from the highest score. */
  rank?: number
  /** Counted from the lowest score: the place in a race. */
  rankDesc?: number
  score?: number
  /** Places gained since the previous period. */
  progression?: number
}

export type RankingMetricName =
  'points' | 'distance' | 'duration' | 'climb' | 'steps' | 'activitiesCount'

/** A member in the rankings service, which names the fields differently than `User`. */
export interface RankingUser {
  _id: string
  firstName?: string
  lastName?: string
  picture?: string
  birthday?: IsoDate
  locations?: { country?: string }
  groups?: { group: string; rank?: string }[]
  /** false marks a deleted account; an absent field counts as active. */
  isActive?: boolean
}

export type RankingGroup = Pick<Group, '_id' | 'name' | 'parent' | 'display'>

/** A ranked member or group, with a place for each metric. */
export type RankingRow = {
  user?: RankingUser
  group?: RankingGroup
  membersCount?: { score?: number }
} & { [Metric in RankingMetricName | `${RankingMetricName}PerMembersCount`]?: RankingMetric }

/** The response for the row of one member or group. */
export interface SingleRanking {
  data: RankingRow
  meta?: { count?: number }
}
