import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  dashboardTab,
  explorerTab,
  loginLanding,
  mainTabs,
  moreTab,
  onboardingTeamScreens,
  overlayScreens,
  rootStack,
  screens,
} from '../shared/navigation'
import { dellinOnboarding } from './onboarding'

export const dellinNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    dellinOnboarding.node,
    mainTabs([
      changed(dashboardTab, { withTitleImage: true }),
      changed(challengesTab, { without: ['InstantWinWinnersScreen'], withTitleImage: true }),
      // Without collections, the explorer opens the list of articles, so that shows the logo too.
      changed(explorerTab, { withTitleImage: true, alsoWithTitleImage: 'ArticlesListScreen' }),
      changed(moreTab, { without: ['MoreChangeGroupScreen', 'UnitiesScreen'] }),
    ]),
    rootStack('ONBOARDING_TEAM', onboardingTeamScreens),
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...overlayScreens,
    ...screens('PushAuthorizationsScreen'),
  ],
}
