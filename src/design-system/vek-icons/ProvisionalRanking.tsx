import { Path } from 'react-native-svg'
import { defineIcon, Surface } from '@/icons/icon'
import type { DrawingProps } from './drawing'
import { outlines } from './outlines'

/** A podium and a clock, for a ranking that is not final, in colours of its own. */
export const ProvisionalRanking = defineIcon<Omit<DrawingProps, 'color'>>(
  'ProvisionalRanking',
  ({ width = '100%', height = '100%' }) => (
    <Surface width={width} height={height} viewBox={[24, 24]}>
      <Path d={outlines.podium} fill="#fea932" />
      <Path d={outlines.clock} fill="#1e88e5" fillRule="evenodd" />
    </Surface>
  ),
)
