import { getValueFromDeviceType } from '@/config/platform'
import { STACK_NAVIGATOR, type EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  mainTabs,
  moreTab,
  screens,
  stack,
  standardStack,
  teamTab,
} from '../shared/navigation'

export const marvoNavigator: EditionNavigator = {
  screens: [
    {
      type: STACK_NAVIGATOR,
      name: 'LOGIN',
      ...stack(
        screens(
          'SignupScreen',
          'SelectEnterpriseScreen',
          'PausedExperienceScreen',
          'JoinRootGroupScreen',
          'JoinRootGroupConfirmScreen',
          'JoinRootGroupErrorScreen',
        ),
      ),
    },
    {
      type: STACK_NAVIGATOR,
      name: 'ONBOARDING',
      ...stack(
        screens(
          'JoinSelectScreen',
          'JoinSelectConfirmScreen',
          'OnBoardingNewsletterScreen',
          getValueFromDeviceType('OnBoardingAndroidTrackerScreen', 'OnBoardingHealthScreen'),
          'OnBoardingConnectAppsScreen',
        ),
        { ...standardStack, gestureEnabled: false },
      ),
    },
    mainTabs([explorerTab, challengesTab, dashboardTab, teamTab, moreTab]),
    { type: STACK_NAVIGATOR, name: 'ONBOARDING_TEAM', ...stack(screens('SelectGroupScreen')) },
    // A signed-in member reaches the first three over the tabs too.
    ...screens(
      'JoinRootGroupScreen',
      'JoinRootGroupConfirmScreen',
      'JoinRootGroupErrorScreen',
      'ChangeGroupScreen',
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
