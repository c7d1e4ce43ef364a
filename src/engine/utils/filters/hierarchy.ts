import type { GroupingHierarchy, LeaderboardOptions } from '../records'
import { GroupingValues } from './constants'

const LEVELS = [
  { grouping: GroupingValues.GROUPS_TOP_PARENT, level: 1 },
  { grouping: GroupingValues.ALL_USERS, level: 2 },
  { grouping: GroupingValues.ALL_GROUPS_CHILDREN, level: 2 },
  { grouping: GroupingValues.GROUPS_CHILDREN, level: 2 },
  { grouping: GroupingValues.USERS, level: 3 },
]

export function buildGroupingHierarchy({
  groupingConfig,
  groupingHierachyConfig,
}: {
  groupingConfig?: LeaderboardOptions
  /** A client's own hierarchy. */
  groupingHierachyConfig?: GroupingHierarchy
}): GroupingHierarchy {
  if (groupingHierachyConfig) return groupingHierachyConfig
  if (!groupingConfig) throw new Error('A leaderboard needs groupings')

  const kept = LEVELS.filter(({ grouping }) => groupingConfig[grouping] === true)
  return Object.fromEntries(
    kept.map(({ grouping, level }) => [
      grouping,
      {
        next: kept.find(other => other.level > level)?.grouping,
        previous: kept.findLast(other => other.level < level)?.grouping,
      },
    ]),
  )
}
