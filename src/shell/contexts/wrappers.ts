import { getPlatform } from '@/config/build'
import { createContextWrapper } from '@/state'
import { AppContext, ChallengeContext, LoginContext, ProfileContext } from './contexts'

/**
 * The editions of the application's maker. Screens check only these by id, never a client's
 * edition.
 */
export const EditionIds = {
  FENNROW: 'fennrow',
  BRASK: 'brask',
  LOTTEL: 'lottel',
  MARVO: 'marvo',
} as const

const platform = getPlatform()

const edition = {
  platformContext: platform,
  isFennrow: platform === EditionIds.FENNROW,
  isBrask: platform === EditionIds.BRASK,
  isLottel: platform === EditionIds.LOTTEL,
  isMarvo: platform === EditionIds.MARVO,
}

export const withAppContext = createContextWrapper(AppContext, settings => ({
  availableAppsContext: settings.availableApps,
  contextGlobalCounter: settings.contextGlobalCounter,
  contextIcons: settings.contextIcons,
  forceDefaultSplashScreen: settings.forceDefaultSplashScreen,
  hasArticlesTab: settings.hasArticlesTab,
  hasCollection: settings.hasCollection,
  hasCountryStore: settings.hasCountryStore,
  hasCustomSplashScreen: settings.hasCustomSplashScreen,
  hasGoogleFit: settings.hasGoogleFit,
  hasIOSHealthTracker: settings.hasIOSHealthTracker,
  hasLanguages: settings.hasLanguages,
  hasNoArticlesTag: settings.hasNoArticlesTag,
  hasPointsFeature: settings.hasPointsFeature,
  hasRewardsFeature: settings.hasRewardsFeature,
  hasRewardsTab: settings.hasRewardsTab,
  hasTeamFeature: settings.hasTeamFeature,
  hasTeamFeatureWithGroups: settings.hasTeamFeatureWithGroups,
  hasTeamUserGroupRanking: settings.hasTeamUserGroupRanking,
  horizontalLogo: settings.horizontalLogo,
  horizontalWhiteLogo: settings.horizontalWhiteLogo,
  loadRankingOnDashboardRefresh: settings.loadRankingOnDashboardRefresh,
  moreContextIcons: settings.moreContextIcons,
  moreFeatures: settings.moreFeatures,
  noNetworkKeys: settings.noNetworkKeys,
  profileContextIcons: settings.profileContextIcons,
  splashLogo: settings.splashLogo,
  titleImage: settings.titleImage,
  darkTitleImage: settings.darkTitleImage,
  isExperienceRestrictedByCode: settings.isExperienceRestrictedByCode,
  hasHealthStepCount: settings.hasIOSHealthTracker && settings.hasHealthStepCount,
  hasHealthWorkouts: settings.hasIOSHealthTracker && settings.hasHealthWorkouts,
  ...edition,
}))

export const withChallengeContext = createContextWrapper(ChallengeContext, ({ instantWin }) => ({
  instantWin,
}))

export const withLoginContext = createContextWrapper(LoginContext, settings => ({
  appLogo: settings.appLogo,
  connectHealth: settings.connectHealth,
  hasSSOLogin: settings.hasSSOLogin,
  hasVideo: settings.hasVideo,
  titleSignup: settings.titleSignup,
  bodySignup: settings.bodySignup,
  onboardingTracker: settings.onboardingTracker,
  loginViewPagerWithoutBackground: settings.loginViewPagerWithoutBackground,
  loginBackgroundImage: settings.loginBackgroundImage,
  loginType: settings.loginType,
  loginKeys: settings.loginKeys,
  screenAfterLogin: settings.screenAfterLogin,
  loginBackgroundImageIsFullScreen: settings.loginBackgroundImageIsFullScreen,
  isBackgroundImageDisplayed: settings.isBackgroundImageDisplayed,
  signupScreenContext: settings.signupScreenContext,
  loginScreenContext: settings.loginScreenContext,
  skipSubGroupSelection: settings.skipSubGroupSelection,
}))

export const withProfileContext = createContextWrapper(ProfileContext, settings => ({
  hasBadgesComponent: settings.hasBadgesComponent,
  hasTeamComponent: settings.hasTeamComponent,
  statsItems: settings.statsItems,
  statsOrder: settings.statsOrder,
}))
