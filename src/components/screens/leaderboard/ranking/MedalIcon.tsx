import Svg, { Path } from 'react-native-svg'
import { outlines } from '@/icons/outlines'
import { useTheme } from '@/theme'

/** A medal that fills its parent. The ribbon has the edition's colour. */
export const MedalIcon = ({ medalColor = '#FEA932' }: { medalColor?: string }) => (
  <Svg height="100%" viewBox="0 0 24 24" width="100%">
    <Path d={outlines.medalRibbon} fill={useTheme().colors.primary} fillRule="evenodd" />
    <Path d={outlines.medalDisc} fill={medalColor} fillRule="evenodd" />
  </Svg>
)
