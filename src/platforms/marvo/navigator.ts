import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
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
import { healthOrTracker, onboardingStack, withoutSwipe } from '../shared/onboarding'

export const marvoNavigator: EditionNavigator = {
  screens: [
    rootStack('LOGIN', [
      ...screens('SignupScreen', 'SelectEnterpriseScreen', 'PausedExperienceScreen'),
      ...companyCodeScreens,
    ]),
    onboardingStack(
      [
        'JoinSelectScreen',
        'JoinSelectConfirmScreen',
        'OnBoardingNewsletterScreen',
        healthOrTracker,
        'OnBoardingConnectAppsScreen',
      ],
      withoutSwipe,
    ),
    mainTabs([explorerTab, challengesTab, dashboardTab, teamTab, moreTab]),
    groupChoice,
    // For a signed-in member, these screens also open over the tabs.
    ...companyCodeScreens,
    ...screens('ChangeGroupScreen'),
    ...rootScreens,
  ],
}
