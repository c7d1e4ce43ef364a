import type { EditionNavigator } from '@/shell/navigation'
import {
  accountScreens,
  challengesTab,
  dashboardTab,
  explorerTab,
  hubTab,
  leaderboardScreens,
  mainTabs,
  moreTabOf,
  overlayScreens,
  rootStack,
  screens,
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
      moreTabOf(
        'ConnectAppListScreen',
        'AppearanceScreen',
        ...accountScreens,
        'MoreChangeGroupScreen',
        'MoreCookiesPrivacyScreen',
      ),
    ]),
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...leaderboardScreens,
    ...overlayScreens,
    ...screens('ChangeGroupScreen', 'PushAuthorizationsScreen'),
  ],
}
