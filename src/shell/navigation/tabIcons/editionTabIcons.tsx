import type { ReactNode } from 'react'
import { getPlatform } from '@/config/build'
import { getContextIcon } from '@/design-system/vek-ui/feed'
import { Challenges, Cycling, Explorer, Friends, Running, Swimming, Thunder } from '@/icons'
import { EditionIds, withAppContext, type AppSettings } from '@/shell/contexts'

interface EditionIconProps {
  contextIcons?: AppSettings['contextIcons']
  color?: string
}

/** The edition's own icon for the dashboard, or the icon of the edition's sport. */
export const DashboardIcon = withAppContext(({ color, contextIcons }: EditionIconProps) => {
  if (contextIcons?.().dashboard) return contextIcons({ dashboardIcon: true, color }).dashboard
  switch (getPlatform()) {
    case EditionIds.LOTTEL:
      return <Swimming color={color} />
    case EditionIds.BRASK:
      return <Cycling color={color} scale={1.5} />
    case EditionIds.FENNROW:
      return <Running color={color} width={20} height={20} />
    default:
      return <Thunder color={color} width={22} height={22} />
  }
})

const editionIcon = (type: string, drawStock: (color?: string) => ReactNode) =>
  withAppContext(
    ({ color, contextIcons }: EditionIconProps) =>
      getContextIcon({ contextIcons, type, color }) ?? drawStock(color),
  )

export const ExplorerIcon = editionIcon('explorer', color => <Explorer color={color} />)
export const ChallengesIcon = editionIcon('challenges', color => <Challenges color={color} />)
export const TeamsIcon = editionIcon('teams', color => (
  <Friends color={color} width={22} height={22} />
))
