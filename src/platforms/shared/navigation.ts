import {
  STACK_SCREEN,
  TAB_NAVIGATOR,
  TAB_SCREEN,
  type ScreenKey,
  type StackScreenNode,
  type StackSpec,
  type TabNavigatorNode,
  type TabScreenNode,
} from '@/shell/navigation'

type StackOptions = StackSpec['navigatorOptions']

export const standardStack: StackOptions = {
  screenOptions: { cardStyle: { backgroundColor: '#FFFFFF' }, headerShown: false },
}

/** The tab's icon carries the tooltip of the beginner challenge. */
const challengesStack: StackOptions = { ...standardStack, withChallengeTooltip: true }

export const screens = (...names: ScreenKey[]): StackScreenNode[] =>
  names.map(name => ({ type: STACK_SCREEN, name }))

/** The stack of a tab, or of a route of its own. */
export const stack = (
  nodes: StackSpec['screens'],
  navigatorOptions: StackOptions = standardStack,
): { navigator: StackSpec } => ({ navigator: { navigatorOptions, screens: nodes } })

/** The main tabs. All editions open on the dashboard. */
export const mainTabs = (tabs: TabScreenNode[]): TabNavigatorNode => ({
  type: TAB_NAVIGATOR,
  name: 'MAIN',
  // No swipe leads back out of the tabs.
  options: { gestureEnabled: false },
  navigator: {
    navigatorOptions: {
      initialRootName: 'TAB_DASHBOARD',
      screenOptions: { tabBarActiveTintColor: 'primary', tabBarInactiveTintColor: 'disabled' },
    },
    screens: tabs,
  },
})

const explorerScreens = screens(
  'ExplorerScreen',
  'ArticlesListScreen',
  'MostViewedArticlesScreen',
  'ArticlesByCategoryScreen',
  'ArticleScreen',
)

const challengesScreens = screens(
  'ChallengesListScreen',
  'ChallengesListFinishedScreen',
  'ChallengesListRegisteredActiveScreen',
  'ChallengesListRegisteredFinishedScreen',
  'ChallengeScreen',
  'ChallengeRankingScreen',
  'RaceRankingScreen',
  'RaceResultScreen',
  'InstantWinWinnersScreen',
  'ChallengeCreateTeamScreen',
  'ChallengeMyTeamScreen',
  'ChallengeTeamListScreen',
  'ChallengeJoinTeamByCodeScreen',
  'ChallengeJoinTeamInfoScreen',
)

const rewardsScreens = screens('RewardsListScreen', 'RewardScreen')

const hubScreens = screens(
  'TeamHubScreen',
  'TeamFeedScreen',
  'MessageEditorScreen',
  'CommentListScreen',
)

export const moreScreens = screens(
  'MoreScreen',
  'MoreChangeGroupScreen',
  'MoreCookiesPrivacyScreen',
  'AppearanceScreen',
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
  'CookiesPrivacyScreen',
)

export const onboardingTeamScreens = screens(
  'OnBoardingTeamScreen',
  'OnBoardingTeamMembersScreen',
  'OnBoardingTeamRankingScreen',
  'OnBoardingTeamLottelScreen',
)

const tab = (
  name: TabScreenNode['name'],
  label: string,
  icon: string,
  component: TabScreenNode['component'],
): TabScreenNode => ({
  type: TAB_SCREEN,
  name,
  label,
  icon: { type: icon, badgeCount: 0 },
  component,
})

export const explorerTab = tab(
  'TAB_EXPLORER',
  'blog.index.title',
  'Explorer',
  stack(explorerScreens),
)

export const challengesTab = tab(
  'TAB_CHALLENGES',
  'challenges.title',
  'Challenges',
  stack(challengesScreens, challengesStack),
)

export const dashboardTab = tab('TAB_DASHBOARD', 'dashboard.title', 'DashboardIcon', {
  name: 'DashboardFeedScreen',
})

export const rewardsTab = tab('TAB_REWARDS', 'rewards.title', 'Rewards', stack(rewardsScreens))

export const teamTab: TabScreenNode = {
  ...tab('TAB_TEAM', 'teams.title', 'Friends', stack(hubScreens)),
  lite: {
    label: 'ranking.title',
    screens: screens('GeneralLeaderboardScreen', 'SubteamLeaderboardScreen'),
  },
}

export const moreTab = tab('TAB_MORE', 'more.title', 'More', stack(moreScreens))
