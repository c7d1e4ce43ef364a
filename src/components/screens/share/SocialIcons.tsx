import Svg, { Path } from 'react-native-svg'
import { disc, drawing, type DrawingProps } from '@/design-system/vek-icons/drawing'
import { brandOutlines } from './brandOutlines'

const white = { color: '#ffffff' }

const Whatsapp = ({ color = '#000000', height = '100%', width = '100%' }: DrawingProps) => (
  <Svg aria-hidden style={{ height, width }} viewBox="0 0 16 16">
    <Path d={brandOutlines.whatsapp} fill={color} fillRule="evenodd" transform="scale(0.6667)" />
  </Svg>
)

export const SocialIcons = {
  Facebook: drawing('Facebook', brandOutlines.facebook, white),
  Instagram: drawing('Instagram', brandOutlines.instagram),
  Messenger: drawing('Messenger', brandOutlines.messenger, white),
  Whatsapp,
  HorizontalActionDots: drawing(
    'HorizontalActionDots',
    [4, 12, 20].map(x => disc(x, 12, 2.5)).join(''),
  ),
  Twitter: drawing('Twitter', brandOutlines.twitter, white),
}

export type SocialIconName = keyof typeof SocialIcons
