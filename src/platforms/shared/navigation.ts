import {
  STACK_NAVIGATOR,
  STACK_SCREEN,
  TAB_NAVIGATOR,
  TAB_SCREEN,
  type ScreenKey,
  type StackNavigatorNode,
  type StackScreenNode,
  type StackSpec,
  type TabNavigatorNode,
  type TabScreenNode,
} from '@/shell/navigation'

type StackOptions = StackSpec['navigatorOptions']

export const standardStack: StackOptions = {
  screenOptions: { cardStyle: { backgroundColor: '#FFFFFF' }, headerShown: false },
}

/** For a landing with a black background. */
const darkCard: StackOptions = {
  screenOptions: { cardStyle: { backgroundColor: '#000000' }, headerShown: false },
}

/** Shows the tooltip of the beginner challenge at the tab's icon. */
const challengesStack: StackOptions = { ...standardStack, withChallengeTooltip: true }

export const screens = (...names: ScreenKey[]): StackScreenNode[] =>
  names.map(name => ({ type: STACK_SCREEN, name }))

/** The stack of a tab, or of a route of its own. */
export const stack = (
  nodes: StackSpec['screens'],
  navigatorOptions: StackOptions = standardStack,
): { navigator: StackSpec } => ({ navigator: { navigatorOptions, screens: nodes } })

/** A stack that opens over the tabs, or before them. */
export const rootStack = (
  name: StackNavigatorNode['name'],
  nodes: StackSpec['screens'],
  options?: StackOptions,
): StackNavigatorNode => ({ type: STACK_NAVIGATOR, name, ...stack(nodes, options) })

/** The main tabs. All editions open on the dashboard. */
export const mainTabs = (tabs: TabScreenNode[]): TabNavigatorNode => ({
  type: TAB_NAVIGATOR,
  name: 'MAIN',
  // Without this, a swipe would lead back out of the tabs.
  options: { gestureEnabled: false },
  navigator: {
    navigatorOptions: {
      initialRootName: 'TAB_DASHBOARD',
      screenOptions: { tabBarActiveTintColor: 'primary', tabBarInactiveTintColor: 'disabled' },
    },
    screens: tabs,
  },
})

export const explorerScreens = screens(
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

export const leaderboardScreens = screens('GeneralLeaderboardScreen', 'SubteamLeaderboardScreen')

const rewardsScreens = screens('RewardsListScreen', 'RewardScreen')

export const hubScreens = screens(
  'TeamHubScreen',
  'TeamFeedScreen',
  'MessageEditorScreen',
  'CommentListScreen',
)

/** Screens that the More stack contains in this order in every edition. */
export const accountScreens: ScreenKey[] = [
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
]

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

export const hubTab = tab('TAB_TEAM', 'teams.title', 'Friends', stack(hubScreens))

/** The team hub. Companies with lite features get the rankings in its place. */
export const teamTab: TabScreenNode = {
  ...hubTab,
  lite: {
    label: 'ranking.title',
    screens: leaderboardScreens,
  },
}

/** The More tab, with these screens between its menu and the cookie consent. */
export const moreTabOf = (...names: ScreenKey[]) =>
  tab(
    'TAB_MORE',
    'more.title',
    'More',
    stack(screens('MoreScreen', ...names, 'CookiesPrivacyScreen')),
  )

export const moreTab = moreTabOf(
  'MoreChangeGroupScreen',
  'MoreCookiesPrivacyScreen',
  'AppearanceScreen',
  'ConnectAppListScreen',
  ...accountScreens,
)

export const loginLanding = rootStack('LOGIN', screens('LoginScreen'))

export const darkLoginLanding = rootStack('LOGIN', screens('LoginScreen'), darkCard)

export const groupChoice = rootStack('ONBOARDING_TEAM', screens('SelectGroupScreen'))

export const companyCodeScreens = screens(
  'JoinRootGroupScreen',
  'JoinRootGroupConfirmScreen',
  'JoinRootGroupErrorScreen',
)

/** Root screens that most editions have in this order. */
export const overlayScreens = screens(
  'ImagePreviewScreen',
  'InstantWinScreen',
  'WebviewScreen',
  'MissingUserInfosScreen',
  'ShareCarouselScreen',
)

/**
 * The last root screens of most editions: the profile, the rankings, and what opens over any
 * screen.
 */
export const rootScreens = [
  ...screens('ProfileScreen', 'BadgesScreen'),
  ...leaderboardScreens,
  ...overlayScreens,
  ...screens('PushAuthorizationsScreen'),
]

/** `rootScreens` with the rankings before the badges, as the other editions have them. */
export const rootScreensRankingsFirst = [
  ...screens('ProfileScreen'),
  ...leaderboardScreens,
  ...screens('BadgesScreen'),
  ...overlayScreens,
  ...screens('PushAuthorizationsScreen'),
]

interface TabChanges {
  label?: string
  icon?: string
  without?: ScreenKey[]
  /** The first screen shows the edition's logo in place of its title. */
  withTitleImage?: boolean
  /** Another screen that shows the logo in place of its title. */
  alsoWithTitleImage?: ScreenKey
}

/** Returns a shared tab with the changes of one edition. The options of its stack stay the same. */
export const changed = (
  shared: TabScreenNode,
  {
    icon = shared.icon.type,
    label = shared.label,
    without = [],
    withTitleImage,
    alsoWithTitleImage,
  }: TabChanges,
): TabScreenNode => {
  const { component } = shared
  const title = withTitleImage && { props: { topBarOptions: { withTitleImage } } }
  const own = { ...shared, label, icon: { ...shared.icon, type: icon } }
  if (!('navigator' in component)) return { ...own, component: { ...component, ...title } }
  const { navigatorOptions, screens: nodes } = component.navigator
  const kept = nodes
    .filter(node => node && !without.some(name => name === node.name))
    .map((node, position) =>
      node && (position === 0 || node.name === alsoWithTitleImage) ? { ...node, ...title } : node,
    )
  return { ...own, component: stack(kept, navigatorOptions) }
}
