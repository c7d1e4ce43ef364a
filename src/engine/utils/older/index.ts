/**
 * The utilities for an older generation of widgets: the live functions, with a short override for
 * each rule that differs.
 */
import { stripMarkup } from '../chars'
import * as live from '../index'
import { formatNumber } from './activity'

export { activityConstants } from '../index'
export { activityUtils } from './activity'
export { challengeUtils } from './challenge'
export { displayUtils } from './display'

const { WAITING, ...State } = live.challengeConstants.State
const { TEAM_CHALLENGE, ...challengeConstants } = { ...live.challengeConstants, State }
export { challengeConstants }

export const charUtils = { ...live.charUtils, stripHTML: stripMarkup, formatNumber }

const { getDetailsFromDate, ...dateUtils } = live.dateUtils
export { dateUtils }

const { applyFiltersRestrictions, buildGroupingHierarchy, constants, ...filtersUtils } =
  live.filtersUtils
export { filtersUtils }

const { isUserHasGroup, getUserGroupId, getMissingChallengePreregistrationConfig, ...userUtils } =
  live.userUtils
export { userUtils }
