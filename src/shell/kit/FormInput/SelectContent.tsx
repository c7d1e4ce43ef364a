import { useMemo } from 'react'
import { StyleSheet, View, type TextInputProps } from 'react-native'
import { ChoiceList } from '@/device/ChoiceList'
import type { Choice } from '@/device/choiceListTypes'
import { useTranslation } from '@/i18n'
import { Text, useTheme } from '@/theme'
import { ChevronIcon } from './fieldDrawings'
import { LARGEST_SCALE } from './FloatingLabel'

interface SelectContentProps extends Pick<TextInputProps, 'style' | 'testID'> {
  disabled: boolean
  isNullable: boolean
  isRoomForLabel: boolean
  onBlur: () => void
  onChange?: (value: string) => void
  onFocus: () => void
  options: readonly Choice<string>[]
  placeholder?: string
  selectedValue: string | null
  textColor?: string
}

/**
 * The chosen option of a select. An invisible `ChoiceList` covers it and opens the list of options.
 */
export const SelectContent = ({
  disabled,
  isNullable,
  isRoomForLabel,
  onBlur,
  onChange,
  onFocus,
  options,
  placeholder = '',
  selectedValue,
  style,
  testID,
  textColor,
}: SelectContentProps) => {
  const { colors, fontColor, input } = useTheme()
  const t = useTranslation()
  const choices = useMemo(
    () => (isNullable ? [{ label: placeholder, value: '' }, ...options] : options),
    [isNullable, options, placeholder],
  )
  const chosen = useMemo(
    () => options.find(({ value }) => value === selectedValue),
    [options, selectedValue],
  )
  return (
    <>
      <View aria-hidden style={[styles.row, isRoomForLabel && styles.belowLabel]}>
        {chosen && (
          <Text
            maxFontSizeMultiplier={LARGEST_SCALE}
            numberOfLines={1}
            style={[
              styles.text,
              { color: input.textColor, fontFamily: input.fontFamily },
              style,
              textColor ? { color: textColor } : null,
            ]}
          >
            {chosen.label}
          </Text>
        )}
        <View style={[styles.chevron, !chosen && styles.alone]}>
          <ChevronIcon />
        </View>
      </View>
      <ChoiceList
        aria-label={placeholder}
        choices={choices}
        colors={{ done: colors.primary, ground: colors.white, text: fontColor.primary }}
        disabled={disabled}
        doneText={t('global.button.ok')}
        onBlur={onBlur}
        onChange={value => onChange?.(value ?? '')}
        onFocus={onFocus}
        testID={testID}
        // On phones, `ChoiceList` adds an empty row for a value that is not among the choices.
        value={selectedValue ?? (isNullable ? '' : null)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: '100%',
    paddingBottom: 2,
    paddingHorizontal: 15,
    pointerEvents: 'none',
    width: '100%',
  },
  belowLabel: { paddingTop: 15 },
  text: { flex: 1, fontSize: 16 },
  chevron: { height: 16, width: 16 },
  alone: { left: '90%', position: 'absolute' },
})
