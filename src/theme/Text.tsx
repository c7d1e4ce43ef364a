import { createContext, useContext, type ComponentPropsWithRef } from 'react'
import {
  Text as PlainText,
  TextInput as PlainTextInput,
  StyleSheet,
  type StyleProp,
  type TextStyle,
} from 'react-native'
import { getFontFace } from './fonts'

/** The `Text` of the whole application. It finds the bundled file for the style's font and weight. */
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
  // A nested text that sets only a weight means that weight of this font.
  const mayHoldPieces = typeof props.children === 'object'
  return isOwnFont && mayHoldPieces ? (
    <FontContext.Provider value={font}>{text}</FontContext.Provider>
  ) : (
    text
  )
}

/**
 * The largest factor by which the system's font size enlarges texts. iOS allows up to 3.5, where a
 * single word is wider than a phone.
 */
export const LARGEST_SCALE = 2

/** The `TextInput` of the whole application, with the same fonts as `Text`. */
export const TextInput = ({ style, ...props }: ComponentPropsWithRef<typeof PlainTextInput>) => (
  <PlainTextInput
    maxFontSizeMultiplier={LARGEST_SCALE}
    {...props}
    style={withPackagedFont(style)}
  />
)

/** Returns a style with the bundled file of its font, for texts that a library renders. */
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
