import type { TextProps, TextStyle } from 'react-native'
import { Text, useTheme } from '@/theme'

interface SizedTextProps extends TextProps {
  /** 14 for texts and 20 for titles, also when it is 0. */
  size?: number
  /** The first font colour of the theme when absent. */
  color?: string
}

/** The base of all texts: the edition's font and colour. */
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

// In a browser one very long word would else run out of both edges of a centred column.
const title: TextStyle = { maxWidth: '100%', textAlign: 'center' }
const bold: TextStyle = { fontWeight: 'bold' }
