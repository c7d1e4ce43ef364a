import { Circle, G, Path } from 'react-native-svg'
import { drawing, type DrawingProps } from '@/design-system/vek-icons/drawing'
import { coinOutline } from '@/design-system/vek-rewards/coinOutline'
import { defineIcon, Surface } from '@/icons/icon'
import { readableOn } from '@/theme'
import { fromSet, own, sparkle } from './outlines'

export const ChevronIcon = drawing('ChevronIcon', fromSet.chevronRight, { size: 24 })
export const ChangeTeamIcon = drawing('ChangeTeamIcon', fromSet.changeTeam)
export const ClubIcon = drawing('ClubIcon', fromSet.club)
export const LeaderboardIcon = drawing('LeaderboardIcon', fromSet.leaderboard, { size: 22 })
export const TeamMessageIcon = drawing('TeamMessageIcon', fromSet.teamMessage)
export const TshirtIcon = drawing('TshirtIcon', fromSet.tshirt, { size: 20 })
export const UnitsIcon = drawing('UnitsIcon', fromSet.units)
export const FlushedIcon = drawing('FlushedIcon', own.flushed, { size: 24 })
export const GrinHeartsIcon = drawing('GrinHeartsIcon', own.grinHearts, { size: 24 })
export const BellIcon = drawing('BellIcon', own.bell, { viewBox: [19, 24] })
export const EnvelopeIcon = drawing('EnvelopeIcon', own.envelope, { viewBox: [24, 19] })
export const MonthlyReportIcon = drawing('MonthlyReportIcon', own.monthlyReport, {
  viewBox: [24, 18],
})
export const MyRewardsCoinIcon = drawing('MyRewardsCoinIcon', coinOutline, {
  viewBox: [16, 16],
  size: 22,
})
export const PrivacyShieldIcon = drawing('PrivacyShieldIcon', own.shield, {
  viewBox: [20, 23],
  color: '#677286',
})

/** The icons of the theme modes, in the order in which the modes are offered. */
export const APPEARANCE_ICONS = {
  system: drawing('AdjustIcon', fromSet.adjust, { size: 20 }),
  light: drawing('SunIcon', fromSet.sun, { size: 20 }),
  dark: drawing('MoonIcon', fromSet.moon, { size: 20 }),
}

export const NewsIcon = defineIcon<DrawingProps>(
  'NewsIcon',
  ({ color = '#000000', height = '100%', width = '100%' }) => (
    <Surface height={height} viewBox={[24, 25]} width={width}>
      <Path d={own.newsFlag} fill={color} />
      <Path
        d={sparkle(21.5, 3, 2.5) + sparkle(20, 18, 3) + sparkle(14, 21, 2)}
        fill={color}
        opacity={0.5}
      />
    </Surface>
  ),
)

export const StopHandIcon = defineIcon<DrawingProps>(
  'StopHandIcon',
  ({ color = '#F24949', height = '100%', width = '100%' }) => (
    <Surface height={height} viewBox={[80, 80]} width={width}>
      <Path d="M23.4 0h33.2L80 23.4v33.2L56.6 80H23.4L0 56.6V23.4z" fill={color} />
      <G transform="translate(16 17) scale(1.9)">
        <Path d={fromSet.hand} fill="#FFFFFF" />
      </G>
    </Surface>
  ),
)

/** Marks the chosen row of a list. */
export const SelectionCircle = defineIcon<{ color: string }>('SelectionCircle', ({ color }) => (
  <Surface height={20} viewBox={[20, 20]} width={20}>
    <Circle cx={10} cy={10} fill={color} r={10} />
    <Path
      d="M5.5 10.3l3 3l6-6.3"
      stroke={readableOn(color)}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
    />
  </Surface>
))
