import { View } from 'react-native'
import { Path } from 'react-native-svg'
import { defineIcon, Surface } from './icon'
import { outlines } from './outlines'

interface EditCircleProps {
  size?: number
  color?: string
  circleColor?: string
  borderColor?: string
}

/** A pencil in a round frame. */
export const EditCircle = defineIcon<EditCircleProps>(
  'EditCircle',
  ({ size = 24, color = '#000', circleColor = '#fff', borderColor = '#fff' }) => (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 1,
        borderColor,
        backgroundColor: circleColor,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Surface width={size * 0.6} height={size * 0.6} viewBox={[16, 16]}>
        <Path d={outlines.pencil} fill={color} fillRule="evenodd" />
      </Surface>
    </View>
  ),
)
