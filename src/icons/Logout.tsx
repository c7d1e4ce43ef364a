import { Path, Rect } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

/** An arrow that leaves a disc, on a white background. */
export const Logout = defineIcon<IconProps>(
  'Logout',
  ({ color = '#f24949', width = 20, height = 20, scale = 1, style }) => (
    <Surface
      width={width * scale}
      height={height * scale}
      viewBox={[20, 20]}
      // The background is larger than the box, so it has to be clipped.
      style={[style, { overflow: 'hidden' }]}
    >
      <Rect width={24} height={24} fill="#ffffff" />
      <Path d={outlines.logout} fill={color} fillRule="evenodd" />
    </Surface>
  ),
  checks.sizeAndColor,
)
