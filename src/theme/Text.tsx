import { createContext, useContext, type ComponentPropsWithRef } from 'react'
import {
  Text as PlainText,
  TextInput as PlainTextInput,
  StyleSheet,
  type StyleProp,
  type TextStyle,
} from 'react-native'
import { getFontFace } from './fonts'

/** The text element that everything draws with: finds the packaged face of the theme's font. */
export const Text = ({ style, ...props }: ComponentPropsWithRef<typeof PlainText>) => {
  const outer = useContext(FontContext)
  const own = StyleSheet.flatten(style) as TextStyle | undefined
  const isOwnFont = Boolean(own?.fontFamily || own?.fontWeight)
  const font = isOwnFont ? { ...outer, ...fontOf(own) } : outer
  const text = (
    <PlainText
      maxFontSizeMultiplier={LARGEST_SCALE}
      {...props}
      style={isOwnFont ? withFace(own, font) : style}
    />
  )
  // A piece inside that asks for a weight alone means the weight of this font.
  const mayHoldPieces = typeof props.children === 'object'
  return isOwnFont && mayHoldPieces ? (
    <FontContext.Provider value={font}>{text}</FontContext.Provider>
  ) : (
    text
  )
}

/**
 * How far texts follow the system's setting, which on iOS goes up to 3.5 times the size: there a single
 * word no longer fits a phone.
 */
export const LARGEST_SCALE = 2

/** The element for typed text, with the same fonts. */
export const TextInput = ({ style, ...props }: ComponentPropsWithRef<typeof PlainTextInput>) => (
  <PlainTextInput
    maxFontSizeMultiplier={LARGEST_SCALE}
    {...props}
    style={withPackagedFont(style)}
  />
)

/** For the few texts that a library draws: the style with the packaged face of its font. */
export const withPackagedFont = (style: StyleProp<TextStyle>): TextStyle => {
  const own = StyleSheet.flatten(style)
  return withFace(own, fontOf(own))
}

type Font = Pick<TextStyle, 'fontFamily' | 'fontWeight'>

const FontContext = createContext<Font>({})

const fontOf = (style: TextStyle = {}): Font => ({
  ...(style.fontFamily && { fontFamily: style.fontFamily }),
  ...(style.fontWeight && { fontWeight: style.fontWeight }),
})

const withFace = (style: TextStyle = {}, font: Font): TextStyle => {
  const face = getFontFace(font)
  if (!face) return style
  const { fontWeight: _, ...rest } = style
  return { ...rest, fontFamily: face.name }
}
