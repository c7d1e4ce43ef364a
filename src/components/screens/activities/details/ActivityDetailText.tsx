import type { TextProps } from 'react-native'
import { Text, useTheme } from '@/theme'

interface ActivityDetailTextProps extends TextProps {
  displayPointsValues?: boolean
  isFooterDetail?: boolean
}

export const ActivityDetailText = ({
  displayPointsValues,
  isFooterDetail,
  style,
  ...props
}: ActivityDetailTextProps) => {
  const { textColor, textFontFamily, textFontWeight } = useTheme().feed.activityDetails.detail
  const plainColor = isFooterDetail ? textColor.invalid : textColor.valid
  return (
    <Text
      {...props}
      style={[
        {
          color: displayPointsValues ? textColor.haspoint : plainColor,
          flexShrink: 1,
          fontFamily: textFontFamily,
          fontSize: isFooterDetail ? 12 : 16,
          fontWeight: textFontWeight,
          lineHeight: 19,
        },
        style,
      ]}
    />
  )
}
