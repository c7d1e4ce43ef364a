import type { IsoDate } from './answers'
import type { Group } from './groups'

export interface RankingMetric {
  /** Counted from the highest score. */
  rank?: number
  /** Counted from the lowest score: the place in a race. */
  rankDesc?: number
  score?: number
  /** Places won since the period before. */
  progression?: number
}

export type RankingMetricName =
  'points' | 'distance' | 'duration' | 'climb' | 'steps' | 'activitiesCount'

/** The rankings service spells names in its own way. */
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

/** What reading the row of one member or group answers. */
export interface SingleRanking {
  data: RankingRow
  meta?: { count?: number }
}
