/** What the rows of a leaderboard are. */
export const GroupingValues = {
  /** The client's companies. */
  GROUPS_TOP_PARENT: 'groupsTopParent',
  /** The teams of the member's company. */
  GROUPS_CHILDREN: 'groupsChildren',
  /** The teams of all companies. */
  ALL_GROUPS_CHILDREN: 'allGroupsChildren',
  /** The members of the member's company, or of one team. */
  USERS: 'users',
  /** All members of the client. */
  ALL_USERS: 'allUsers',
} as const
export type GroupingValue = (typeof GroupingValues)[keyof typeof GroupingValues]

/** Calculation methods that each grouping allows. The first is the fallback. */
export const calculationMethodRestrictionsFromGrouping: Record<string, readonly string[]> = {
  users: ['total'],
  allUsers: ['total'],
  groupsChildren: ['total', 'PerMembersCount'],
  groupsTopParent: ['total', 'PerMembersCount'],
  allGroupsChildren: ['total', 'PerMembersCount'],
}

/** Sorts that each sport or category allows. The first is the fallback. */
export const sortRestrictionsFromSport: Record<string, readonly string[]> = {
  All: ['points', 'activitiesCount'],
  Running: ['points', 'distance', 'activitiesCount', 'climb'],
  Cycling: ['points', 'distance', 'activitiesCount', 'climb'],
  Swimming: ['points', 'distance', 'activitiesCount'],
  Walking: ['points', 'steps'],
  Treadmill: ['points', 'distance', 'activitiesCount'],
  IndoorCycling: ['points', 'distance', 'activitiesCount'],
  Hiking: ['points', 'distance', 'climb', 'activitiesCount'],
  dailyCategory: ['points', 'steps'],
  runningCategory: ['points', 'distance', 'activitiesCount'],
  cyclingCategory: ['points', 'distance', 'activitiesCount'],
  swimmingCategory: ['points', 'distance', 'activitiesCount'],
  walkingCategory: ['points', 'distance', 'activitiesCount'],
}

export const isAllSports = (sport: string) => sport.toLowerCase() === 'all'

/**
 * The metrics that can order a leaderboard of this sport or category. A sport that the table lacks
 * has those of "All".
 */
export const getAllowedSorts = (
  sport = 'All',
  table = sortRestrictionsFromSport,
): readonly string[] => table[sport] ?? table.All ?? []
