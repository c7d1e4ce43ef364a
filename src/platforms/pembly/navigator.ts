import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  darkLoginLanding,
  dashboardTab,
  explorerScreens,
  groupChoice,
  hubTab,
  mainTabs,
  moreTab,
  rootScreensRankingsFirst,
  rootStack,
  screens,
} from '../shared/navigation'
import { pemblyOnboarding } from './onboarding'

export const pemblyNavigator: EditionNavigator = {
  screens: [
    darkLoginLanding,
    pemblyOnboarding.node,
    mainTabs([
      changed(challengesTab, { label: 'nav.menu.challenges', icon: 'Medal' }),
      dashboardTab,
      changed(hubTab, { label: 'nav.menu.team', icon: 'Buildings' }),
      changed(moreTab, { without: ['UserRewardsListScreen'] }),
    ]),
    groupChoice,
    rootStack('TAB_EXPLORER', explorerScreens),
    ...screens('ChangeGroupScreen'),
    ...rootScreensRankingsFirst,
  ],
}
