import { Circle, Path } from 'react-native-svg'
import { withTheme, type Theme } from '@/theme'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface ProfileProps extends IconProps {
  theme: Theme
  /** Edition id; one edition swaps the two colours. */
  platform?: string
}

/** A person on a disc, for members without a picture. */
export const Profile = withTheme(
  defineIcon<ProfileProps>(
    'Profile',
    ({ theme, platform, width = 32, height = 32, scale = 1, style }) => {
      const { primary, secondary } = theme.colors
      const [disc, person] = platform === 'lottel' ? [primary, secondary] : [secondary, primary]
      return (
        <Surface width={width * scale} height={height * scale} viewBox={[32, 32]} style={style}>
          <Circle cx={16} cy={16} r={16} fill={disc} />
          <Path d={outlines.person} fill={person} />
        </Surface>
      )
    },
    checks.size,
  ),
)
