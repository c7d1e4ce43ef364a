import { Path } from 'react-native-svg'
import { baseTheme } from '@/theme'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface LongArrowProps extends IconProps {
  /** Turns the arrow, which points down by default. With "left" it points to the right. */
  rotate?: string
}

const turns: Partial<Record<string, string>> = {
  left: '-90deg',
  right: '90deg',
  leftleft: '-180deg',
  rightright: '180deg',
}

export const LongArrow = defineIcon<LongArrowProps>(
  'LongArrow',
  ({ color = baseTheme.colors.grey80, width = 12, height = 16, scale = 1, rotate, style }) => (
    <Surface
      width={width * scale}
      height={height * scale}
      viewBox={[12, 16]}
      style={[style, rotate ? { transform: [{ rotate: turns[rotate] ?? '0deg' }] } : undefined]}
    >
      <Path d={outlines.longArrow} fill={color} />
    </Surface>
  ),
  checks.sizeAndColor,
)
