import { Path } from 'react-native-svg'
import type { StyleProp, ViewStyle } from 'react-native'
import { defineIcon, Surface } from '@/icons/icon'
import type { DrawingProps } from './drawing'
import { outlines } from './outlines'

export const GiftIcon = defineIcon<DrawingProps & { style?: StyleProp<ViewStyle> }>(
  'GiftIcon',
  ({ color = '#000000', width = 14, height = 12, ...rest }) => (
    <Surface width={width} height={height} viewBox={[14, 12]} {...rest}>
      <Path d={outlines.giftBox} fill={color} />
    </Surface>
  ),
)
