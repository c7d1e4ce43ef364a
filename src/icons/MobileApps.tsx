import { Rect } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'

/** A phone that shows app tiles, in colours of its own. */
export const MobileApps = defineIcon<Pick<IconProps, 'scale' | 'style'>>(
  'MobileApps',
  ({ scale = 1, style }) => (
    <Surface width={22 * scale} height={32 * scale} viewBox={[22, 32]} style={style}>
      <Rect width={22} height={32} rx={1} fill="#90a4ae" />
      <Rect x={2} y={4} width={18} height={22} fill="#fafafa" />
      <Rect x={4} y={8} width={6} height={6} rx={0.5} fill="#2196f3" />
      <Rect x={4} y={16} width={6} height={6} rx={0.5} fill="#73c2ae" />
      <Rect x={12} y={8} width={6} height={6} rx={0.5} fill="#fea932" />
    </Surface>
  ),
)
