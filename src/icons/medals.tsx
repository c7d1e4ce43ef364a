import { Path } from 'react-native-svg'
import { withTheme, type Theme } from '@/theme'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface MedalProps extends IconProps {
  theme: Theme
}

/** A medal on a ribbon in the colour of the edition. */
const defineMedal = (name: string, discColor: (theme: Theme) => string) =>
  withTheme(
    defineIcon<MedalProps>(
      name,
      ({ theme, width = 24, height = 24, scale = 1, style }) => (
        <Surface width={width * scale} height={height * scale} viewBox={[24, 24]} style={style}>
          <Path d={outlines.medalRibbon} fill={theme.colors.primary} fillRule="evenodd" />
          <Path d={outlines.medalDisc} fill={discColor(theme)} fillRule="evenodd" />
        </Surface>
      ),
      checks.size,
    ),
  )

export const Bronze = defineMedal('Bronze', () => '#8f570d')
export const Gold = defineMedal('Gold', () => '#fea932')
export const Silver = defineMedal('Silver', ({ colors }) => colors.grey60)
