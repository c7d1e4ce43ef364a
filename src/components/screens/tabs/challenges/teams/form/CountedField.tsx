import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '@/i18n'
import { FormInput } from '@/shell/kit/FormInput/FormInput'
import { fieldHeight, growsWithText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { getFontSize } from '../team'

interface CountedFieldProps {
  label: string
  placeholder: string
  value: string
  onChange: (value: string) => void
  maxLength: number
  isRequired?: boolean
  /** Set for a field with several lines. */
  height?: number
}

/** The counter turns red when this many characters are left. */
const WARNING = 5

/** A text field that counts down the characters left. */
export const CountedField = ({
  height,
  isRequired,
  label,
  maxLength,
  onChange,
  placeholder,
  value,
}: CountedFieldProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const [isTouched, setIsTouched] = useState(false)
  const left = maxLength - value.length
  const isAtFault = left <= 0 || (isRequired && !value)
  return (
    <View style={styles.field}>
      <RegularText style={styles.label}>{label}</RegularText>
      <FormInput
        aria-label={label}
        autoCapitalize="sentences"
        inputContainerStyle={height ? fieldHeight(height) : undefined}
        maxLength={maxLength}
        multiline={Boolean(height)}
        onChange={text => {
          setIsTouched(true)
          onChange(text)
        }}
        placeholder={placeholder}
        scrollEnabled={!(height && growsWithText)}
        state={isTouched && isAtFault ? 'error' : undefined}
        style={height ? styles.lines : undefined}
        value={value}
      />
      <View style={styles.notes}>
        <RegularText style={styles.note}>
          {isRequired ? '' : t('ds-challenges.team.create.optional')}
        </RegularText>
        <RegularText style={[styles.note, isTouched && left <= WARNING && styles.warned]}>
          {`${left} ${t('ds-challenges.team.create.characters-left')}`}
        </RegularText>
      </View>
    </View>
  )
}

const useStyles = makeStyles(theme => ({
  field: { gap: 8 },
  label: { color: theme.colors.black80, fontSize: getFontSize(theme, 'teamCreate.text', 14) },
  lines: { paddingTop: 8, textAlignVertical: 'top' },
  notes: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { color: theme.colors.grey80, fontSize: getFontSize(theme, 'teamCreate.text', 12) },
  warned: { color: theme.colors.error },
}))
