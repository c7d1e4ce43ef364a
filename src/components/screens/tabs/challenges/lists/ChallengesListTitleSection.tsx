import type { TextProps } from 'react-native'
import { Text, useTheme } from '@/theme'

export const ChallengesListTitleSection = ({ style, ...props }: TextProps) => {
  const { colors, fontBold } = useTheme()
  return (
    <Text role="heading" {...props} style={[fontBold, title, { color: colors.grey80 }, style]} />
  )
}

const title = { fontSize: 15, marginBottom: 20, marginLeft: 20, marginTop: 15 }
