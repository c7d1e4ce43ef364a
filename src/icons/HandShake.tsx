import { Path } from 'react-native-svg'
import { baseTheme } from '@/theme'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

const hands = baseTheme.colors.grey20

/** Two raised hands that meet, in colours of their own. */
export const HandShake = defineIcon<IconProps>(
  'HandShake',
  ({ width = 112, height = 103, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[111, 103]} style={style}>
      <Path d={outlines.handBehind} fill={hands} />
      <Path d={outlines.handInFront} fill={hands} />
      <Path
        d="M55.5 1.5v11M36.5 6.5l4.5 9.5M74.5 6.5l-4.5 9.5"
        stroke="#F8D064"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Surface>
  ),
)
