import { ERRORS } from './constants/activityErrors'
import { CHARITY, RACE, Registration, State, Status, TEAM_CHALLENGE } from './constants/challenge'

export { activityUtils } from './activity'
export { challengeUtils } from './challenge'
export { charUtils } from './charUtils'
export { appsUtils } from './connectedApps'
export { dateUtils } from './dates'
export { displayUtils } from './display'
export { EventQueueService } from './eventQueue'
export { filtersUtils } from './filters'
export { resourceUtils } from './resource'
export { getUniversalLink } from './universalLink'
export { userUtils } from './user'
export { validationUtils } from './validation'
export { typePredicates, typeUtils } from './values'
export type {
  FieldAtPath,
  InferredFieldAtPath,
  Json,
  JsonArray,
  NonEmptyArray,
  PartialRecord,
  Path,
  RecursivePartial,
} from './values'

export const activityConstants = { ERRORS }
export const challengeConstants = { RACE, CHARITY, TEAM_CHALLENGE, State, Status, Registration }
