import { View } from 'react-native'
import type { SportOption } from '@/engine/utils/filters'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { TitledSection } from './filterSections'
import { LeaderboardFiltersFooter } from './LeaderboardFiltersFooter'
import {
  LeaderboardFiltersPanel,
  type FilterChoices,
  type LeaderboardFilterOptions,
} from './LeaderboardFiltersPanel'

interface LeaderboardFiltersModalProps extends FilterChoices {
  isVisible: boolean
  onClose: () => void
  /** Called when the member confirms the filters. */
  callback: () => void
  contentFilter: LeaderboardFilterOptions
  sportOptions: SportOption[]
}

/** Has no state of its own: the view handles each choice and passes the new filters back. */
export const LeaderboardFiltersModal = ({
  callback,
  contentFilter,
  isVisible,
  onClose,
  sportOptions,
  ...choices
}: LeaderboardFiltersModalProps) => {
  const t = useTranslation()
  // A challenge's filters contain "all" where the options have "All".
  const sport = choices.selectedFilters.sport?.toLowerCase()
  const sportSection = sportOptions.length > 1 && (
    <TitledSection title={t('ds-filters.label.sport')}>
      <View>
        <PickerSelectField
          activeItem={sportOptions.find(({ value }) => value.toLowerCase() === sport)?.value}
          inputPlaceholder={t('ds-filters.sport.placeholder')}
          pickerItems={sportOptions}
          setActiveItem={value => choices.onFiltersChange({ key: 'sport', value })}
        />
      </View>
    </TitledSection>
  )
  return (
    <AppModal
      closable={false}
      isVisible={isVisible}
      label={t('ds-leaderboard.filterbutton.title')}
      onClose={onClose}
      withOverflowHidden
    >
      <LeaderboardFiltersPanel
        {...choices}
        content={contentFilter}
        footerComponent={<LeaderboardFiltersFooter onClose={onClose} onSubmit={callback} />}
        selectSportComponent={sportSection}
      />
    </AppModal>
  )
}
