import type { LeaderboardFeatures, LeaderboardOptions } from '../records'
import type { Translate } from '../translate'
import { GroupingValues } from './constants'

export interface SportOption {
  value: string
  label: string
}

export interface FilterOption extends SportOption {
  key: string
  isEnabled: boolean
}

export interface FilterSection {
  label: string
  key: 'grouping' | 'period' | 'sort' | 'calculationMethod'
  options: FilterOption[]
}

/** Everything that the filter panel offers. */
export function buildFilterConfig({
  featureConfig,
  hasLiteFeatures,
  groupParent,
  t,
}: {
  featureConfig: LeaderboardFeatures | null | undefined
  hasLiteFeatures?: boolean
  /** The member's company. */
  groupParent?: unknown
  t: Translate
}) {
  const buildSection = (key: FilterSection['key']): FilterSection => ({
    label: t(`ds-filters.label.${key.toLowerCase()}`),
    key,
    options: listOptions(featureConfig?.[key], t),
  })
  const grouping = buildSection('grouping')
  const hidden: string[] = [
    ...(hasLiteFeatures ? [GroupingValues.GROUPS_TOP_PARENT] : []),
    ...(groupParent ? [] : [GroupingValues.ALL_GROUPS_CHILDREN, GroupingValues.GROUPS_CHILDREN]),
  ]
  return {
    sport: listSports(featureConfig?.sport, t),
    sportCategory: listSports(featureConfig?.sportCategory, t),
    grouping: { ...grouping, options: grouping.options.filter(({ key }) => !hidden.includes(key)) },
    period: buildSection('period'),
    sort: buildSection('sort'),
    calculationMethod: buildSection('calculationMethod'),
  }
}

const listKeys = (options: LeaderboardOptions | null | undefined) =>
  Object.keys(options ?? {}).filter(key => key !== 'default')

/** "All" first, the others by name. */
const listSports = (options: LeaderboardOptions | undefined, t: Translate): SportOption[] =>
  listKeys(options)
    .map(key => ({ value: key, label: t(`ds-filters.types.${key.toLowerCase()}`) }))
    .sort(
      (one, other) =>
        Number(other.value === 'All') - Number(one.value === 'All') ||
        one.label.localeCompare(other.label),
    )

const listOptions = (options: LeaderboardOptions | undefined, t: Translate): FilterOption[] =>
  listKeys(options).map(key => ({
    key,
    value: key,
    label: t(`ds-filters.label.${key}`),
    isEnabled: Boolean(options?.[key]),
  }))
