import { applyFiltersRestrictions, getDefaultSelectedFilters } from './choice'
import {
  calculationMethodRestrictionsFromGrouping,
  GroupingValues,
  sortRestrictionsFromSport,
} from './constants'
import { buildGroupingHierarchy } from './hierarchy'
import { buildFilterConfig } from './panel'
import { parseFilters } from './query'

export type { LeaderboardFilters } from './choice'
export { getAllowedSorts, GroupingValues, type GroupingValue } from './constants'
export type { FilterOption, FilterSection, SportOption } from './panel'
export { getChallengeRankingGroupingConfig } from './query'

export const filtersUtils = {
  getDefaultSelectedFilters,
  buildFilterConfig,
  parseFilters,
  applyFiltersRestrictions,
  buildGroupingHierarchy,
  constants: {
    GroupingValues,
    calculationMethodRestrictionsFromGrouping,
    sortRestrictionsFromSport,
  },
}
