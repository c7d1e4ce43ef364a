import type { LeaderboardFeatures } from '../records'
import { withoutNulls } from '../values'
import {
  calculationMethodRestrictionsFromGrouping,
  getAllowedSorts,
  sortRestrictionsFromSport,
} from './constants'

/** The filters that a member has chosen for a leaderboard. */
export interface LeaderboardFilters {
  /** A sport type ("Running"), a category ("runningCategory") or "All". */
  sport?: string
  grouping?: string
  period?: string
  sort?: string
  calculationMethod?: string
  /** Display switches of the client, passed on. */
  display?: LeaderboardFeatures['display']
}

export const getDefaultSelectedFilters = ({
  featureConfig,
}: {
  featureConfig: LeaderboardFeatures | null | undefined
}): LeaderboardFilters =>
  withoutNulls({
    sport: featureConfig?.sport?.default,
    grouping: featureConfig?.grouping?.default,
    period: featureConfig?.period?.default,
    sort: featureConfig?.sort?.default,
    calculationMethod: featureConfig?.calculationMethod?.default,
    display: featureConfig?.display ?? {},
  })

/** Returns the filters after a change, with a sort and calculation method that the others allow. */
export function applyFiltersRestrictions({
  filters,
  hasPointsUnit = true,
  sortRestrictions = sortRestrictionsFromSport,
}: {
  filters: LeaderboardFilters
  hasPointsUnit?: boolean
  sortRestrictions?: Record<string, readonly string[]>
}): LeaderboardFilters {
  const { grouping = '', calculationMethod = '', sport, sort = '' } = filters
  const methods = calculationMethodRestrictionsFromGrouping[grouping] ?? ['total']
  const sorts = getAllowedSorts(sport, sortRestrictions)
  const firstSort = sorts.find(allowed => hasPointsUnit || allowed !== 'points')
  return {
    ...filters,
    calculationMethod: methods.includes(calculationMethod) ? calculationMethod : methods[0],
    sort: sorts.includes(sort) ? sort : firstSort,
  }
}
