import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type TextInputProps } from 'react-native'
import { keepFocus } from '@/device/keepFocus'
import { noFocusRing } from '@/shell/ui'
import { TextInput, useTheme } from '@/theme'
import { EyeClosedIcon, EyeOpenIcon, SearchGlyph } from './fieldDrawings'
import { LARGEST_SCALE } from './FloatingLabel'

interface TextContentProps extends Omit<TextInputProps, 'onChange' | 'onFocus' | 'onBlur'> {
  disabled: boolean
  isFocused: boolean
  onBlur: () => void
  onChange?: (text: string) => void
  onFocus: () => void
  textColor?: string
  type: string
}

/**
 * The `TextInput` of a field, followed by the button that reveals a password or by the search icon.
 */
export const TextContent = ({
  disabled,
  isFocused,
  onChange,
  placeholder,
  scrollEnabled,
  style,
  textColor,
  type,
  value,
  ...rest
}: TextContentProps) => {
  const { colors, input } = useTheme()
  const [isRevealed, setIsRevealed] = useState(false)
  const field = useRef<{ focus: () => void } | null>(null)
  const focus = () => field.current?.focus()
  const isSearch = type === 'search'
  const isHidden = type === 'password' && !isRevealed
  const Eye = isRevealed ? EyeOpenIcon : EyeClosedIcon
  return (
    <View
      {...keepFocus}
      onResponderRelease={focus}
      onStartShouldSetResponder={() => !disabled}
      style={[
        styles.row,
        !isSearch && styles.belowLabel,
        scrollEnabled === false && styles.growing,
      ]}
    >
      <TextInput
        aria-label={placeholder}
        autoCapitalize="none"
        editable={!disabled}
        maxFontSizeMultiplier={LARGEST_SCALE}
        onChangeText={onChange}
        placeholder={isSearch ? placeholder : undefined}
        placeholderTextColor={colors.grey60}
        scrollEnabled={scrollEnabled}
        secureTextEntry={isHidden}
        {...rest}
        ref={element => {
          field.current = element
        }}
        style={[
          styles.input,
          // The dots of a hidden password look better in the system's font.
          { color: input.textColor, fontFamily: isHidden ? undefined : input.fontFamily },
          style,
          textColor ? { color: textColor } : null,
        ]}
        value={value}
      />
      {type === 'password' && (value !== '' || isFocused) && (
        <Pressable
          {...keepFocus}
          // No catalogue has a text for this button: the name of the field and the role say enough.
          aria-label={placeholder}
          aria-pressed={isRevealed}
          disabled={disabled}
          onPress={() => {
            setIsRevealed(!isRevealed)
            focus()
          }}
          role="button"
          style={styles.eye}
        >
          <Eye />
        </Pressable>
      )}
      {isSearch && (
        <View style={styles.glyph}>
          <SearchGlyph />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: '100%',
    paddingBottom: 2,
    paddingHorizontal: 15,
    width: '100%',
  },
  belowLabel: { paddingTop: 15 },
  // On phones, a height of 100% within a box that has none itself is that of the page.
  growing: { flexGrow: 1, height: 'auto' },
  input: {
    ...noFocusRing,
    flex: 1,
    fontSize: 16,
    height: '100%',
    minWidth: 0,
    padding: 0,
  },
  eye: { height: '100%', justifyContent: 'center', marginBottom: 15, marginLeft: 15 },
  glyph: { height: 16, marginLeft: 15, width: 16 },
})
