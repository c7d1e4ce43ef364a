import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  dashboardTab,
  explorerTab,
  hubTab,
  leaderboardScreens,
  mainTabs,
  moreTab,
  overlayScreens,
  rootStack,
  screens,
  stack,
} from '../shared/navigation'
import { yelkOnboarding } from './onboarding'

export const yelkNavigator: EditionNavigator = {
  screens: [
    rootStack('LOGIN', screens('SignupScreen')),
    yelkOnboarding.node,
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
            'AppearanceScreen',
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
            'MoreChangeGroupScreen',
            'MoreCookiesPrivacyScreen',
            'CookiesPrivacyScreen',
          ),
        ),
      },
    ]),
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...leaderboardScreens,
    ...overlayScreens,
    ...screens('ChangeGroupScreen', 'PushAuthorizationsScreen'),
  ],
}
