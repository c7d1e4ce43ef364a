import { useContext } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Thunder } from '@/icons'
import { AppContext } from '@/shell/contexts'
import { getThemeToken, useTheme } from '@/theme'

interface PointsIconProps {
  color?: string
  width?: number
  height?: number
  style?: StyleProp<ViewStyle>
}

/** The edition's icon for points. */
export const PointsIcon = ({ color, width, height, style }: PointsIconProps) => {
  const theme = useTheme()
  const own = useContext(AppContext)?.contextIcons?.({ color }).points
  const size = {
    height: height ?? getThemeToken(theme, 'pointsIcon.height', 18),
    width: width ?? getThemeToken(theme, 'pointsIcon.width', 10),
  }
  return <View style={[size, style]}>{own ?? <Thunder {...size} color={color} scale={1} />}</View>
}
