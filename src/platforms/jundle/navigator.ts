import type { EditionNavigator } from '@/shell/navigation'
import {
  accountScreens,
  challengesTab,
  changed,
  dashboardTab,
  explorerTab,
  groupChoice,
  hubScreens,
  leaderboardScreens,
  loginLanding,
  mainTabs,
  moreTabOf,
  rewardsTab,
  rootStack,
  screens,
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
      moreTabOf(
        'ConnectAppListScreen',
        ...accountScreens,
        'MoreChangeGroupScreen',
        'MoreCookiesPrivacyScreen',
        'AppearanceScreen',
      ),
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
