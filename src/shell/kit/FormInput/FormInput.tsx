import { memo, useState } from 'react'
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import type { Choice } from '@/device/choiceListTypes'
import { RowContainer } from '@/shell/ui'
import { constColors, Text, useTheme, useThemeContext, type ComponentTheme } from '@/theme'
import { FloatingLabel } from './FloatingLabel'
import { InputMessage, type FieldState } from './InputMessage'
import { SelectContent } from './SelectContent'
import { TextContent } from './TextContent'

/** Any other input reaches the platform's own field and wins there. */
export interface FormInputProps extends Omit<
  TextInputProps,
  'onChange' | 'onBlur' | 'onFocus' | 'value'
> {
  /** "text", "password", "email" or "search". Anything else offers the `selectOptions`. */
  type?: string
  /** the text of a text field */
  value?: string
  /** Gets the new text, or the value that was chosen. */
  onChange?: (value: string) => void
  /** Floats above the text. A search field shows it in place of a text. */
  placeholder?: string
  /** How far down the placeholder rests while the field is empty. */
  defaultPlaceholderPosition?: number
  state?: FieldState
  /** Shown only together with a state. */
  message?: string
  /** Link at the end of the message, shown when both are given. */
  helperLinkText?: string | null
  onPressHelperLink?: (() => void) | null
  disabled?: boolean
  /** Not handed on. */
  autoCompleteType?: string
  onBlur?: (() => void) | null
  inputContainerStyle?: StyleProp<ViewStyle>
  selectOptions?: readonly Choice<string>[]
  selectedValue?: string | null
  /** Offers an empty option before the others. */
  isNullable?: boolean
  name?: string
}

const TEXT_TYPES = ['text', 'password', 'email', 'search']

const Field = ({
  autoCompleteType: _,
  defaultPlaceholderPosition = 6,
  disabled = false,
  helperLinkText = null,
  inputContainerStyle,
  isNullable = false,
  message,
  onBlur,
  onChange,
  onPressHelperLink = null,
  placeholder,
  selectedValue = null,
  selectOptions = noOptions,
  state,
  type = 'text',
  value,
  ...rest
}: FormInputProps) => {
  const { input } = useTheme()
  const { isDark } = useThemeContext()
  const [isFocused, setIsFocused] = useState(false)

  const isText = TEXT_TYPES.includes(type)
  const floats = type !== 'search' && (isText || type === 'select')
  const shared = {
    disabled,
    isFocused,
    onFocus: () => setIsFocused(true),
    onBlur: () => {
      setIsFocused(false)
      onBlur?.()
    },
    placeholder,
    // The grey ground of a disabled field is the same in both modes.
    textColor: disabled && isDark ? constColors.constBlack : undefined,
  }
  return (
    <View>
      <View
        style={[
          styles.box,
          {
            height: input.height || 50,
            backgroundColor: disabled ? input.disable.backgroundColor : input.backgroundColor,
            borderColor: borderColorOf(input, { disabled, isFocused, state }),
          },
          inputContainerStyle,
        ]}
      >
        {isText ? (
          <TextContent {...rest} {...shared} onChange={onChange} type={type} value={value} />
        ) : (
          <SelectContent
            {...rest}
            {...shared}
            isNullable={isNullable}
            isRoomForLabel={floats}
            onChange={onChange}
            options={selectOptions}
            selectedValue={selectedValue}
          />
        )}
        {floats && (
          <FloatingLabel
            text={placeholder}
            isRaised={isFocused || Boolean(type === 'select' ? selectedValue : value)}
            isFocused={isFocused}
            isOnGrey={disabled}
            restsAt={defaultPlaceholderPosition}
          />
        )}
      </View>
      {state && message ? (
        <RowContainer style={styles.messageRow}>
          <InputMessage type={state}>{message}</InputMessage>
          {helperLinkText && onPressHelperLink && (
            <Pressable onPress={onPressHelperLink} role="link" style={styles.link}>
              <Text style={[styles.linkText, { fontFamily: input.fontFamily }]}>
                {helperLinkText}
              </Text>
            </Pressable>
          )}
        </RowContainer>
      ) : null}
    </View>
  )
}

/** The text field of all forms, in its states. */
export const FormInput = memo(Field)
FormInput.displayName = 'FormInput'

const noOptions: readonly never[] = []

const borderColorOf = (
  input: ComponentTheme['input'],
  field: { disabled: boolean; isFocused: boolean; state?: FieldState },
) => {
  if (field.state) return input[field.state].borderColor
  if (field.isFocused) return input.focus.borderColor
  return field.disabled ? input.disable.borderColor : input.borderColor
}

const styles = StyleSheet.create({
  box: { borderRadius: 10, borderStyle: 'solid', borderWidth: 2, width: '100%' },
  messageRow: { justifyContent: 'space-between', paddingTop: 10 },
  link: { flexGrow: 1, paddingLeft: 8 },
  linkText: {
    color: '#2f80ed',
    fontSize: 12,
    marginTop: 2,
    textAlign: 'right',
    userSelect: 'none',
  },
})
