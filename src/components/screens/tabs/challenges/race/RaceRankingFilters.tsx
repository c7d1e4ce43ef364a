import { memo, useCallback, useMemo } from 'react'
import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { BoldText } from '@/shell/ui'
import { getClientFeatures, getSubgroupsFromGroup, getUserParentGroupId } from '@/state'
import { makeStyles, textOn, useTheme } from '@/theme'
import { useRead } from '@/utils/hooks'
import { toTitleCase } from '@/utils/text'
import { CountryFilterPicker, PickerContainer } from '../registration/CountryFilterPicker'
import { getAgeScheme, useRaceSwitch } from './raceReads'

export const ALL = 'all'

export const NO_FILTERS = { gender: ALL, category: ALL, country: ALL, groupChallenge: ALL }

export type RaceRankingFilterState = typeof NO_FILTERS

interface RaceRankingFiltersProps {
  filters: RaceRankingFilterState
  setActiveFilter: (filters: RaceRankingFilterState) => void
}

interface PickerProps {
  filters: RaceRankingFilterState
  handleChangeFilter: (key: keyof RaceRankingFilterState, value?: string) => void
}

export const RaceRankingFilters = memo(function RaceRankingFilters({
  filters,
  setActiveFilter,
}: RaceRankingFiltersProps) {
  const styles = useStyles()
  const { grey60, grey80, white } = useTheme().colors
  const t = useTranslation()
  const picker: PickerProps = {
    filters,
    handleChangeFilter: (key, value = ALL) => setActiveFilter({ ...filters, [key]: value }),
  }
  return (
    <View style={styles.filters}>
      <View role="radiogroup" style={styles.row}>
        {GENDERS.map(([value, label]) => {
          const isChosen = filters.gender === value
          return (
            <Pressable
              key={value}
              aria-checked={isChosen}
              hitSlop={4}
              onPress={() => picker.handleChangeFilter('gender', value)}
              role="radio"
              style={[styles.pill, isChosen && styles.chosen]}
            >
              <BoldText color={isChosen ? textOn(grey60, white) : grey80} numberOfLines={1}>
                {toTitleCase(t(label))}
              </BoldText>
            </Pressable>
          )
        })}
      </View>
      <View style={styles.row}>
        {useRaceSwitch('ageCategories') && <AgeCategoryFilter {...picker} />}
        {useRaceSwitch('group') && <SubGroupFilter {...picker} />}
        {useRaceSwitch('country') && <CountryFilterPicker {...picker} />}
      </View>
    </View>
  )
})

const GENDERS = [
  [ALL, 'ds-challenges.race.filters_gender_general'],
  ['F', 'ds-challenges.race.filters_gender_woman'],
  ['M', 'ds-challenges.race.filters_gender_man'],
] as const

export const AgeCategoryFilter = ({ filters, handleChangeFilter }: PickerProps) => {
  const t = useTranslation()
  const bands = getAgeScheme(useSelector(getClientFeatures).ageCategories)?.GET_CATEGORIES
  const all = t('ds-challenges.race.filters_age_general')
  const items = useMemo(
    () => [
      { label: all, value: ALL },
      ...(bands ?? []).map(band => ({ label: band, value: band })),
    ],
    [all, bands],
  )
  return (
    <PickerContainer>
      <PickerSelectField
        activeItem={filters.category}
        inputPlaceholder={t('ds-challenges.race.filters_age_placeholder')}
        pickerItems={items}
        setActiveItem={value => handleChangeFilter('category', value)}
      />
    </PickerContainer>
  )
}

export const SubGroupFilter = ({ filters, handleChangeFilter }: PickerProps) => {
  const t = useTranslation()
  const groupId = useSelector(getUserParentGroupId)
  const { value: groups } = useRead(
    useCallback(async () => (groupId ? getSubgroupsFromGroup({ groupId }) : undefined), [groupId]),
  )
  const all = t('ds-challenges.race.filters_age_general')
  const items = useMemo(
    () =>
      groups
        ? [
            { label: all, value: ALL },
            ...groups.map(({ _id, name }) => ({ label: name ?? '', value: _id })),
          ]
        : [],
    [all, groups],
  )
  return (
    <PickerContainer>
      <PickerSelectField
        activeItem={filters.groupChallenge}
        inputPlaceholder={t('ds-challenges.race.filters_group_children_placeholder')}
        pickerItems={items}
        setActiveItem={value => handleChangeFilter('groupChallenge', value)}
      />
    </PickerContainer>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  filters: { gap: 12, paddingHorizontal: 20, paddingTop: 4 },
  row: { flexDirection: 'row', gap: 8 },
  pill: {
    alignItems: 'center',
    borderRadius: 18,
    flex: 1,
    justifyContent: 'center',
    minHeight: 36,
  },
  chosen: { backgroundColor: colors.grey60 },
}))
