import { useMemo, useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import { ChoiceList } from '@/device/ChoiceList'
import type { Choice } from '@/device/choiceListTypes'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { getThemeToken, Text, textOn, useTheme } from '@/theme'
import { ChevronIcon } from '../FormInput/fieldDrawings'
import { LARGEST_SCALE } from '../FormInput/FloatingLabel'

interface PickerSelectFieldProps<Value> {
  pickerItems: readonly Choice<Value>[]
  activeItem?: Value
  setActiveItem: (value: Value) => void
  /** An option before the items, shown while none of them is chosen. */
  placeholder?: Partial<Choice<Value>>
  /** A label above the chosen item. */
  inputPlaceholder?: string
  /** Gives the field the error colour while its list is closed. */
  hasError?: boolean
  isDisabled?: boolean
  labelStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** A field that shows the chosen item and opens the system's list of all items. */
export const PickerSelectField = <Value,>({
  pickerItems,
  activeItem,
  setActiveItem,
  placeholder,
  inputPlaceholder,
  hasError = false,
  isDisabled = false,
  labelStyle,
  valueStyle,
}: PickerSelectFieldProps<Value>) => {
  const theme = useTheme()
  const { colors, fontBold, fontColor } = theme
  const t = useTranslation()
  const [isOpen, setIsOpen] = useState(false)

  const { label: emptyLabel, value: emptyValue } = placeholder ?? {}
  const choices = useMemo(() => {
    const hasOwnRow = pickerItems.some(({ value }) => value === emptyValue)
    if (emptyLabel === undefined || hasOwnRow) return pickerItems
    return [{ label: emptyLabel, value: emptyValue as Value }, ...pickerItems]
  }, [emptyLabel, emptyValue, pickerItems])
  const chosen = pickerItems.find(({ value }) => value === activeItem)
  const isFilled = Boolean(activeItem) || activeItem === 0

  const closedColor = hasError ? colors.error : colors.grey40
  return (
    <>
      <View
        style={[
          styles.field,
          { borderColor: isOpen ? colors.primary : closedColor },
          inputPlaceholder ? styles.belowLabel : null,
        ]}
      >
        <Text
          aria-hidden
          maxFontSizeMultiplier={LARGEST_SCALE}
          numberOfLines={1}
          style={[
            styles.value,
            {
              color: textOn(colors.white, getThemeToken(theme, 'picker.fontColor', colors.grey80)),
              fontFamily: fontBold.fontFamily,
              fontWeight: fontBold.fontWeight,
            },
            valueStyle,
          ]}
        >
          {/* The non-breaking space keeps the height of a text without a label. */}
          {(chosen?.label ?? emptyLabel) || '\u00a0'}
        </Text>
        <View style={styles.chevron}>
          <ChevronIcon />
        </View>
        <ChoiceList
          aria-label={inputPlaceholder || emptyLabel}
          choices={choices}
          colors={{ done: colors.primaryText, ground: colors.white, text: fontColor.primary }}
          disabled={isDisabled}
          doneText={t('global.button.ok')}
          onChange={value => setActiveItem(value as Value)}
          onDone={() => setIsOpen(false)}
          onFocus={() => setIsOpen(true)}
          // On phones, `ChoiceList` adds an empty row for a value that is not among the choices.
          value={chosen ? activeItem : emptyValue}
        />
      </View>
      {inputPlaceholder ? (
        <BoldText
          aria-hidden
          color={isOpen ? colors.primaryText : fontColor.secondary}
          maxFontSizeMultiplier={LARGEST_SCALE}
          size={isFilled ? 8 : 12}
          style={[
            styles.label,
            { fontFamily: fontBold.fontFamily },
            { top: isFilled ? getValueFromDeviceType(10, 12) : getValueFromDeviceType(16, 18) },
            labelStyle,
          ]}
        >
          {inputPlaceholder}
        </BoldText>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  field: {
    borderRadius: 10,
    borderWidth: 2,
    justifyContent: 'center',
    paddingBottom: 12,
    paddingLeft: 18,
    paddingRight: 34,
    paddingTop: 18,
    width: '100%',
  },
  belowLabel: { paddingTop: 22 },
  value: { fontSize: 12 },
  chevron: { height: 24, position: 'absolute', right: 5, top: 18, width: 24 },
  label: { left: 20, pointerEvents: 'none', position: 'absolute' },
})
