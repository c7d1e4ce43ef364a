import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { useFilterColors } from '../useFilterColors'
import { FilterIcon } from './FilterIcon'
import { LeaderboardSearchInput } from './LeaderboardSearchInput'

export interface LeaderboardHeaderActionsProps {
  /** "groups" or "users". */
  rankingType: string
  searchValue?: string
  setSearchValue: (text: string | undefined) => void
  setIsModalVisible: (isVisible: boolean) => void
  isFiltersDisplayed?: boolean
}

/** The filter button and the search, which takes the whole row while it is open. */
export const LeaderboardHeaderActions = ({
  isFiltersDisplayed = true,
  rankingType,
  searchValue,
  setIsModalVisible,
  setSearchValue,
}: LeaderboardHeaderActionsProps) => {
  const { content, ground } = useFilterColors()
  const t = useTranslation()
  const [isSearchOpen, setIsSearchOpen] = useState(false)
  return (
    <View style={styles.row}>
      {isFiltersDisplayed && !isSearchOpen && (
        <Pressable
          hitSlop={6}
          onPress={() => setIsModalVisible(true)}
          role="button"
          style={[styles.pill, { backgroundColor: ground }]}
        >
          <FilterIcon circleColor={ground} color={content} height={32} width={32} />
          <BoldText color={content}>{t('ds-leaderboard.filterbutton.title')}</BoldText>
        </Pressable>
      )}
      <LeaderboardSearchInput
        {...{ isSearchOpen, searchValue, setIsSearchOpen, setSearchValue }}
        color={content}
        placeholderText={t(`ds-filters.search.placeholder.${rankingType}`)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'flex-end',
    marginLeft: 16,
    // Extends the buttons over the header's empty right slot.
    marginRight: -32,
    zIndex: 1,
  },
  pill: {
    alignItems: 'center',
    borderRadius: 999,
    flexDirection: 'row',
    paddingLeft: 4,
    paddingRight: 16,
  },
})
