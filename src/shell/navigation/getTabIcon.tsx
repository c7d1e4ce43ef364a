import type { ComponentType } from 'react'
import { BeginnerChallengeTooltip } from './BeginnerChallengeTooltip'
import { TabIconBadge } from './TabIconBadge'

interface TabIconSettings {
  badgeCount?: number
  /** Absent: the box stays empty. */
  icon?: ComponentType<{ color?: string }>
  color: string
  withChallengeTooltip?: boolean
}

/** What the tab bar draws above a tab's caption. */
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
