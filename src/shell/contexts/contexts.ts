import { createContext, type ComponentType, type ReactNode } from 'react'
import type { ImageSourcePropType, ImageStyle } from 'react-native'
import type { ContextIcons } from '@/design-system/vek-ui/feed'
import { TeamContext, type TeamSettings } from '@/state'
import type { OfflineTextsByLanguage } from '@/utils/offlineTexts'
import type { OnboardingSettings } from './onboardingSettings'

/**
 * The settings of an edition, in seven areas. Texts are keys of the catalogue unless said otherwise.
 * A file that is packaged with the edition is named in the record and handed on as the file itself.
 */

export interface AppSettings {
  /** The trackers that the edition offers. */
  availableApps?: string[]
  /** The edition's own icons. */
  contextIcons?: ContextIcons
  /** Stands on the home tab in place of the card of figures. */
  contextGlobalCounter?: (look: { isDark: boolean }) => ReactNode
  /** The start always plays the edition's own splash, never the logo of a group. */
  forceDefaultSplashScreen?: boolean
  /** The explorer of articles is a tab, also when this is absent. */
  hasArticlesTab?: boolean
  /** Articles are grouped in collections. */
  hasCollection?: boolean
  hasCountryStore?: boolean
  hasCustomSplashScreen?: boolean
  /** Steps are synced from the phone's own step counter on Android. */
  hasGoogleFit?: boolean
  /** Activities are read from the health store of an iPhone; the two that follow need it. */
  hasIOSHealthTracker?: boolean
  hasHealthStepCount?: boolean
  hasHealthWorkouts?: boolean
  hasKelmo?: boolean
  /** Articles are asked for in the member's language instead of the country's. */
  hasLanguages?: boolean
  hasNoArticlesTag?: boolean
  /** Points are shown, also when this is absent. */
  hasPointsFeature?: boolean
  /** Coins are shown beside the activities that earned them. */
  hasRewardsFeature?: boolean
  /** The list of rewards is a tab, also when this is absent. */
  hasRewardsTab?: boolean
  /** The dashboard shows the member's place within the own team. */
  hasTeamFeature?: boolean
  hasTeamFeatureWithGroups?: boolean
  hasTeamUserGroupRanking?: boolean
  /** Wide logos for pictures that members share: the second for dark grounds. */
  horizontalLogo?: string
  horizontalWhiteLogo?: string
  /** Invitations to a team name the company's code too. */
  isExperienceRestrictedByCode?: boolean
  loadRankingOnDashboardRefresh?: boolean
  moreContextIcons?: ContextIcons
  moreFeatures?: unknown
  /** Picture and texts of the offline screen. The texts are written out, by language. */
  noNetworkKeys?: NoNetworkSettings
  platformContext?: string
  profileContextIcons?: Record<string, (look: { color: string; isValid: boolean }) => ReactNode>
  pushAuthorizationsImage?: Picture
  splashLogo?: Picture
  /** The sports of a challenge that names none. The usual drawing stands for them when this is absent. */
  sports?: string[]
  /** Logo of the screen header, and its form for dark mode. */
  titleImage?: Picture
  darkTitleImage?: Picture
}

/** The look of the offline screen, and by language the texts that the edition words itself. */
interface NoNetworkSettings extends OfflineTextsByLanguage {
  image?: Picture
  imageStyle?: ImageStyle
  backgroundColor?: string
  textColor?: string
  buttonTextColor?: string
}

/** A packaged picture, or the address of one. Records name the file. */
export type Picture = ImageSourcePropType | string

interface LoginSettings {
  appLogo?: Picture
  connectHealth?: boolean
  hasSSOLogin?: boolean
  /** The sign-up landing leaves room for a video behind its texts. */
  hasVideo?: boolean
  titleSignup?: string
  bodySignup?: string
  onboardingTracker?: unknown
  loginViewPagerWithoutBackground?: boolean
  loginBackgroundImage?: Picture
  loginBackgroundImageIsFullScreen?: boolean
  isBackgroundImageDisplayed?: boolean
  loginType?: string
  /** The buttons at the foot of the login landing. */
  loginKeys?: {
    primaryButtonTitle?: string
    hasIcon?: boolean
    /** Its texts stand on two lines where members sign in through their company. */
    secondaryButton?: { subtitle?: string; title?: string; isSSOSignin?: boolean }
  }
  loginScreenContext?: unknown
  /** Where the two buttons of the sign-up landing lead instead of the web pages. */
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
  /** After the subtitle. */
  icon?: ReactNode
  radiusBackground?: number | string
}

interface ProfileSettings {
  hasTeamComponent?: boolean
  hasBadgesComponent?: boolean
  /** Which sums are listed beside the sports. */
  statsItems?: string[]
  statsOrder?: string[]
}

interface ChallengeSettings {
  /** The animations of a draw's outcome. */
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

/** The files that an edition packages, each under the name that its contexts use, without the ending. */
export interface EditionAssets {
  /** Drawings that the edition's tabs may name. */
  icons?: Record<string, ComponentType<{ color?: string }>>
  [name: string]: unknown
}

// The defaults serve only what is drawn outside the provider.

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
