import { appendListMethod } from './appendListMethod'

export const CONVERT_JOULES_TO_CALORIES = 4186.8
export const ONE_KILOMETER_IN_METERS = 1000
export const TO_PERCENT = 100

export const EVENT_STATUS = appendListMethod({
  PENDING: 'Pending',
  PROCESSING: 'Processing',
  DONE: 'Done',
})
export const AVAILABLE_EVENT_STATUS = EVENT_STATUS

export const FEED_CONTEXTS = appendListMethod({ USER: 'User' })
export const AVAILABLE_FEED_CONTEXTS = FEED_CONTEXTS

export const FEED_RESOURCES = appendListMethod({
  ACTIVITY: 'Activity',
  CHALLENGE: 'Challenge',
  RANKING: 'Ranking',
  REWARD: 'Reward',
  USER_APP: 'UserApp',
  USER_GROUP: 'UserGroup',
})
export const AVAILABLE_FEED_RESOURCES = FEED_RESOURCES

export const REDEEM_FREQUENCY = appendListMethod({
  ONLY_ONCE: 'ONLY_ONCE',
  ONCE_PER_WEEK: 'ONCE_PER_WEEK',
  ONCE_PER_MONTH: 'ONCE_PER_MONTH',
  UNLIMITED: 'UNLIMITED',
})
export const AVAILABLE_REDEEM_FREQUENCY = REDEEM_FREQUENCY

/** Metres. */
export const AVERAGE_STEP_LENGTH = 0.74
/** Kilometres per hour. */
export const AVERAGE_SPEED_WALK = 5
/** Metres. */
export const AVERAGE_DISTANCE_WALKING_PER_HOUR = 5000

export const GENDER_FEMALE = 'F'
export const GENDER_MALE = 'M'
export const GENDER_NON_BINARY = 'NB'
export const GENDER_DO_NOT_DISCLOSE = 'DND'

export const HTTP_STATUS = {
  OK: 200,
  CREATED: 201,
  NO_CONTENT: 204,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  CONFLICT: 409,
  INTERNAL_SERVER_ERROR: 500,
} as const

export const MEASUREMENT_SYSTEMS = appendListMethod({ IMPERIAL: 'imperial', METRIC: 'metric' })

/** The rank of a member within a group. */
export const RANKS = appendListMethod({
  ADMIN: 'admin',
  AMBASSADOR: 'ambassador',
  APPLICANT: 'applicant',
  FOUNDER: 'founder',
  INVITED: 'invited',
  MEMBER: 'member',
  SUPER_ADMIN: 'superadmin',
})

export const PERMISSIONS = appendListMethod({
  ADMIN_GLOBAL: 'ADMIN_GLOBAL',
  ADMIN_CLIENT: 'ADMIN_CLIENT',
})

export const ROLES = appendListMethod({
  default: { ADMIN_GLOBAL: false, ADMIN_CLIENT: false },
  admin: { ADMIN_GLOBAL: true },
  adminClient: { ADMIN_CLIENT: true },
})
