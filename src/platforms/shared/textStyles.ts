import type { TextStyle } from 'react-native'
import { isIOS } from '@/config/platform'
import type { Theme } from '@/theme'

/** The fonts of an edition. A style without a weight gets that of the base theme. */
export interface EditionFonts {
  font: TextStyle
  fontBold: TextStyle
  fontBlack: TextStyle
  /** Running text, where it has another font than `font`. */
  body?: TextStyle
  /** Titles and buttons, where they have another font than `fontBold`. */
  title?: TextStyle
  largeTitle?: TextStyle
  /** Styles whose font sits too high on iOS, with the points to add above. */
  topSpace?: { fontBody2?: number; fontTitle3?: number; fontTitle4?: number }
}

/** The text styles that all editions share, in the edition's own fonts. */
export const textStyles = ({ fontColor }: Theme, fonts: EditionFonts) => {
  const { font, fontBold, fontBlack, body = font, title = fontBold, topSpace = {} } = fonts
  const { largeTitle = title } = fonts
  const space = (points?: number) => (isIOS && points ? { paddingTop: points } : undefined)
  const { primary, secondary } = fontColor
  return {
    font,
    fontBold,
    fontBlack,
    fontBody1: { ...body, color: primary, fontSize: 16, lineHeight: 24 },
    fontBody2: {
      ...body,
      color: primary,
      fontSize: 14,
      lineHeight: 20,
      ...space(topSpace.fontBody2),
    },
    fontBody3: { ...body, color: secondary, fontSize: 14, lineHeight: 24 },
    fontTitle3: {
      ...largeTitle,
      color: primary,
      fontSize: 25,
      lineHeight: 38,
      ...space(topSpace.fontTitle3),
    },
    fontTitle4: {
      ...title,
      color: primary,
      fontSize: 18,
      lineHeight: 34,
      ...space(topSpace.fontTitle4),
    },
    fontTitle5: { color: secondary, fontSize: 16, lineHeight: 24 },
    fontButton: { ...title, fontSize: 13 },
    fontCaption: { ...body, color: secondary, fontSize: 12, lineHeight: 18 },
  }
}

/** Four more text styles, which only some editions have. */
export const furtherTextStyles = ({ colors, fontColor }: Theme, profileFont: TextStyle) => ({
  fontTitle6: { color: fontColor.primary, fontSize: 22, lineHeight: 26 },
  fontSubtitle: { color: fontColor.primary, fontSize: 13, lineHeight: 18 },
  fontSettings: { color: fontColor.primary, fontSize: 17, fontWeight: 'normal' },
  fontProfile: { ...profileFont, color: colors.white, fontSize: 22, lineHeight: 22 },
})

/** On iOS a regular font with a weight, on Android the font file of that weight. */
export const fontOf = (ios: TextStyle, android: TextStyle): TextStyle => (isIOS ? ios : android)
