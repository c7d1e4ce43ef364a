import { G, Path } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'

// Two half circles with an arrowhead at the end of each.
const arcs = 'M3.26 6.26a6 6 0 0 1 8.48 8.48M11.74 14.74a6 6 0 0 1 -8.48 -8.48'
const heads = 'M11.74 11.54v3.2h3.2M3.26 9.46v-3.2h-3.2'

/** Two arrows that chase each other around an orange disc. */
export const Sync = defineIcon<IconProps>(
  'Sync',
  ({ color = '#ffffff', width = 15, height = 21, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[15, 21]} style={style}>
      <G
        transform="rotate(-135 7.5 10.5)"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d={arcs} fill="#fea932" />
        <Path d={heads} fill={color} />
      </G>
    </Surface>
  ),
  checks.sizeAndColor,
)
