import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  groupChoice,
  loginLanding,
  mainTabs,
  moreTab,
  rewardsTab,
  rootScreensRankingsFirst,
  screens,
} from './navigation'
import { onboardingStack } from './onboarding'

/** The navigator tree of the editions for runners and for cyclists. */
export const singleSportNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    onboardingStack(['OnBoardingNewsletterScreen', 'OnBoardingConnectAppsScreen']),
    mainTabs([explorerTab, challengesTab, dashboardTab, rewardsTab, moreTab]),
    groupChoice,
    ...screens('ChangeGroupScreen'),
    ...rootScreensRankingsFirst,
  ],
}
