import type { Display, IsoDate } from './answers'

export type ChallengeType = 'race' | 'charity' | 'teamChallenge'

export interface Timeframe {
  start?: IsoDate
  end?: IsoDate
}

export type ChallengeUnit = 'points' | 'distance' | 'climb' | 'descent' | 'duration' | 'steps'

export interface ChallengeConditions {
  unit?: ChallengeUnit
  /** Activity types that count. */
  types?: string[]
  /** How often the objective has to be reached. */
  repeat?: number
  attempt?: number
  noObjective?: boolean
  combinations?: ChallengeConditions[]
  minPoints?: number
  /** metres */
  minDistance?: number
  /** metres */
  minClimb?: number
  /** metres */
  minDescent?: number
  /** seconds */
  minDuration?: number
}

export interface ChallengeRegistration {
  /** Set when groups enter the challenge, not members. */
  group?: unknown
  user?: unknown
  canBeRestarted?: boolean
  restrictionConfig?: { method?: 'code' | 'paying' }
}

export interface ChallengeTexts {
  title?: string
  excerpt?: string
  /** text of the tag on the challenge's card */
  type?: string
  objective?: string
  /** HTML */
  content?: string
  share?: string
  badge?: string
  cover?: string
  indexCover?: string
  rewardCover?: string
  rewardName?: string
  rewardConditions?: string
  promoteLogo?: string
  promoteText?: string
  /** Shown above the others, with `highlightCta` and `highlightBackgroundImage`. */
  highlight?: boolean
  highlightCta?: string
  highlightBackgroundImage?: string
  /** Whether the challenge page shows the number of participants. */
  participants?: boolean
  /** Whether the challenge page shows the number of finishers. */
  finishers?: boolean
}

export type ChallengeDisplay = Display<ChallengeTexts>

export interface Challenge {
  _id: string
  slug?: string
  name?: string
  challengeType?: ChallengeType
  /** "instantWin" marks a draw. */
  tags?: string[]
  timeframe?: Timeframe
  objective?: number
  conditions?: ChallengeConditions
  registration?: ChallengeRegistration
  /** Registering needs a code. */
  isCodeRestricted?: boolean
  userCanRegister?: boolean
  participants?: number
  /** Largest team; 4 when absent. */
  teamCapacity?: number
  leaderboard?: { isApplicableToGeneralRanking?: boolean }
  segmentation?: { segments?: string[]; identifiers?: string[] }
  customTagColor?: string
  /** The member won the draw. */
  hasWon?: boolean
  /** Absent unless the member is registered. */
  userChallenge?: UserChallenge
  groupChallenge?: GroupChallenge
  display?: ChallengeDisplay
}

export type UserChallengeStatus = 'ON_GOING' | 'WAITING' | 'SUCCESS' | 'FINISH'

/** Sums over activities; metres and seconds. */
export interface ActivityTotals {
  activities?: number
  points?: number
  distance?: number
  climb?: number
  descent?: number
  duration?: number
  steps?: number
}

export interface CalculationState {
  /** Repetitions done. */
  repeat?: number
  isFinished?: boolean
  finishedAt?: IsoDate
  successActivities?: ActivityTotals[]
}

/** A member's participation in a challenge. */
export interface UserChallenge {
  _id: string
  status?: UserChallengeStatus
  /** per cent, neither rounded nor capped */
  progression?: number
  completionCounter?: number
  startedAt?: IsoDate
  /** id of the member's team */
  teamChallenge?: string
  calculationState?: CalculationState
  /** When the member last saw the outcome of a draw. */
  metaData?: { lastSeenAt?: IsoDate }
}

/** The participation of a whole group. */
export interface GroupChallenge extends UserChallenge {
  isCurrentUserRegistered?: boolean
}

/** Participants by the status of their participation. */
export interface ChallengeStats {
  users: Partial<Record<UserChallengeStatus, { total: number }>>
}

/** The request body of a registration. */
export interface ChallengeRegistrationRequest {
  challenge: string
  restart?: boolean
  /** id of the group that is registered */
  group?: string
  code?: string
}

export interface ChallengeBadge {
  _id: string
  display?: Display<Pick<ChallengeTexts, 'badge' | 'cover' | 'indexCover' | 'title'>>
  userChallenge?: Pick<UserChallenge, 'completionCounter'>
}
