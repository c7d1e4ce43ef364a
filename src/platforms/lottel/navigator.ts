import { isIOS } from '@/config/platform'
import { STACK_NAVIGATOR, STACK_SCREEN, type EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  mainTabs,
  moreScreens,
  moreTab,
  onboardingTeamScreens,
  rewardsTab,
  screens,
  stack,
} from '../shared/navigation'

export const lottelNavigator: EditionNavigator = {
  screens: [
    { type: STACK_NAVIGATOR, name: 'LOGIN', ...stack(screens('LoginScreen')) },
    {
      type: STACK_NAVIGATOR,
      name: 'ONBOARDING',
      ...stack([
        { type: STACK_SCREEN, name: 'OnBoardingNewsletterScreen' },
        isIOS && { type: STACK_SCREEN, name: 'OnBoardingHealthScreen' },
        { type: STACK_SCREEN, name: 'OnBoardingConnectAppsScreen' },
      ]),
    },
    mainTabs([
      explorerTab,
      challengesTab,
      dashboardTab,
      rewardsTab,
      {
        ...moreTab,
        component: stack(moreScreens.filter(({ name }) => name !== 'MoreChangeGroupScreen')),
      },
    ]),
    { type: STACK_NAVIGATOR, name: 'ONBOARDING_TEAM', ...stack(onboardingTeamScreens) },
    ...screens(
      'ProfileScreen',
      'BadgesScreen',
      'GeneralLeaderboardScreen',
      'SubteamLeaderboardScreen',
      'ImagePreviewScreen',
      'InstantWinScreen',
      'WebviewScreen',
      'MissingUserInfosScreen',
      'ShareCarouselScreen',
      'PushAuthorizationsScreen',
    ),
  ],
}
