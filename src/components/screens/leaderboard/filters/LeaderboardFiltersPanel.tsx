import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { FilterSection, LeaderboardFilters } from '@/engine/utils/filters'
import { CalculationMethodFilter, GroupingFilter, PeriodFilter, SortFilter } from './filterSections'

export type LeaderboardFilterOptions = Partial<Record<FilterSection['key'], FilterSection>>

export interface FilterChange {
  key: FilterSection['key'] | 'sport'
  value: string
}

export interface FilterChoices {
  selectedFilters: LeaderboardFilters
  onFiltersChange: (change: FilterChange) => void
  isGroupingDisplayed?: boolean
  sortRestrictionsFromSport?: Record<string, readonly string[]>
}

interface LeaderboardFiltersPanelProps extends FilterChoices {
  content: LeaderboardFilterOptions
  selectSportComponent?: ReactNode
  /** Stays visible below the sections, which scroll. */
  footerComponent?: ReactNode
  isFullHeight?: boolean
}

export const LeaderboardFiltersPanel = ({
  content: { calculationMethod, grouping, period, sort },
  footerComponent,
  isFullHeight = false,
  isGroupingDisplayed = true,
  onFiltersChange,
  selectedFilters,
  selectSportComponent,
  sortRestrictionsFromSport,
}: LeaderboardFiltersPanelProps) => {
  const inputsOf = (content: FilterSection) => ({
    content,
    onChange: (key: FilterSection['key'], value: string) => onFiltersChange({ key, value }),
    selected: selectedFilters[content.key],
  })
  return (
    <View style={[styles.panel, isFullHeight && styles.full]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.sections}>
        {grouping && isGroupingDisplayed && <GroupingFilter {...inputsOf(grouping)} />}
        {selectSportComponent}
        {period && <PeriodFilter {...inputsOf(period)} />}
        {sort && (
          <SortFilter
            {...inputsOf(sort)}
            selectedSport={selectedFilters.sport}
            sortRestrictionsFromSport={sortRestrictionsFromSport}
          />
        )}
        {calculationMethod && (
          <CalculationMethodFilter
            {...inputsOf(calculationMethod)}
            selectedGrouping={selectedFilters.grouping}
          />
        )}
      </ScrollView>
      {footerComponent}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1 },
  full: { height: '100%' },
  sections: { gap: 24, padding: 24 },
})
