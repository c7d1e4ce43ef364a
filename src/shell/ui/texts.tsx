import type { TextProps, TextStyle } from 'react-native'
import { Text, useTheme } from '@/theme'

interface SizedTextProps extends TextProps {
  /** Defaults to 14 for texts and 20 for titles, which also replace 0. */
  size?: number
  /** Defaults to the theme's primary font colour. */
  color?: string
}

/** The base of all text components, with the edition's font and colour. */
export const FontText = ({ style, ...props }: TextProps) => {
  const { fontColor, fontRegular } = useTheme()
  return (
    <Text
      {...props}
      style={[{ color: fontColor.primary, fontFamily: fontRegular.fontFamily }, style]}
    />
  )
}

export const RegularText = ({ size, color, style, ...props }: SizedTextProps) => (
  <FontText {...props} style={[{ fontSize: size || 14 }, color ? { color } : null, style]} />
)

export const BoldText = ({ style, ...props }: SizedTextProps) => (
  <RegularText {...props} style={[bold, style]} />
)

export const RegularTitle = ({ size, color, style, ...props }: SizedTextProps) => (
  <FontText {...props} style={[title, { fontSize: size || 20 }, color ? { color } : null, style]} />
)

interface BoldTitleProps extends SizedTextProps {
  textAlign?: TextStyle['textAlign']
}

export const RegularBoldTitle = ({ textAlign = 'center', style, ...props }: BoldTitleProps) => (
  <RegularTitle {...props} style={[bold, { textAlign }, style]} />
)

// Without `maxWidth`, a very long word would overflow both sides of a centred column in a browser.
const title: TextStyle = { maxWidth: '100%', textAlign: 'center' }
const bold: TextStyle = { fontWeight: 'bold' }
