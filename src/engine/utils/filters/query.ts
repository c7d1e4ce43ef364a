import { dayjs } from '@/config/dates'
import type { LeaderboardOptions } from '../records'
import type { LeaderboardFilters } from './choice'
import { GroupingValues, isAllSports } from './constants'

interface Groups {
  /** The group whose teams or members are ranked. */
  userParentGroupId?: string
  /** A team whose members are ranked. */
  subGroupId?: string
}

/**
 * Builds the query for the rankings service. With a `challengeId`, this also sets `sport` to "all"
 * and `period` to "none" in the given `filters`, since a challenge has its own sport and period.
 */
export function parseFilters({
  filters,
  sportFilters,
  challengeId,
  ...groups
}: Groups & {
  filters: LeaderboardFilters
  sportFilters?: LeaderboardOptions
  challengeId?: string
}) {
  if (challengeId) Object.assign(filters, { period: 'none', sport: 'all' })
  const { sport, grouping, period, sort, calculationMethod } = filters
  if (!sport) throw new Error('A leaderboard needs a sport')

  const sportKey = !sportFilters || sportFilters[sport] ? 'sport' : 'sportCategory'
  const perMember = calculationMethod === 'total' ? '' : (calculationMethod ?? '')
  return {
    [sportKey]: isAllSports(sport) ? undefined : sport,
    ...(challengeId
      ? getChallengeRankingGroupingConfig({ groupingName: grouping, challengeId, ...groups })
      : getGroupingQuery(grouping, groups)),
    ...getPeriodQuery(period),
    sort: sort && `-${sort}${perMember}`,
  }
}

export function getChallengeRankingGroupingConfig({
  groupingName,
  userParentGroupId,
  subGroupId,
  challengeId,
}: Groups & { groupingName?: string; challengeId: string }) {
  switch (groupingName) {
    case GroupingValues.GROUPS_TOP_PARENT:
      return { rankingType: 'groups', subgroup: false, challengeId }
    case GroupingValues.GROUPS_CHILDREN:
      return {
        rankingType: 'groups',
        topParentChallenge: userParentGroupId,
        challengeId,
        subgroup: true,
      }
    case GroupingValues.ALL_GROUPS_CHILDREN:
      return { rankingType: 'groups', subgroup: true, challengeId }
    case GroupingValues.USERS:
      return {
        rankingType: 'users',
        challengeId,
        ...(subGroupId
          ? { groupChallenge: subGroupId }
          : { topParentChallenge: userParentGroupId }),
      }
    case GroupingValues.ALL_USERS:
      return { rankingType: 'users', challengeId }
    default:
      return {}
  }
}

function getGroupingQuery(grouping: string | undefined, { userParentGroupId, subGroupId }: Groups) {
  switch (grouping) {
    case GroupingValues.GROUPS_TOP_PARENT:
      return { rankingType: 'groups', subgroup: false }
    case GroupingValues.GROUPS_CHILDREN:
      return { rankingType: 'groups', parent: userParentGroupId, subgroup: true }
    case GroupingValues.ALL_GROUPS_CHILDREN:
      return { rankingType: 'groups', subgroup: true }
    case GroupingValues.USERS:
      return {
        rankingType: 'users',
        ...(subGroupId ? { group: subGroupId } : { topParent: userParentGroupId }),
      }
    case GroupingValues.ALL_USERS:
      return { rankingType: 'users' }
    default:
      return {}
  }
}

/** Weeks are ISO weeks with their ISO week year. January is month 0. */
function getPeriodQuery(period: string | undefined) {
  const now = dayjs()
  const week = (day: typeof now) => ({
    week: day.isoWeek(),
    year: day.isoWeekYear(),
    progress: 'week',
  })
  const month = (day: typeof now) => ({ month: day.month(), year: day.year(), progress: 'month' })
  switch (period) {
    case 'week':
      return week(now)
    case 'lastWeek':
      return week(now.subtract(7, 'day'))
    case 'month':
      return month(now)
    case 'lastMonth':
      return month(now.subtract(1, 'month'))
    case 'year':
      return { year: now.year(), progress: 'year' }
    case 'lastYear':
      return { year: now.year() - 1, progress: 'year' }
    default:
      return {}
  }
}
