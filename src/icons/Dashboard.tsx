import { Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

/** A cyclist for the tab bar. */
export const Dashboard = defineIcon<Pick<IconProps, 'color' | 'style'>>(
  'Dashboard',
  ({ color, style }) => (
    <Surface width={22} height={22} viewBox={[22, 22]} style={style}>
      <Path d="M7 11.3l4.1 2.6v4.7" stroke={color} strokeWidth={2} />
      <Path d={outlines.dashboardRider} fill={color} fillRule="evenodd" />
    </Surface>
  ),
)
