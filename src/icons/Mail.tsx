import { Path, Rect } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

/** An envelope in blues of its own. */
export const Mail = defineIcon<IconProps>(
  'Mail',
  ({ width = 22, height = 16, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[22, 16]} style={style}>
      <Rect y={0.44} width={22} height={15.125} rx={1.375} fill="#1e88e5" />
      <Path d={outlines.mailLower} fill="#2196f3" />
      <Path d={outlines.mailUpper} fill="#64b5f6" />
    </Surface>
  ),
  checks.size,
)
