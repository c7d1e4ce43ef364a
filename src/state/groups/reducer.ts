import type {
  Group,
  RankingGroup,
  RankingMetric,
  RankingRow,
  RankingUser,
} from '@/engine/utils/records'
import { getRandomColor } from '@/utils/colors'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface Pager {
  /** the last requested page */
  page: number
  perPage: number
}

/** A group or member with a colour for the initial that replaces a missing picture. */
export type Colored<Shown> = Shown & { randomColor?: string }

export type LeaderboardRow = Omit<RankingRow, 'group' | 'user'> & {
  group?: Colored<RankingGroup>
  user?: Colored<RankingUser>
}

export interface LeaderboardPage {
  /** The rows, whether they are groups or members. */
  teams?: RankingRow[]
  /** The number of rows in all pages. */
  total?: number
}

interface Leaderboard {
  leaderboard: LeaderboardRow[]
  pager: Pager
  /** The ranking position of the member, or of the member's group. */
  position: RankingMetric
}

/**
 * The leaderboard of the members of one team. Its rows and its `meta` come from separate requests.
 */
export interface TeamLeaderboardEntry {
  leaderboard?: LeaderboardRow[]
  /** The number of rows in all pages. */
  total?: number
  pager?: Pager
  meta?: GroupMeta
}

export interface GroupMeta {
  display?: Partial<RankingGroup>
  membersCount?: number
  pointsPerMembersCount?: RankingMetric
}

/** The statistics of a group in the current month. */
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
    /** Whether a position of the member's group has arrived. */
    teamInit: boolean
    /** The member's group for which the positions were last selected. */
    positionTeamId?: string
  }
  /** `total` counts the groups of the leaderboard. */
  statistics: Partial<GroupStatistics> & { total?: number }
  /** Counts the changes of group, each of which clears the slice. */
  changes?: number
  /** What the member has entered while joining a group. */
  groupRegistrationInfos: { isSignup?: boolean; code?: string }
}

type Kind = 'GROUPS' | 'USERS' | 'TEAMS'

interface PageAnswer {
  leaderboard?: LeaderboardPage
  pager?: Pager
}

/**
 * Creates one union member for each action type, so that every reducer case gets its own fields.
 */
type Each<Type extends string, Fields = object> = Type extends string
  ? { type: Type } & Fields
  : never

export type GroupsAction =
  | { type: 'GET_USER_ROOT_GROUP_SUCCESS'; group?: Group }
  | { type: 'GET_USER_ROOT_GROUP_STATISTICS_SUCCESS'; statistics?: Partial<GroupStatistics> }
  | { type: 'GET_GROUP_TEAMS_SUCCESS'; teams: Group[]; settings: Group['settings'] }
  | { type: `GET_LEADERBOARD_BY_${Kind | 'META_TEAMS'}_REQUEST` }
  | { type: `GET_LEADERBOARD_BY_${Kind | 'META_TEAMS'}_ERROR`; error?: unknown }
  | Each<`GET_LEADERBOARD_BY_${'GROUPS' | 'USERS'}_SUCCESS`, PageAnswer & { teamId?: string }>
  | Each<'GET_LEADERBOARD_BY_TEAMS_SUCCESS', PageAnswer & { teamId: string }>
  | { type: 'GET_LEADERBOARD_BY_META_TEAMS_SUCCESS'; teamId: string; meta?: GroupMeta }
  | Each<`GET_POSITION_BY_${'GROUPS' | 'USERS'}_SUCCESS`, { position: RankingMetric }>
  | { type: `GET_MORE_${'GROUPS' | 'USERS'}_TO_SHOW` }
  | { type: 'SELECT_LEADERBOARD'; leaderboard: string }
  | { type: 'SELECT_POSITION'; leaderboard: string; teamId?: string }
  | { type: 'SAVE_GROUP_REGISTRATION_INFOS'; code?: string; isSignup?: boolean }
  | { type: 'JOIN_GROUP_SUCCESS'; reset?: boolean }
  | { type: 'CHANGE_GROUP_SUCCESS' }

const firstPage: Pager = { page: 1, perPage: 20 }

const emptyLeaderboard: Leaderboard = {
  leaderboard: [],
  pager: firstPage,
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

export const groupsReducer = createReducer<GroupsState, GroupsAction | SignOutAction>(
  initialState,
  {
    GET_USER_ROOT_GROUP_SUCCESS: (state, { group }) => {
      if (!group) return state
      const { _id, settings } = state.group
      // Another company takes over the settings only: the previous one's paused mark, levels and
      // logo must not show for it.
      const kept = _id === group._id ? state.group : settings && { settings }
      return { ...state, group: { ...kept, ...group } }
    },
    GET_GROUP_TEAMS_SUCCESS: (state, { settings }) => ({
      ...state,
      group: { ...state.group, settings },
    }),
    GET_USER_ROOT_GROUP_STATISTICS_SUCCESS: (state, { statistics }) =>
      statistics ? { ...state, statistics: { ...state.statistics, ...statistics } } : state,

    GET_LEADERBOARD_BY_GROUPS_REQUEST: state => layBoards(state, { loading: true }),
    GET_LEADERBOARD_BY_USERS_REQUEST: state => layBoards(state, { loading: true }),
    GET_LEADERBOARD_BY_TEAMS_REQUEST: state => layBoards(state, { loading: true }),
    GET_LEADERBOARD_BY_GROUPS_SUCCESS: (state, answer) => ({
      ...addPage(state, 'byGroups', answer),
      statistics: { ...state.statistics, total: answer.leaderboard?.total },
    }),
    GET_LEADERBOARD_BY_USERS_SUCCESS: (state, answer) => addPage(state, 'byUsers', answer),
    GET_LEADERBOARD_BY_TEAMS_SUCCESS: (state, { teamId, leaderboard: page, pager }) => {
      const held = state.leaderboards.byTeams.byId[teamId]
      const rows = colorRows(page, 'user')
      const entry =
        pager?.page === 1
          ? { leaderboard: rows, total: page?.total, pager: firstPage }
          : {
              leaderboard: [...(held?.leaderboard ?? []), ...rows],
              pager: turn(held?.pager ?? firstPage, 1),
            }
      return endPage(layTeam(state, teamId, entry))
    },
    // Turns the page back, so that the next attempt requests the same page.
    GET_LEADERBOARD_BY_GROUPS_ERROR: state => endPage(turnPage(state, 'byGroups', -1)),
    GET_LEADERBOARD_BY_USERS_ERROR: state => endPage(turnPage(state, 'byUsers', -1)),
    GET_LEADERBOARD_BY_TEAMS_ERROR: state => endPage(state),
    GET_MORE_GROUPS_TO_SHOW: state => turnPage(state, 'byGroups', 1),
    GET_MORE_USERS_TO_SHOW: state => turnPage(state, 'byUsers', 1),
    SELECT_LEADERBOARD: (state, { leaderboard: filterSelected }) =>
      layBoards(layLists(state, { leaderboard: emptyLeaderboard.leaderboard, pager: firstPage }), {
        filterSelected,
      }),

    GET_LEADERBOARD_BY_META_TEAMS_REQUEST: state => layTeams(state, { loading: true }),
    GET_LEADERBOARD_BY_META_TEAMS_SUCCESS: (state, { teamId, meta }) =>
      layTeams(layTeam(state, teamId, { meta }), { loading: false }),
    GET_LEADERBOARD_BY_META_TEAMS_ERROR: state => layTeams(state, { loading: false }),

    GET_POSITION_BY_GROUPS_SUCCESS: (state, { position }) =>
      layBoards(layList(state, 'byGroups', { position }), { teamInit: true }),
    GET_POSITION_BY_USERS_SUCCESS: (state, { position }) => layList(state, 'byUsers', { position }),
    SELECT_POSITION: (state, { teamId }) =>
      layBoards(layLists(state, { position: emptyLeaderboard.position }), {
        positionTeamId: teamId,
      }),

    SAVE_GROUP_REGISTRATION_INFOS: (state, { isSignup, code }) => ({
      ...state,
      groupRegistrationInfos: { isSignup, code },
    }),
    JOIN_GROUP_SUCCESS: (state, { reset }) =>
      reset ? { ...state, groupRegistrationInfos: initialState.groupRegistrationInfos } : state,

    CHANGE_GROUP_SUCCESS: state => ({ ...forgetGroup(state), changes: (state.changes ?? 0) + 1 }),
    // Pending responses are dropped at a sign-out, so the loading flags are cleared here.
    [LOGOUT_USER_SUCCESS]: state => endPage(layTeams(forgetGroup(state), { loading: false })),
  },
)

type Boards = GroupsState['leaderboards']
type List = 'byGroups' | 'byUsers'

/** Clears the data of the group. The pagers, the loading flags and the registration data stay. */
const forgetGroup = (state: GroupsState): GroupsState => {
  const { leaderboard, position } = emptyLeaderboard
  const { byTeams, filterSelected, teamInit } = initialState.leaderboards
  const emptied = layTeams(layLists(state, { leaderboard, position }), { byId: byTeams.byId })
  return {
    ...layBoards(emptied, { filterSelected, teamInit }),
    group: initialState.group,
    statistics: initialState.statistics,
  }
}

const addPage = (state: GroupsState, list: List, { leaderboard: page, pager }: PageAnswer) => {
  const before = pager?.page === 1 ? [] : state.leaderboards[list].leaderboard
  const rows = colorRows(page, list === 'byGroups' ? 'group' : 'user')
  return endPage(layList(state, list, { leaderboard: [...before, ...rows] }))
}

const colorRows = (page: LeaderboardPage | undefined, field: 'group' | 'user'): LeaderboardRow[] =>
  (page?.teams ?? []).map(row =>
    row[field] ? { ...row, [field]: { ...row[field], randomColor: getRandomColor() } } : row,
  )

const endPage = (state: GroupsState) => layBoards(state, { loading: false })

const turnPage = (state: GroupsState, list: List, by: number) =>
  layList(state, list, { pager: turn(state.leaderboards[list].pager, by) })

const turn = (pager: Pager, by: number) => ({ ...pager, page: Math.max(1, pager.page + by) })

const layBoards = (state: GroupsState, fields: Partial<Boards>): GroupsState => ({
  ...state,
  leaderboards: { ...state.leaderboards, ...fields },
})

const layList = (state: GroupsState, list: List, fields: Partial<Leaderboard>) =>
  layBoards(state, { [list]: { ...state.leaderboards[list], ...fields } })

const layLists = (state: GroupsState, fields: Partial<Leaderboard>) =>
  layList(layList(state, 'byGroups', fields), 'byUsers', fields)

const layTeams = (state: GroupsState, fields: Partial<Boards['byTeams']>) =>
  layBoards(state, { byTeams: { ...state.leaderboards.byTeams, ...fields } })

const layTeam = (state: GroupsState, teamId: string, fields: TeamLeaderboardEntry) => {
  const { byId } = state.leaderboards.byTeams
  return layTeams(state, { byId: { ...byId, [teamId]: { ...byId[teamId], ...fields } } })
}
