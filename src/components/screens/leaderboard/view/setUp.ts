import { filtersUtils } from '@/engine/utils'
import { GroupingValues, type LeaderboardFilters } from '@/engine/utils/filters'
import type { LeaderboardFeatures } from '@/engine/utils/records'
import { withoutNulls } from '@/engine/utils/values'
import { i18n } from '@/i18n'

/**
 * Each type has its own stored filters. All but the general one also have their own overrides of
 * the configuration.
 */
export const LEADERBOARD_TYPES = {
  GENERAL: 'general',
  RANKING_WITHIN_CHALLENGE: 'rankingWithinChallenge',
} as const

/** The props with which a screen configures `LeaderboardView`. */
export interface LeaderboardInputs {
  leaderboardType: (typeof LEADERBOARD_TYPES)[keyof typeof LEADERBOARD_TYPES]
  /** The title of the top level. Without it, the title names the period. */
  title?: string
  challengeId?: string
  /** The member's team in the challenge. */
  teamId?: string
  isTeamChallenge?: boolean
  /** The group whose members are listed. */
  subTeamId?: string
  /** The first grouping, if the client's default is not offered. */
  screenGrouping?: string
  screenCalculationMethod?: string
  screenSort?: string
  isGroupingDisplayed?: boolean
}

/** Props for a ranking of one group's members, without any level above it. */
export const OF_ONE_GROUP = {
  isGroupingDisplayed: false,
  screenCalculationMethod: 'total',
  screenGrouping: GroupingValues.USERS,
} satisfies Partial<LeaderboardInputs>

interface Surroundings {
  features: LeaderboardFeatures | undefined
  storedFilters: LeaderboardFilters | null
  hasLiteFeatures: boolean
  /**
   * The member's team. `parentGroupId` is the company that the team belongs to, or the team itself
   * if it is a company.
   */
  team?: { _id: string; parent?: string }
  parentGroupId?: string
}

export type LeaderboardSetUp = NonNullable<ReturnType<typeof setUp>>

/**
 * Returns what stays the same while a leaderboard is open, or `undefined` without a valid
 * configuration.
 */
export const setUp = (inputs: LeaderboardInputs, surroundings: Surroundings) => {
  const { challengeId, isTeamChallenge, leaderboardType, subTeamId, teamId } = inputs
  const { features, hasLiteFeatures, parentGroupId, storedFilters, team } = surroundings
  if (!features) return undefined

  const isGeneral = leaderboardType === LEADERBOARD_TYPES.GENERAL
  const config = {
    ...features,
    ...(!isGeneral && withoutNulls(features.specificOptions?.[leaderboardType])),
  }
  const scopeGroupId = isTeamChallenge ? teamId : parentGroupId

  const getOptions = () =>
    filtersUtils.buildFilterConfig({
      featureConfig: {
        ...config,
        sort: { ...config.sort, ...(inputs.screenSort && { [inputs.screenSort]: true }) },
      },
      groupParent: team?.parent,
      hasLiteFeatures,
      t: i18n.t,
    })

  /**
   * Returns the filters as they apply to this leaderboard, with the query for a group or the top
   * level.
   */
  const apply = (chosen: LeaderboardFilters, groupId?: string) => {
    // A copy, since `parseFilters` writes the sport and the period of a challenge into it.
    const filters = { ...chosen }
    const query = filtersUtils.parseFilters({
      challengeId,
      filters,
      sportFilters: features.sport,
      subGroupId: groupId ?? subTeamId,
      userParentGroupId: groupId ?? scopeGroupId,
    })
    return { filters, query }
  }

  try {
    const hierarchy = filtersUtils.buildGroupingHierarchy({
      groupingConfig: config.grouping,
      groupingHierachyConfig: config.groupingHierarchy,
    })
    const defaults = filtersUtils.getDefaultSelectedFilters({ featureConfig: config })
    const offered = getOptions().grouping.options.map(({ key }) => key)
    const grouping = getFirstGrouping(inputs, offered, defaults.grouping)
    const start = apply({
      ...defaults,
      ...storedFilters,
      grouping,
      calculationMethod:
        inputs.screenCalculationMethod ??
        (isOfMembers(grouping) ? 'total' : defaults.calculationMethod),
      ...(inputs.screenSort && { sort: inputs.screenSort }),
    })

    /**
     * Returns the level that a press on a group opens. Only a hierarchy of the client's own is
     * used, since the default one also contains levels that list everybody.
     */
    const getNextGrouping = (from = '') => {
      if (isTeamChallenge) return USERS
      if (config.groupingHierarchy) return hierarchy[from]?.next
      const below = from === GROUPS_TOP_PARENT ? [GROUPS_CHILDREN, USERS] : [USERS]
      return below.find(level => config.grouping?.[level] === true)
    }

    /** Returns the group whose row is pinned in a ranking of groups. */
    const getOwnGroupId = (level?: string) =>
      isTeamChallenge || level === GROUPS_TOP_PARENT ? scopeGroupId : team?._id

    const display = withoutNulls(config.display)
    return { apply, display, getNextGrouping, getOptions, getOwnGroupId, start }
  } catch (error) {
    console.error('Error on leaderboard configuration', error)
    return undefined
  }
}

const { ALL_USERS, GROUPS_CHILDREN, GROUPS_TOP_PARENT, USERS } = GroupingValues

export const isOfMembers = (grouping?: string) => grouping === USERS || grouping === ALL_USERS

const getFirstGrouping = (
  { isTeamChallenge, screenGrouping, subTeamId }: LeaderboardInputs,
  offered: string[],
  usual?: string,
) => {
  if (isTeamChallenge) return GROUPS_TOP_PARENT
  if (subTeamId) return USERS
  return usual && offered.includes(usual) ? usual : (screenGrouping ?? offered[0])
}
