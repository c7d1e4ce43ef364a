import { Circle, Path } from 'react-native-svg'
import { defineIcon, Surface } from './icon'
import { outlines } from './outlines'

interface CloseRoundProps {
  size?: number
  /** Colour of the disc. Without it, only the cross is shown. */
  color?: string
  crossColor?: string
}

/** A cross on a disc. */
export const CloseRound = defineIcon<CloseRoundProps>(
  'CloseRound',
  ({ size = 16, color, crossColor = '#fff' }) => (
    <Surface width={size} height={size} viewBox={[16, 16]}>
      <Circle cx={8} cy={8} r={8} fill={color} />
      <Path d={outlines.closeRoundCross} fill={crossColor} />
    </Surface>
  ),
)
