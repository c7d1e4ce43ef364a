import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  darkLoginLanding,
  dashboardTab,
  explorerTab,
  groupChoice,
  hubTab,
  mainTabs,
  moreTab,
  rootScreensRankingsFirst,
  screens,
} from '../shared/navigation'
import { morvishOnboarding } from './onboarding'

export const morvishNavigator: EditionNavigator = {
  screens: [
    darkLoginLanding,
    morvishOnboarding.node,
    mainTabs([
      changed(explorerTab, { label: 'nav.menu.article', icon: 'ExplorerIcon' }),
      changed(challengesTab, { label: 'nav.menu.challenges', icon: 'ChallengesIcon' }),
      dashboardTab,
      changed(hubTab, { label: 'nav.menu.team', icon: 'TeamsIcon' }),
      moreTab,
    ]),
    groupChoice,
    ...screens('ChangeGroupScreen'),
    ...rootScreensRankingsFirst,
  ],
}
