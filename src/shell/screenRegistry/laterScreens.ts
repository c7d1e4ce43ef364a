import type { LoadScreen } from './screen'

/**
 * The code of every screen that a signed-in start does not show, by its key in the registry. Each
 * module exports its screen's record, and runs when the screen is first shown.
 *
 * A browser fetches all of this as one file. Import no value from here, and give no screen an
 * `import()` of its own: whatever two chunks share moves into a file that every start loads.
 */
export const laterScreens = {
  ImagePreviewScreen: () => require('../kit/ImagePreview/ImagePreviewScreen'),

  InstantWinScreen: () => require('@/components/screens/instantWin/InstantWinScreen'),

  ChallengeMyTeamScreen: () =>
    require('@/components/screens/tabs/challenges/teams/ChallengeMyTeamScreen'),

  ChallengeTeamListScreen: () =>
    require('@/components/screens/tabs/challenges/teams/ChallengeTeamListScreen'),

  PausedExperienceScreen: () => require('@/components/screens/join/code/PausedExperienceScreen'),

  JoinRootGroupScreen: () => require('@/components/screens/join/code/JoinRootGroupScreen'),

  JoinRootGroupConfirmScreen: () =>
    require('@/components/screens/join/code/JoinRootGroupConfirmScreen'),

  JoinRootGroupErrorScreen: () =>
    require('@/components/screens/join/code/JoinRootGroupErrorScreen'),

  JoinSelectScreen: () => require('@/components/screens/join/levels/JoinSelectScreen'),

  JoinSelectConfirmScreen: () =>
    require('@/components/screens/join/levels/JoinSelectConfirmScreen'),

  SelectEnterpriseScreen: () => require('@/components/screens/join/search/SelectEnterpriseScreen'),

  LoginScreen: () => require('@/components/screens/login/LoginScreen'),

  SignupScreen: () => require('@/components/screens/signup/SignupScreen'),

  OnBoardingTeamMembersScreen: () => require('@/components/screens/onboarding/team/slideScreens'),

  OnBoardingConnectAppsScreen: () =>
    require('@/components/screens/onboarding/connectApps/OnBoardingConnectAppsScreen'),

  OnBoardingHealthScreen: () => require('@/components/screens/onboarding/OnBoardingHealthScreen'),

  OnBoardingTeamLottelScreen: () =>
    require('@/components/screens/onboarding/team/OnBoardingTeamLottelScreen'),

  OnBoardingTeamScreen: () => require('@/components/screens/onboarding/team/slideScreens'),

  OnBoardingAndroidTrackerScreen: () =>
    require('@/components/screens/onboarding/OnBoardingAndroidTrackerScreen'),

  OnBoardingTeamRankingScreen: () => require('@/components/screens/onboarding/team/slideScreens'),

  OnBoardingNewsletterScreen: () =>
    require('@/components/screens/onboarding/newsletters/OnBoardingNewsletterScreen'),

  OnBoardingPageSliderScreen: () =>
    require('@/components/screens/onboarding/OnBoardingPageSliderScreen'),

  OnBoardingCustomNewslettersScreen: () =>
    require('@/components/screens/onboarding/newsletters/OnBoardingCustomNewslettersScreen'),

  JoinWithCodeScreen: () => require('@/components/screens/onboarding/checks/JoinWithCodeScreen'),

  UserTypeCheckingScreen: () =>
    require('@/components/screens/onboarding/checks/UserTypeCheckingScreen'),

  UserEmailCheckingScreen: () =>
    require('@/components/screens/onboarding/checks/UserEmailCheckingScreen'),

  ProfileScreen: () => require('@/components/screens/profile/ProfileScreen'),

  ArticleScreen: () => require('@/components/screens/tabs/explorer/ArticleScreen'),

  ArticlesByCategoryScreen: () =>
    require('@/components/screens/tabs/explorer/ArticlesByCategoryScreen'),

  ArticlesListScreen: () => require('@/components/screens/tabs/explorer/ArticlesListScreen'),

  ExplorerScreen: () => require('@/components/screens/tabs/explorer/ExplorerScreen'),

  MostViewedArticlesScreen: () =>
    require('@/components/screens/tabs/explorer/MostViewedArticlesScreen'),

  ChallengeScreen: () => require('@/components/screens/tabs/challenges/page/ChallengeScreen'),

  InstantWinWinnersScreen: () => require('@/components/screens/instantWin/InstantWinWinnersScreen'),

  ChallengesListScreen: () =>
    require('@/components/screens/tabs/challenges/lists/ChallengesListScreen'),

  ChallengesListRegisteredFinishedScreen: () =>
    require('@/components/screens/tabs/challenges/lists/furtherLists'),

  ChallengesListFinishedScreen: () =>
    require('@/components/screens/tabs/challenges/lists/furtherLists'),

  ChallengesListRegisteredActiveScreen: () =>
    require('@/components/screens/tabs/challenges/lists/furtherLists'),

  ChallengeRankingScreen: () => require('@/components/screens/leaderboard/ChallengeRankingScreen'),

  ChallengeCreateTeamScreen: () =>
    require('@/components/screens/tabs/challenges/teams/ChallengeCreateTeamScreen'),

  ChallengeJoinTeamByCodeScreen: () =>
    require('@/components/screens/tabs/challenges/teams/ChallengeJoinTeamByCodeScreen'),

  ChallengeJoinTeamInfoScreen: () =>
    require('@/components/screens/tabs/challenges/teams/ChallengeJoinTeamInfoScreen'),

  ChangeUserSettingsFormScreen: () =>
    require('@/components/screens/onboarding/settingsForm/ChangeUserSettingsFormScreen'),

  ConnectAppDetailsScreen: () => require('@/components/screens/more/apps/ConnectAppDetailsScreen'),

  ConnectAppListScreen: () => require('@/components/screens/more/apps/ConnectAppListScreen'),

  ContactScreen: () => require('@/components/screens/more/help/ContactScreen'),

  HelpScreen: () => require('@/components/screens/more/help/HelpScreen'),

  IosHealthScreen: () => require('@/components/screens/more/preferences/IosHealthScreen'),

  LanguagesScreen: () => require('@/components/screens/more/preferences/LanguagesScreen'),

  UnitiesScreen: () => require('@/components/screens/more/preferences/UnitiesScreen'),

  MoreChangeGroupScreen: () => require('@/components/screens/more/settings/MoreChangeGroupScreen'),

  MoreCookiesPrivacyScreen: () =>
    require('@/components/screens/more/preferences/MoreCookiesPrivacyScreen'),

  MoreScreen: () => require('@/components/screens/more/menu/MoreScreen'),

  PushNotificationsScreen: () =>
    require('@/components/screens/more/notifications/notificationScreens'),

  EmailNotificationsScreen: () =>
    require('@/components/screens/more/notifications/notificationScreens'),

  SettingsScreen: () => require('@/components/screens/more/settings/SettingsScreen'),

  StoreScreen: () => require('@/components/screens/more/settings/StoreScreen'),

  RewardScreen: () => require('@/components/screens/tabs/rewards/RewardScreen'),

  RewardsListScreen: () => require('@/components/screens/tabs/rewards/RewardsListScreen'),

  UserRewardsListScreen: () => require('@/components/screens/tabs/rewards/UserRewardsListScreen'),

  TeamHubScreen: () => require('@/components/screens/tabs/team/hub/TeamHubScreen'),

  TeamFeedScreen: () => require('@/components/screens/tabs/team/wall/TeamFeedScreen'),

  GeneralLeaderboardScreen: () =>
    require('@/components/screens/leaderboard/GeneralLeaderboardScreen'),

  SubteamLeaderboardScreen: () =>
    require('@/components/screens/leaderboard/SubteamLeaderboardScreen'),

  CommentListScreen: () => require('@/components/screens/tabs/team/comments/CommentListScreen'),

  MessageEditorScreen: () => require('@/components/screens/tabs/team/editor/MessageEditorScreen'),

  WebviewScreen: () => require('../webPages/WebviewScreen'),

  RaceRankingScreen: () => require('@/components/screens/tabs/challenges/race/RaceRankingScreen'),

  RaceResultScreen: () => require('@/components/screens/tabs/challenges/race/RaceResultScreen'),

  BadgesScreen: () => require('@/components/screens/profile/badges/BadgesScreen'),

  SelectGroupScreen: () => require('@/components/screens/join/groupForm/SelectGroupScreen'),

  ChangeGroupScreen: () => require('@/components/screens/join/groupForm/ChangeGroupScreen'),

  MissingUserInfosScreen: () => require('@/components/screens/join/MissingUserInfosScreen'),

  ShareCarouselScreen: () => require('@/components/screens/share/ShareCarouselScreen'),

  CookiesPrivacyScreen: () => require('@/components/screens/cookiesPrivacy/CookiesPrivacyScreen'),

  PushAuthorizationsScreen: () =>
    require('@/components/screens/pushAuthorizations/PushAuthorizationsScreen'),

  AppearanceScreen: () => require('@/components/screens/more/preferences/AppearanceScreen'),
} satisfies Record<string, LoadScreen>

type PrepareRaceShare =
  typeof import('@/components/screens/share/prepareRaceShare').prepareRaceShare

type SettlePayments = typeof import('@/state/payment/settlePayments').settlePayments

/** Code that few starts need, or only after a press, in the same chunk as the later screens. */
export const laterTasks = {
  get prepareRaceShare(): PrepareRaceShare {
    return require('@/components/screens/share/prepareRaceShare').prepareRaceShare
  },
  get settlePayments(): SettlePayments {
    return require('@/state/payment/settlePayments').settlePayments
  },
}
