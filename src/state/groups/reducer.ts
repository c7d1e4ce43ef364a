import type { Group, RankingGroup, RankingMetric, RankingRow } from '@/engine/utils/records'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

interface Pager {
  /** the last page asked for */
  page: number
  perPage: number
}

interface Leaderboard {
  leaderboard: RankingRow[]
  pager: Pager
  /** The place of the member, or of the member's group. */
  position: RankingMetric
}

/** The members of one team by rank. */
export interface TeamLeaderboardEntry {
  leaderboard: RankingRow[]
  /** Rows in all pages. */
  total: number
  pager: Pager
  meta: GroupMeta
}

export interface GroupMeta {
  display?: Partial<RankingGroup>
  membersCount?: number
  pointsPerMembersCount?: RankingMetric
}

/** A group's current month. */
export interface GroupStatistics {
  activitiesCount: number
  duration: number
  participants: number
  points: number
}

export interface GroupsState {
  /** The member's company. */
  group: Partial<Group>
  leaderboards: {
    byGroups: Leaderboard
    byUsers: Leaderboard
    byTeams: { byId: Record<string, TeamLeaderboardEntry>; loading: boolean }
    /** "groups", "users" or the name of another leaderboard. */
    filterSelected: string
    loading: boolean
    /** A position of the member's group has arrived. */
    teamInit: boolean
  }
  /** `total` counts the groups of the leaderboard. */
  statistics: Partial<GroupStatistics> & { total?: number }
  /** What the member has entered on the way into a group. */
  groupRegistrationInfos: { isSignup?: boolean; code?: string }
}

export type GroupsAction = { type: 'GET_USER_ROOT_GROUP_SUCCESS'; group?: Group }

const emptyLeaderboard: Leaderboard = {
  leaderboard: [],
  pager: { page: 1, perPage: 20 },
  position: {},
}

export const initialState: GroupsState = {
  group: {},
  leaderboards: {
    byGroups: emptyLeaderboard,
    byUsers: emptyLeaderboard,
    byTeams: { byId: {}, loading: false },
    filterSelected: 'groups',
    loading: false,
    teamInit: false,
  },
  statistics: {},
  groupRegistrationInfos: {},
}

const withoutRows = ({ pager }: Leaderboard): Leaderboard => ({ ...emptyLeaderboard, pager })

export const groupsReducer = createReducer<GroupsState, GroupsAction | SignOutAction>(
  initialState,
  {
    GET_USER_ROOT_GROUP_SUCCESS: (state, { group }) => ({
      ...state,
      group: { ...state.group, ...group },
    }),
    [LOGOUT_USER_SUCCESS]: ({ leaderboards, ...state }) => ({
      ...state,
      group: initialState.group,
      statistics: initialState.statistics,
      leaderboards: {
        ...leaderboards,
        byGroups: withoutRows(leaderboards.byGroups),
        byUsers: withoutRows(leaderboards.byUsers),
        byTeams: { ...leaderboards.byTeams, byId: initialState.leaderboards.byTeams.byId },
        filterSelected: initialState.leaderboards.filterSelected,
        teamInit: false,
      },
    }),
  },
)
