import { STACK_NAVIGATOR, type EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  mainTabs,
  moreTab,
  rewardsTab,
  screens,
  stack,
} from '../shared/navigation'

export const braskNavigator: EditionNavigator = {
  screens: [
    { type: STACK_NAVIGATOR, name: 'LOGIN', ...stack(screens('LoginScreen')) },
    {
      type: STACK_NAVIGATOR,
      name: 'ONBOARDING',
      ...stack(screens('OnBoardingNewsletterScreen', 'OnBoardingConnectAppsScreen')),
    },
    mainTabs([explorerTab, challengesTab, dashboardTab, rewardsTab, moreTab]),
    { type: STACK_NAVIGATOR, name: 'ONBOARDING_TEAM', ...stack(screens('SelectGroupScreen')) },
    ...screens(
      'ChangeGroupScreen',
      'ProfileScreen',
      'GeneralLeaderboardScreen',
      'SubteamLeaderboardScreen',
      'BadgesScreen',
      'ImagePreviewScreen',
      'InstantWinScreen',
      'WebviewScreen',
      'MissingUserInfosScreen',
      'ShareCarouselScreen',
      'PushAuthorizationsScreen',
    ),
  ],
}
