import type { ComponentType } from 'react'
import { BeginnerChallengeTooltip } from './BeginnerChallengeTooltip'
import { TabIconBadge } from './TabIconBadge'

interface TabIconSettings {
  badgeCount?: number
  /** Without an icon, the space above the label stays empty. */
  icon?: ComponentType<{ color?: string }>
  color: string
  withChallengeTooltip?: boolean
}

/** Returns the icon above a tab's label, with its badge and tooltip. */
export const getTabIcon = ({
  badgeCount,
  icon: Icon,
  color,
  withChallengeTooltip = false,
}: TabIconSettings) => {
  const badge = (
    <TabIconBadge badgeCount={badgeCount}>{Icon && <Icon color={color} />}</TabIconBadge>
  )
  return withChallengeTooltip ? <BeginnerChallengeTooltip>{badge}</BeginnerChallengeTooltip> : badge
}
