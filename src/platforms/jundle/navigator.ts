import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  dashboardTab,
  explorerTab,
  groupChoice,
  hubScreens,
  leaderboardScreens,
  loginLanding,
  mainTabs,
  moreTab,
  rewardsTab,
  rootStack,
  screens,
  stack,
} from '../shared/navigation'
import { jundleOnboarding } from './onboarding'

export const jundleNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    jundleOnboarding.node,
    mainTabs([
      changed(rewardsTab, {
        label: 'jundle.navigator.rewards.title',
        icon: 'Gift',
        withTitleImage: true,
      }),
      changed(challengesTab, { label: 'jundle.navigator.challenges.title', withTitleImage: true }),
      changed(dashboardTab, { withTitleImage: true }),
      changed(explorerTab, { label: 'jundle.navigator.articles.title', withTitleImage: true }),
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
            'MoreChangeGroupScreen',
            'MoreCookiesPrivacyScreen',
            'AppearanceScreen',
            'CookiesPrivacyScreen',
          ),
        ),
      },
    ]),
    rootStack(
      'TAB_TEAM',
      hubScreens.filter(({ name }) => name !== 'TeamHubScreen'),
    ),
    groupChoice,
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...leaderboardScreens,
    ...screens(
      'ImagePreviewScreen',
      'InstantWinScreen',
      'MissingUserInfosScreen',
      'ShareCarouselScreen',
      'ChangeGroupScreen',
      'ArticlesByCategoryScreen',
      'ArticleScreen',
      'PushAuthorizationsScreen',
      'WebviewScreen',
    ),
  ],
}
