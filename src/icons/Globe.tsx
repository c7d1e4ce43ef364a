import { Circle, Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

const land = '#A0D468'

/** A globe in colours of its own. Its default size is tiny, so callers scale it up. */
export const Globe = defineIcon<IconProps>(
  'Globe',
  ({ width = 3, height = 3, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[22, 22]} style={style}>
      <Circle cx={11} cy={11} r={11} fill="#5D9CEC" />
      <Path d={outlines.globeLandWest} fill={land} />
      <Path d={outlines.globeLandEast} fill={land} />
    </Surface>
  ),
)
