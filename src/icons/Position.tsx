import { Path } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface PositionProps extends IconProps {
  /** Anything but "up" points down. */
  direction?: string
}

/** A small triangle beside a rank that went up or down. */
export const Position = defineIcon<PositionProps>(
  'Position',
  ({ color = '#7ed321', direction = 'up', width = 10, height = 10, scale = 1, style }) => (
    <Surface
      width={width * scale}
      height={height * scale}
      viewBox={[10, 10]}
      style={[style, { transform: [{ rotate: direction === 'up' ? '0deg' : '180deg' }] }]}
    >
      <Path d={outlines.position} fill={color} />
    </Surface>
  ),
  { ...checks.sizeAndColor, direction: 'text' },
)
