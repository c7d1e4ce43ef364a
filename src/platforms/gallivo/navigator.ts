import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  companyCodeScreens,
  dashboardTab,
  explorerTab,
  groupChoice,
  mainTabs,
  moreTab,
  rootScreens,
  rootStack,
  screens,
  teamTab,
} from '../shared/navigation'
import { gallivoOnboarding } from './onboarding'

export const gallivoNavigator: EditionNavigator = {
  screens: [
    rootStack('LOGIN', [...screens('LoginScreen'), ...companyCodeScreens]),
    gallivoOnboarding.node,
    mainTabs([
      changed(challengesTab, {
        without: [
          'ChallengeCreateTeamScreen',
          'ChallengeMyTeamScreen',
          'ChallengeTeamListScreen',
          'ChallengeJoinTeamByCodeScreen',
          'ChallengeJoinTeamInfoScreen',
        ],
      }),
      teamTab,
      changed(dashboardTab, { withTitleImage: true }),
      explorerTab,
      moreTab,
    ]),
    groupChoice,
    // For a signed-in member, these screens also open over the tabs.
    ...companyCodeScreens,
    ...screens('ChangeGroupScreen'),
    ...rootScreens,
  ],
}
