import { useMemo } from 'react'
import { useTranslation } from '@/i18n'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { box } from '@/shell/ui'
import { listCountries } from '@/utils/listCountries'

interface CountryFilterPickerProps {
  filters: { country?: string }
  handleChangeFilter: (key: 'country', value: string | undefined) => void
  /** Adds an option for all countries, with the value "all". */
  withAllLabel?: boolean
  /** Adds an empty option, for no country. */
  withNullValue?: boolean
}

export const CountryFilterPicker = ({
  filters,
  handleChangeFilter,
  withAllLabel = true,
  withNullValue = false,
}: CountryFilterPickerProps) => {
  const t = useTranslation()
  const allLabel = t('ds-challenges.race.filters_country_general')
  const items = useMemo(
    () => [
      ...(withNullValue ? [{ label: '', value: undefined }] : []),
      ...(withAllLabel ? [{ label: allLabel, value: 'all' }] : []),
      ...listCountries(),
    ],
    [allLabel, withAllLabel, withNullValue],
  )
  return (
    <PickerContainer>
      <PickerSelectField<string | undefined>
        activeItem={filters.country}
        inputPlaceholder={t('ds-challenges.race.filters_country_placeholder')}
        pickerItems={items}
        setActiveItem={value => handleChangeFilter('country', value)}
      />
    </PickerContainer>
  )
}

export const PickerContainer = box({ flex: 1, minHeight: 50, position: 'relative' })
