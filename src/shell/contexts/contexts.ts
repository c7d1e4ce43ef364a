import { createContext, type ComponentType, type ReactNode } from 'react'
import type { ImageSourcePropType, ImageStyle } from 'react-native'
import type { ContextIcons } from '@/design-system/vek-ui/feed'
import { TeamContext, type TeamSettings } from '@/state'
import type { OfflineTextsByLanguage } from '@/utils/offlineTexts'
import type { OnboardingSettings } from './onboardingSettings'

/**
 * The settings of an edition. Texts are translation keys unless a comment says otherwise. A file
 * that the edition packages is given by its file name, which `resolveContextAssets` replaces with
 * the file itself.
 */

export interface AppSettings {
  /** The trackers that the edition offers. */
  availableApps?: string[]
  /** The edition's own icons. */
  contextIcons?: ContextIcons
  /** Shown on the home tab in place of the statistics card. */
  contextGlobalCounter?: (look: { isDark: boolean }) => ReactNode
  /** Always plays the default splash at the start, never the logo of the member's group. */
  forceDefaultSplashScreen?: boolean
  /** Whether the articles explorer is a tab. Defaults to true. */
  hasArticlesTab?: boolean
  /** Articles are grouped in collections. */
  hasCollection?: boolean
  hasCountryStore?: boolean
  hasCustomSplashScreen?: boolean
  /** On Android, the application sends the phone's steps, which it reads from Health Connect. */
  hasGoogleFit?: boolean
  /**
   * On iOS, activities are read from HealthKit. Without this setting, `hasHealthStepCount` and
   * `hasHealthWorkouts` have no effect.
   */
  hasIOSHealthTracker?: boolean
  hasHealthStepCount?: boolean
  hasHealthWorkouts?: boolean
  hasKelmo?: boolean
  /** Has no effect: articles are always requested in the language of the application. */
  hasLanguages?: boolean
  hasNoArticlesTag?: boolean
  /** Whether points are shown. Defaults to true. */
  hasPointsFeature?: boolean
  /** Coins are shown beside the activities that earned them. */
  hasRewardsFeature?: boolean
  /** Whether the list of rewards is a tab. Defaults to true. */
  hasRewardsTab?: boolean
  /**
   * The home tab shows the rank of the member's team, or the member's own, in place of the coins.
   */
  hasTeamFeature?: boolean
  hasTeamFeatureWithGroups?: boolean
  hasTeamUserGroupRanking?: boolean
  /** Wide logos for the pictures that members share. The white one is for dark backgrounds. */
  horizontalLogo?: string
  horizontalWhiteLogo?: string
  /** Invitations to a team also contain the company's code. */
  isExperienceRestrictedByCode?: boolean
  loadRankingOnDashboardRefresh?: boolean
  moreContextIcons?: ContextIcons
  moreFeatures?: unknown
  /** The image and texts of the offline screen. The texts are literal, not translation keys. */
  noNetworkKeys?: NoNetworkSettings
  platformContext?: string
  profileContextIcons?: Record<string, (look: { color: string; isValid: boolean }) => ReactNode>
  pushAuthorizationsImage?: Picture
  splashLogo?: Picture
  /**
   * The sports whose icons stand for a challenge without sports of its own. Defaults to one generic
   * icon.
   */
  sports?: string[]
  /** The logo in the screen header. `darkTitleImage` replaces it in dark mode. */
  titleImage?: Picture
  darkTitleImage?: Picture
}

/** The look of the offline screen, and the texts that the edition changes, by language. */
interface NoNetworkSettings extends OfflineTextsByLanguage {
  image?: Picture
  /** The size of the picture. Without a height, the picture is three quarters as high as wide. */
  imageStyle?: ImageStyle
  backgroundColor?: string
  textColor?: string
  buttonTextColor?: string
}

/** A packaged picture, or the URL of one. Contexts contain the file name of a packaged picture. */
export type Picture = ImageSourcePropType | string

interface LoginSettings {
  appLogo?: Picture
  connectHealth?: boolean
  hasSSOLogin?: boolean
  /**
   * Moves the texts of the sign-up landing down, which leaves room for a video in the background.
   */
  hasVideo?: boolean
  titleSignup?: string
  bodySignup?: string
  onboardingTracker?: unknown
  loginViewPagerWithoutBackground?: boolean
  loginBackgroundImage?: Picture
  loginBackgroundImageIsFullScreen?: boolean
  isBackgroundImageDisplayed?: boolean
  loginType?: string
  /** The buttons at the bottom of the login landing. */
  loginKeys?: {
    primaryButtonTitle?: string
    hasIcon?: boolean
    /**
     * With `isSSOSignin`, members log in through their company, and the two texts are on separate
     * lines.
     */
    secondaryButton?: { subtitle?: string; title?: string; isSSOSignin?: boolean }
  }
  loginScreenContext?: unknown
  /** The screens that the two buttons of the sign-up landing open in place of the web pages. */
  signupScreenContext?: {
    loginNavigationParams?: LandingTarget
    signupNavigationParams?: LandingTarget
  }
  screenAfterLogin?: string
  skipSubGroupSelection?: boolean
  backgroundColor?: string
}

interface LandingTarget {
  screen: string
  params?: object
}

interface DashboardSettings {
  dashboardKeys?: Record<string, unknown>
  /** Members may enter activities by hand. */
  hasCreateActivityFeature?: boolean
  hasStatsDistance?: boolean
  noActivityKeys?: NoActivitySettings
  noAndroidStepTrackerKeys?: { image?: Picture }
  noChallengesBackground?: Picture
  noConnectedAppsKeys?: { subTitle?: string; image?: Picture }
  noWalkingKeys?: { image?: Picture }
  /** The figures of the statistics card, in order. */
  statsItems?: string[]
}

/** The notice for a member whose trackers have sent nothing yet. */
export interface NoActivitySettings {
  title?: string
  subtitle?: string
  /** A picture, or with `animated` a vector animation. */
  visual?: unknown
  animated?: boolean
  /** Shown after the subtitle. */
  icon?: ReactNode
  radiusBackground?: number | string
}

interface ProfileSettings {
  hasTeamComponent?: boolean
  hasBadgesComponent?: boolean
  /** The totals that are listed beside the sports: "pointsSum" and "distanceSum". */
  statsItems?: string[]
  statsOrder?: string[]
}

interface ChallengeSettings {
  /** The animations for a win and a loss in an instant win. */
  instantWin?: { visual: { win?: unknown; lose?: unknown } }
}

export interface EditionContexts {
  AppContext?: AppSettings
  LoginContext?: LoginSettings
  OnboardingContext?: OnboardingSettings
  DashboardContext?: DashboardSettings
  TeamContext?: TeamSettings
  ProfileContext?: ProfileSettings
  ChallengeContext?: ChallengeSettings
}

/**
 * The files that an edition packages. Each key is the file name that the contexts use, without its
 * extension.
 */
export interface EditionAssets {
  /** Icons that the edition's navigator tree can use for its tabs. */
  icons?: Record<string, ComponentType<{ color?: string }>>
  [name: string]: unknown
}

// The default values of these contexts apply only to components outside the `ContextsProvider`.

export const AppContext = createContext<AppSettings | undefined>({
  forceDefaultSplashScreen: false,
  hasArticlesTab: true,
})

export const LoginContext = createContext<LoginSettings | undefined>({
  onboardingTracker: {},
  loginKeys: {},
  signupScreenContext: {},
  skipSubGroupSelection: false,
})

export const OnboardingContext = createContext<OnboardingSettings | undefined>({})

export const DashboardContext = createContext<DashboardSettings | undefined>({
  noActivityKeys: {},
  statsItems: [],
})

export const ProfileContext = createContext<ProfileSettings | undefined>({})

export const ChallengeContext = createContext<ChallengeSettings | undefined>({
  instantWin: { visual: {} },
})

export { TeamContext }
