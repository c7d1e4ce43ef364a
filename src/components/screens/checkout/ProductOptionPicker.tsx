import { StyleSheet } from 'react-native'
import type { Choice } from '@/device/choiceListTypes'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { PickerContainer } from './containers'

interface ProductOptionPickerProps {
  items: readonly Choice<string>[]
  activeItem: string
  hasError: boolean
  inputPlaceholder: string
  setError: (hasError: boolean) => void
  /** Called with `undefined` for the blank entry. */
  handleProductTypeChange: (value: string | undefined) => void
}

export const ProductOptionPicker = ({
  handleProductTypeChange,
  items,
  setError,
  ...field
}: ProductOptionPickerProps) => (
  <PickerContainer style={styles.picker}>
    <PickerSelectField<string | undefined>
      {...field}
      pickerItems={items}
      placeholder={{ label: '' }}
      setActiveItem={value => {
        setError(false)
        handleProductTypeChange(value)
      }}
    />
  </PickerContainer>
)

const styles = StyleSheet.create({ picker: { marginBottom: 8 } })
