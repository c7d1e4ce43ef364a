import { Path } from 'react-native-svg'
import type { StyleProp, ViewStyle } from 'react-native'
import { defineIcon, Surface } from '@/icons/icon'
import type { DrawingProps } from './drawing'
import { outlines } from './outlines'

interface WheelchairProps extends DrawingProps {
  /** Size as a multiple of 24 points. Without it, the icon fills its parent. */
  scale?: number
  style?: StyleProp<ViewStyle>
}

export const Wheelchair = defineIcon<WheelchairProps>(
  'Wheelchair',
  ({
    color = '#000000',
    scale,
    width = scale === undefined ? '100%' : 24 * scale,
    height = scale === undefined ? '100%' : 24 * scale,
    style,
  }) => (
    <Surface width={width} height={height} viewBox={[24, 24]} style={style}>
      <Path d={outlines.wheelchair} fill={color} fillRule="evenodd" />
    </Surface>
  ),
)
