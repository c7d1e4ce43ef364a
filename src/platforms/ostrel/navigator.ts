import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  hubTab,
  leaderboardScreens,
  loginLanding,
  mainTabs,
  moreTab,
  overlayScreens,
  screens,
  stack,
} from '../shared/navigation'
import { ostrelOnboarding } from './onboarding'

export const ostrelNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    ostrelOnboarding.node,
    mainTabs([
      explorerTab,
      challengesTab,
      dashboardTab,
      hubTab,
      {
        ...moreTab,
        component: stack(
          screens(
            'MoreScreen',
            'ConnectAppListScreen',
            'ConnectAppDetailsScreen',
            'ContactScreen',
            'HelpScreen',
            'IosHealthScreen',
            'LanguagesScreen',
            'UnitiesScreen',
            'PushNotificationsScreen',
            'EmailNotificationsScreen',
            'SettingsScreen',
            'StoreScreen',
            'UserRewardsListScreen',
            'MoreCookiesPrivacyScreen',
            'AppearanceScreen',
            'CookiesPrivacyScreen',
          ),
        ),
      },
    ]),
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...leaderboardScreens,
    ...overlayScreens,
    ...screens('PushAuthorizationsScreen'),
  ],
}
