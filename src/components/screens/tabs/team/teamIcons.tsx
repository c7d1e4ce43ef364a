import type { ReactNode } from 'react'
import type { DimensionValue } from 'react-native'
import { Circle, Path } from 'react-native-svg'
import { getContextIcon, type ContextIcons } from '@/design-system/vek-ui/feed'
import { Surface } from '@/icons/icon'
import { withAppContext } from '@/shell/contexts'
import { getThemeToken, readableOn, useTheme } from '@/theme'

interface TeamIconProps {
  /** Without `width` and `height`, the icon fills its container. */
  width?: DimensionValue
  height?: DimensionValue
  contextIcons?: ContextIcons
}

/** Two speech bubbles on a disc, unless the edition has a drawing of its own. */
export const TeamInteractionIcon = withAppContext(({ contextIcons, ...size }: TeamIconProps) => {
  const theme = useTheme()
  const ground = getThemeToken(theme, 'teamHub.messageIcon.backgroundColor', theme.colors.primary)
  const color = getThemeToken(theme, 'teamHub.messageIcon.color', readableOn(ground))
  return (
    getContextIcon({ contextIcons, type: 'teamInteraction' }) ?? (
      <Disc {...size} color={ground}>
        <Path d={backBubble} fill={color} fillOpacity={0.75} />
        <Path d={frontBubble} fill={color} stroke={ground} strokeWidth={1.5} />
      </Disc>
    )
  )
})

/** A medal on a disc, unless the edition has a drawing of its own. */
export const TeamRankingsIcon = withAppContext(({ contextIcons, ...size }: TeamIconProps) => {
  const theme = useTheme()
  const { primary, white } = theme.colors
  return (
    getContextIcon({ contextIcons, type: 'teamRanking' }) ?? (
      <Disc {...size} color={getThemeToken(theme, 'teamHub.rankingsIcon.backgroundColor', primary)}>
        <Path d={ribbon} fill={getThemeToken(theme, 'teamHub.rankingsIcon.ribbonColor', white)} />
        <Path
          d={medal}
          fill={getThemeToken(theme, 'teamHub.rankingsIcon.medalColor', white)}
          fillRule="evenodd"
        />
      </Disc>
    )
  )
})

const Disc = ({
  children,
  color,
  height = '100%',
  width = '100%',
}: TeamIconProps & { children: ReactNode; color: string }) => (
  <Surface width={width} height={height} viewBox={[60, 60]}>
    <Circle cx={30} cy={30} r={28} fill={color} stroke={useTheme().colors.white} strokeWidth={3} />
    {children}
  </Surface>
)

const frontBubble =
  'M18 17h15a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4h-9l-6 5v-5a4 4 0 0 1-4-4v-9a4 4 0 0 1 4-4z'
const backBubble =
  'M30 25h12a4 4 0 0 1 4 4v7a4 4 0 0 1-4 4v4.5l-5.5-4.5h-6.5a4 4 0 0 1-4-4v-7a4 4 0 0 1 4-4z'
const ribbon = 'M19 14h7l4 7l4-7h7l-6.5 11.5a12 12 0 0 0-9 0z'
const medal =
  'M30 26a10 10 0 1 0 0 20a10 10 0 0 0 0-20zM30 30l1.8 3.8l4.1.5l-3 2.9l.8 4.1l-3.7-2l-3.7 2l.8-4.1l-3-2.9l4.1-.5z'
