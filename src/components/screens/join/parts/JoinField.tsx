import type { FormInputProps } from '@/shell/kit/FormInput/FormInput'
import { InputField } from '@/shell/kit/FormInput/InputField'
import { makeStyles, textOn, useRegisteredTheme } from '@/theme'

/** The one large text field of a page. */
export const JoinField = (inputs: FormInputProps) => {
  const styles = useStyles()
  const { constBlack, white } = useRegisteredTheme().colors
  return (
    <InputField
      autoCorrect={false}
      color={textOn(white, constBlack)}
      defaultPlaceholderPosition={12}
      inputContainerStyle={styles.box}
      style={styles.text}
      {...inputs}
    />
  )
}

const useStyles = makeStyles(({ colors, fontBold }) => ({
  box: { backgroundColor: colors.white, borderRadius: 8, height: 58 },
  text: { ...fontBold, fontSize: 18, textAlign: 'center' },
}))
