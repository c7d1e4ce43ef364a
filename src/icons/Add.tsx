import { Circle, Path } from 'react-native-svg'
import { readableOn } from '@/theme'
import { defineIcon, Surface, type IconProps } from './icon'

interface AddProps extends IconProps {
  circleColor?: string
}

/** A plus on a disc. */
export const Add = defineIcon<AddProps>(
  'Add',
  ({
    circleColor = '#000000',
    color = readableOn(circleColor),
    width = 48,
    height = 48,
    scale = 1,
    style,
  }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[48, 48]} style={style}>
      <Circle cx={24} cy={24} r={24} fill={circleColor} />
      <Path d="M24 15v18M15 24h18" stroke={color} strokeWidth={3} strokeLinecap="round" />
    </Surface>
  ),
)
