import type { IsoDate } from './answers'
import type { Measurement, UserDevice } from './users'
import type { TrackerApp } from './apps'

export interface ClientDisplay {
  name?: string
  /** The client's number at the help desk. */
  zendeskId?: string
  customSplashscreenUrl?: string | null
}

/** The organisation whose members use the application. */
export interface Client {
  _id: string
  /** The client's web address. */
  url?: string
  display?: ClientDisplay
  crm?: { adjust?: { appToken?: string; device?: UserDevice } }
  supportedLanguages?: { defaultLanguage?: string; available?: string[] }
  supportedMeasurementSystems?: {
    defaultMeasurementSystem?: Measurement
    available?: Measurement[]
  }
  activitiesType?: string[]
  /** Types that a member may add by hand. */
  vandrelActivitiesType?: string[]
  supportedApps?: SupportedApps
  features?: ClientFeatures
}

export interface SupportedApps {
  apps?: TrackerApp[]
  unsupportedApps?: TrackerApp[]
  /** Offered to members whose tracker is not supported. */
  suggestedFallbackApp?: Partial<Record<'ios' | 'android' | 'native' | 'default', TrackerApp>>
}

export interface MoreFeature {
  type: string
  isAvailableSignedOut?: boolean
  params?: {
    title?: string
    /** Translation key of a URL. */
    link?: string
    iconName?: string
    features?: MoreFeature[]
    [key: string]: unknown
  }
}

export interface MoreSection {
  /** Translation key. */
  title: string
  features: MoreFeature[]
}

export interface ValueRange {
  min: number
  max: number
  step: number
  /** "km", "m", "min" */
  unit: string
}

export interface ManualActivityFeature {
  withDistance?: boolean
  withClimb?: boolean
  withDuration?: boolean
  distanceRange?: ValueRange
  climbRange?: ValueRange
  durationRange?: ValueRange
}

/** Which options a leaderboard filter offers, and the one chosen at first. */
export type LeaderboardOptions = { default?: string } & Record<string, boolean | string | undefined>

/** `next` is the grouping that a tap on a row opens, `previous` the way back. */
export type GroupingHierarchy = Partial<Record<string, { next?: string; previous?: string }>>

export interface LeaderboardFeatures {
  restrictions?: { isGroupRequired?: boolean }
  display?: { isFiltersDisplayed?: boolean }
  sport?: LeaderboardOptions
  sportCategory?: LeaderboardOptions
  grouping?: LeaderboardOptions
  period?: LeaderboardOptions
  sort?: LeaderboardOptions
  calculationMethod?: LeaderboardOptions
  /** The client's own hierarchy, in place of the one built from `grouping`. */
  groupingHierarchy?: GroupingHierarchy
  /** Overrides of the options above, by leaderboard type. */
  specificOptions?: Record<string, Omit<LeaderboardFeatures, 'specificOptions'>>
}

export interface RaceChallengeFeatures {
  /** What a race asks of a member: field name to its path ("user.gender"). */
  registrationConfig?: Record<string, string>
  rankingUserInformation?: {
    ageCategories?: boolean
    group?: boolean
    country?: boolean
    targetUserGroup?: boolean
  }
}

export interface UserMetaForm {
  dropdowns?: {
    /** Key in the membership's metadata. */
    id: string
    placeholder: string
    options: { label: string; value: string }[]
  }[]
}

/** Feature switches of a client. Those of a company and of a group override them. */
export interface ClientFeatures {
  context?: {
    groupRestriction?: boolean
    /** Whether members may change to a group of another company. */
    userCanChangeParentGroup?: boolean
  }
  beginnerChallenge?: { isEnabled?: boolean; challengeId?: string }
  teamInteraction?: { isEnabled?: boolean }
  teamChallenges?: { availableColors?: string[] }
  rewardConfig?: { categories?: string[]; activatedAt?: IsoDate }
  cookiesPrivacy?: {
    /** Whether the consent form offers a tracker. One without an entry is offered. */
    app?: Record<string, boolean>
    /**
     * Whether a tracker may start before the member has answered. By default, all but Adjust may.
     */
    allowedTrackers?: Record<string, boolean>
  }
  notificationsConfig?: { push?: string[]; email?: string[] }
  /** `categories` names the scheme, `categoriesName` the ranking's query key. */
  ageCategories?: { categories?: string; categoriesName?: string }
  raceChallenge?: RaceChallengeFeatures
  /** By activity type in lower case. */
  manualActivity?: Record<string, ManualActivityFeature>
  leaderboard?: LeaderboardFeatures
  userMetaForm?: UserMetaForm
  /** Which variant of a screen is shown, by the name of the split test. */
  splitTesting?: Record<string, unknown>
  app?: {
    /** Overrides of the edition's contexts, by context name. */
    contexts?: Record<string, Record<string, unknown>>
    moreFeatures?: MoreSection[]
  }
}
