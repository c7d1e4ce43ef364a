import { Circle, G, Path } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'

const arcs = 'M3.68 14.32a5.4 5.4 0 0 1 3.35-9.2M11.32 6.68a5.4 5.4 0 0 1-3.35 9.2'
const heads = 'M7.4 2.6l2.5 2.5-2.5 2.5zM7.6 13.4l-2.5 2.5 2.5 2.5z'

/** Two arrows that chase each other around an orange disc. */
export const Sync = defineIcon<IconProps>(
  'Sync',
  ({ color = '#ffffff', width = 15, height = 21, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[15, 21]} style={style}>
      <Circle cx={7.5} cy={10.5} r={5.4} fill="#fea932" />
      <G stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d={arcs} />
        <Path d={heads} fill={color} />
      </G>
    </Surface>
  ),
  checks.sizeAndColor,
)
