import type { ColorValue } from 'react-native'
import { useTheme } from '@/theme'
import { FormInput, type FormInputProps } from './FormInput'

interface InputFieldProps extends FormInputProps {
  /** The colour of the text. */
  color?: ColorValue
}

/** A `FormInput` whose text and placeholder have the colours of the theme. */
export const InputField = ({ color, placeholderTextColor, style, ...rest }: InputFieldProps) => {
  const { colors, fontColor } = useTheme()
  return (
    <FormInput
      {...rest}
      placeholderTextColor={placeholderTextColor || colors.grey40}
      style={[style, { color: color || fontColor.primary }]}
    />
  )
}
