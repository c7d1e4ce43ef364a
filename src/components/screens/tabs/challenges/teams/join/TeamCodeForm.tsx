import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { FormInput } from '@/shell/kit/FormInput/FormInput'
import { RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { getFontSize } from '../team'

interface TeamCodeFormProps {
  icon: ReactNode
  title: string
  placeholder: string
  value: string
  onChangeInput: (code: string) => void
  /** Called by the keyboard's submit key. */
  onSubmit: () => void
  validateCodeButton: ReactNode
  subTitle: string
  button: ReactNode
}

export const TeamCodeForm = memo(function TeamCodeForm({
  button,
  icon,
  onChangeInput,
  onSubmit,
  placeholder,
  subTitle,
  title,
  validateCodeButton,
  value,
}: TeamCodeFormProps) {
  const styles = useStyles()
  return (
    <View style={styles.form}>
      {icon}
      <RegularText style={[styles.text, styles.title]}>{title}</RegularText>
      <View style={styles.row}>
        <View style={styles.field}>
          <FormInput
            autoCorrect={false}
            onChange={onChangeInput}
            onSubmitEditing={onSubmit}
            placeholder={placeholder}
            style={styles.code}
            value={value}
          />
        </View>
        {validateCodeButton}
      </View>
      <RegularText style={[styles.text, styles.subTitle]}>{subTitle}</RegularText>
      {button}
    </View>
  )
})

const useStyles = makeStyles(theme => ({
  form: { alignItems: 'center' },
  text: { color: theme.colors.black80, marginBottom: 16, textAlign: 'center' },
  title: { fontSize: getFontSize(theme, 'teamCode.text', 16), marginTop: 40 },
  subTitle: { fontSize: getFontSize(theme, 'teamCode.link', 14), marginTop: 56 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16, width: '100%' },
  field: { flex: 1 },
  code: { color: theme.colors.grey80 },
}))
