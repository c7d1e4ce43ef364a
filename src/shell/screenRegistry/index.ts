import { DashboardPlaceholder, placeholder } from '@/components/screens/placeholders'
import { ScreenNames } from '@/config/routes'
import { screen, type RegistryEntry } from './screen'

export type { RegistryEntry, ScreenRecord } from './screen'

/**
 * The names that navigator trees use: first those of navigators and tabs, each with its route, then
 * the screens. A search by route takes the first entry that fits, so the order matters.
 */
export const ScreenRegistry = {
  APP_NAVIGATOR: ScreenNames.APP_NAVIGATOR,
  JOIN: ScreenNames.JOIN,
  LOGIN: ScreenNames.LOGIN,
  MISSING_USER_INFOS: ScreenNames.MISSING_USER_INFOS,
  ONBOARDING: ScreenNames.ONBOARDING,
  ONBOARDING_TEAM: ScreenNames.ONBOARDING_TEAM,
  MAIN: ScreenNames.MAIN,
  TAB_DASHBOARD: ScreenNames.TAB_DASHBOARD,
  TAB_CHALLENGES: ScreenNames.TAB_CHALLENGES,
  TAB_EXPLORER: ScreenNames.TAB_EXPLORER,
  TAB_MORE: ScreenNames.TAB_MORE,
  TAB_REWARDS: ScreenNames.TAB_REWARDS,
  TAB_TEAM: ScreenNames.TAB_TEAM,

  ImagePreviewScreen: screen(
    ScreenNames.IMAGE_PREVIEW,
    () =>
      (
        require('../kit/ImagePreview/ImagePreviewScreen') as typeof import('../kit/ImagePreview/ImagePreviewScreen')
      ).ImagePreviewScreen,
  ),
  InstantWinScreen: placeholder(ScreenNames.INSTANT_WIN),
  ChallengeMyTeamScreen: placeholder(ScreenNames.CHALLENGE_MY_TEAM),
  ChallengeTeamListScreen: placeholder(ScreenNames.CHALLENGE_TEAM_LIST),
  PausedExperienceScreen: placeholder(ScreenNames.PAUSED_EXPERIENCE),
  JoinRootGroupScreen: placeholder(ScreenNames.JOIN_ROOTGROUP),
  JoinRootGroupConfirmScreen: placeholder(ScreenNames.JOIN_ROOTGROUP_CONFIRM),
  JoinRootGroupErrorScreen: placeholder(ScreenNames.JOIN_ROOTGROUP_ERROR),
  JoinSelectScreen: placeholder(ScreenNames.JOIN_SELECT),
  JoinSelectConfirmScreen: placeholder(ScreenNames.JOIN_SELECT_CONFIRM),
  SelectEnterpriseScreen: placeholder(ScreenNames.SELECT_ENTERPRISE),
  LoginScreen: screen(
    ScreenNames.LOGIN_SIGNUP,
    () =>
      (
        require('@/components/screens/login/LoginScreen') as typeof import('@/components/screens/login/LoginScreen')
      ).LoginScreen,
  ),
  SignupScreen: screen(
    ScreenNames.LOGIN_SIGNUP,
    () =>
      (
        require('@/components/screens/signup/SignupScreen') as typeof import('@/components/screens/signup/SignupScreen')
      ).SignupScreen,
  ),
  OnBoardingTeamMembersScreen: placeholder(ScreenNames.ONBOARDING_TEAM_MEMBERS),
  OnBoardingConnectAppsScreen: placeholder(ScreenNames.ONBOARDING_CONNECT_APPS),
  OnBoardingHealthScreen: placeholder(ScreenNames.ONBOARDING_HEALTH),
  OnBoardingTeamLottelScreen: placeholder(ScreenNames.ONBOARDING_TEAM_LOTTEL),
  OnBoardingTeamScreen: placeholder(ScreenNames.ONBOARDING_TEAM),
  OnBoardingAndroidTrackerScreen: placeholder(ScreenNames.ONBOARDING_ANDROID_TRACKER),
  OnBoardingTeamRankingScreen: placeholder(ScreenNames.ONBOARDING_TEAM_RANKING),
  OnBoardingNewsletterScreen: placeholder(ScreenNames.ONBOARDING_NEWSLETTER),
  OnBoardingPageSliderScreen: placeholder(ScreenNames.ONBOARDING_PAGE_SLIDER),
  OnBoardingCustomNewslettersScreen: placeholder(ScreenNames.ONBOARDING_CUSTOM_NEWSLETTERS),
  JoinWithCodeScreen: placeholder(ScreenNames.JOIN_WITH_CODE),
  UserTypeCheckingScreen: placeholder(ScreenNames.ONBOARDING_USER_TYPE_CHECKING),
  UserEmailCheckingScreen: placeholder(ScreenNames.ONBOARDING_USER_EMAIL_CHECKING),
  ProfileScreen: placeholder(ScreenNames.PROFILE),
  ArticleScreen: placeholder(ScreenNames.ARTICLE_DETAILS),
  ArticlesByCategoryScreen: placeholder(ScreenNames.ARTICLES_BY_CATEGORY),
  ArticlesListScreen: placeholder(ScreenNames.ARTICLES_LIST),
  ExplorerScreen: placeholder(ScreenNames.EXPLORER_HOME),
  MostViewedArticlesScreen: placeholder(ScreenNames.MOST_VIEWED_ARTICLES),
  ChallengeScreen: placeholder(ScreenNames.CHALLENGE_DETAILS),
  InstantWinWinnersScreen: placeholder(ScreenNames.INSTANT_WIN_WINNERS),
  ChallengesListScreen: placeholder(ScreenNames.CHALLENGES_LIST),
  ChallengesListRegisteredFinishedScreen: placeholder(
    ScreenNames.CHALLENGES_LIST_REGISTERED_FINISHED,
  ),
  ChallengesListFinishedScreen: placeholder(ScreenNames.CHALLENGES_LIST_FINISHED),
  ChallengesListRegisteredActiveScreen: placeholder(ScreenNames.CHALLENGES_LIST_REGISTERED_ACTIVE),
  ChallengeRankingScreen: placeholder(ScreenNames.CHALLENGE_RANKING),
  ChallengeCreateTeamScreen: placeholder(ScreenNames.CHALLENGE_CREATE_TEAM),
  ChallengeJoinTeamByCodeScreen: placeholder(ScreenNames.CHALLENGE_JOIN_TEAM_BY_CODE),
  ChallengeJoinTeamInfoScreen: placeholder(ScreenNames.CHALLENGE_JOIN_TEAM_INFO),
  ChangeUserSettingsFormScreen: placeholder(ScreenNames.ONBOARDING_CHANGE_USER_SETTINGS_FORM),
  /** A tab draws this one itself: it has no route of its own. */
  DashboardFeedScreen: DashboardPlaceholder,
  ConnectAppDetailsScreen: placeholder(ScreenNames.MORE_CONNECT_APP_DETAILS),
  ConnectAppListScreen: placeholder(ScreenNames.MORE_CONNECT_APP_LIST),
  ContactScreen: placeholder(ScreenNames.MORE_CONTACT),
  HelpScreen: placeholder(ScreenNames.MORE_HELP),
  IosHealthScreen: placeholder(ScreenNames.MORE_IOS_HEALTH),
  LanguagesScreen: placeholder(ScreenNames.MORE_LANGUAGES),
  UnitiesScreen: placeholder(ScreenNames.MORE_UNITIES),
  MoreChangeGroupScreen: placeholder(ScreenNames.MORE_CHANGE_GROUP),
  MoreCookiesPrivacyScreen: placeholder(ScreenNames.MORE_COOKIES_PRIVACY),
  MoreScreen: placeholder(ScreenNames.MORE_MENU),
  PushNotificationsScreen: placeholder(ScreenNames.MORE_PUSH_NOTIFICATIONS),
  EmailNotificationsScreen: placeholder(ScreenNames.MORE_EMAIL_NOTIFICATIONS),
  SettingsScreen: placeholder(ScreenNames.MORE_SETTINGS),
  StoreScreen: placeholder(ScreenNames.MORE_STORE),
  RewardScreen: placeholder(ScreenNames.REWARD_DETAILS),
  RewardsListScreen: placeholder(ScreenNames.REWARDS_LIST),
  UserRewardsListScreen: placeholder(ScreenNames.MORE_USER_REWARDS),
  TeamHubScreen: placeholder(ScreenNames.TEAM_HUB),
  TeamFeedScreen: placeholder(ScreenNames.TEAM_FEED),
  GeneralLeaderboardScreen: placeholder(ScreenNames.GENERAL_LEADERBOARD),
  SubteamLeaderboardScreen: placeholder(ScreenNames.SUBTEAM_LEADERBOARD),
  CommentListScreen: placeholder(ScreenNames.TEAM_COMMENT_LIST),
  MessageEditorScreen: placeholder(ScreenNames.MESSAGE_EDITOR),
  WebviewScreen: screen(
    ScreenNames.WEBVIEW,
    () =>
      (require('../webPages/WebviewScreen') as typeof import('../webPages/WebviewScreen'))
        .WebviewScreen,
  ),
  RaceRankingScreen: placeholder(ScreenNames.RACE_RANKINGS),
  RaceResultScreen: placeholder(ScreenNames.RACE_RESULTS),
  BadgesScreen: placeholder(ScreenNames.BADGES),
  SelectGroupScreen: placeholder(ScreenNames.ONBOARDING_SELECT_GROUP),
  ChangeGroupScreen: placeholder(ScreenNames.CHANGE_GROUP),
  MissingUserInfosScreen: placeholder(ScreenNames.MISSING_USER_INFOS),
  ShareCarouselScreen: placeholder(ScreenNames.SHARE_CAROUSEL),
  CookiesPrivacyScreen: screen(
    ScreenNames.COOKIES_PRIVACY,
    () =>
      (
        require('@/components/screens/cookiesPrivacy/CookiesPrivacyScreen') as typeof import('@/components/screens/cookiesPrivacy/CookiesPrivacyScreen')
      ).CookiesPrivacyScreen,
  ),
  PushAuthorizationsScreen: placeholder(ScreenNames.PUSH_AUTHORIZATIONS),
  AppearanceScreen: placeholder(ScreenNames.MORE_APPEARANCE),
} satisfies Record<string, RegistryEntry>
