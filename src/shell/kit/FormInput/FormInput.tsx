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

/** All other props are passed to the `TextInput` and override its defaults. */
export interface FormInputProps extends Omit<
  TextInputProps,
  'onChange' | 'onBlur' | 'onFocus' | 'value'
> {
  /**
   * "text", "password", "email" or "search". Any other type is a select with the `selectOptions`.
   */
  type?: string
  /** The value of a text field. A select has a `selectedValue`. */
  value?: string
  /** Called with the new text, or with the value of the chosen option. */
  onChange?: (value: string) => void
  /** A label above the text. A search field shows it only while it is empty. */
  placeholder?: string
  /** How far below its raised position the placeholder is while the field is empty, in points. */
  defaultPlaceholderPosition?: number
  state?: FieldState
  /** Shown only together with a `state`. */
  message?: string
  /** The link after the message. Shown only together with `onPressHelperLink`. */
  helperLinkText?: string | null
  onPressHelperLink?: (() => void) | null
  disabled?: boolean
  /** Accepted, but not passed to the `TextInput`. */
  autoCompleteType?: string
  onBlur?: (() => void) | null
  inputContainerStyle?: StyleProp<ViewStyle>
  selectOptions?: readonly Choice<string>[]
  selectedValue?: string | null
  /** Adds an empty option before the others. */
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
    // The background of a disabled field is a light grey in dark mode too, so its text is black
    // there.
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

/** The text field and select of all forms. */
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
