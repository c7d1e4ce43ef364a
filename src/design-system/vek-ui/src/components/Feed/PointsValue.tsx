import type { ComponentType } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { formatNumber } from '@/engine/utils/numbers'
import { Text, type Theme } from '@/theme'

export type PointsIcon = ComponentType<{ color?: string; style?: StyleProp<ViewStyle> }>

interface PointsValueProps {
  points?: number
  /** A missing value counts as false. */
  isValid?: boolean
  appLanguage?: string
  textStyle?: StyleProp<TextStyle>
  theme: Theme
  pointsIcon: PointsIcon
}

/** The points that an item earned. */
export const PointsValue = ({
  points,
  isValid,
  appLanguage,
  textStyle,
  theme: { colors },
  pointsIcon: Icon,
}: PointsValueProps) => (
  <View style={{ flexDirection: 'row' }}>
    <Text style={textStyle}>{isValid ? formatNumber(points, { locale: appLanguage }) : '-'}</Text>
    <Icon color={isValid ? colors.primary : colors.disabledTab} style={{ marginTop: 2 }} />
  </View>
)
