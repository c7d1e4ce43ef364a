import Svg, { G, Path } from 'react-native-svg'
import { outlines } from '@/icons/outlines'

/** Three medals, which fill their parent. */
export const LeaderboardEmptyDrawing = () => (
  <Svg height="100%" viewBox="0 0 219 127" width="100%">
    {MEDALS.map(({ disc, ribbon, transform }) => (
      <G key={disc} transform={transform}>
        <Path d={outlines.medalRibbon} fill={ribbon} fillRule="evenodd" />
        <Path d={outlines.medalDisc} fill={disc} fillRule="evenodd" />
      </G>
    ))}
  </Svg>
)

const MEDALS = [
  { ribbon: '#B3BBC9', disc: '#E0E6E9', transform: 'translate(-4 48) scale(3)' },
  { ribbon: '#FFCE6D', disc: '#FEA932', transform: 'translate(49.5 3) scale(5)' },
  { ribbon: '#B38A55', disc: '#8F570D', transform: 'translate(151 48) scale(3)' },
]
