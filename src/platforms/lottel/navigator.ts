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
  rewardsTab,
  rootScreens,
  rootStack,
} from '../shared/navigation'
import { healthOnIOS, onboardingStack } from '../shared/onboarding'

export const lottelNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    onboardingStack(['OnBoardingNewsletterScreen', healthOnIOS, 'OnBoardingConnectAppsScreen']),
    mainTabs([
      explorerTab,
      challengesTab,
      dashboardTab,
      rewardsTab,
      changed(moreTab, { without: ['MoreChangeGroupScreen'] }),
    ]),
    rootStack('ONBOARDING_TEAM', onboardingTeamScreens),
    ...rootScreens,
  ],
}
