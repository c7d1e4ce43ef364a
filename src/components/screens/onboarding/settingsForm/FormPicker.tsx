import { useMemo } from 'react'
import { View } from 'react-native'
import type { Choice } from '@/device/choiceListTypes'
import { useTranslation } from '@/i18n'
import { PickerSelectField } from '@/shell/kit/PickerSelectField/PickerSelectField'
import { getThemeToken, makeStyles, textOn } from '@/theme'

interface FormPickerProps {
  choices: readonly Choice<string>[]
  /** The translation key of the floating label. */
  placeholder?: string
  value?: string | null
  /** Called with null for the empty row. */
  onPick: (value: string | null) => void
}

/** A question of the form. Its list starts with an empty row, which stands for no choice. */
export const FormPicker = ({ choices, onPick, placeholder, value = null }: FormPickerProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const items = useMemo<Choice<string | null>[]>(
    () => [{ label: '', value: null }, ...choices],
    [choices],
  )
  return (
    <View style={styles.box}>
      <PickerSelectField
        activeItem={value}
        inputPlaceholder={placeholder && t(placeholder)}
        labelStyle={styles.label}
        pickerItems={items}
        setActiveItem={onPick}
        valueStyle={styles.value}
      />
    </View>
  )
}

const useStyles = makeStyles(theme => {
  const { colors, fontColor } = theme
  // The themes spell the key "bakcgroundColor".
  const ground = getThemeToken(
    theme,
    'onboarding.changeUserSettingsForm.picker.bakcgroundColor',
    colors.white,
  )
  return {
    box: { backgroundColor: ground, borderRadius: 10, minHeight: 48, width: '80%' },
    label: { color: textOn(ground, fontColor.secondary) },
    value: { color: textOn(ground, getThemeToken(theme, 'picker.fontColor', colors.grey80)) },
  }
})
