import type { RootState } from '../getQelStore'
import { getUserSubTeam } from '../users/selectors'
import type { TeamLeaderboardEntry } from './reducer'

type State = Pick<RootState, 'groups'>

/** The member's company, or the group that a code has just found. Empty before. */
export const getUserRootGroup = ({ groups }: State) => groups.group

/** Whether the company uses the short form of the team tab, without a feed. */
export const getHasLiteFeatures = ({ groups }: State) =>
  groups.group.settings?.hasLiteFeatures ?? false

export const getRegistrationGroupCode = ({ groups }: State) => groups.groupRegistrationInfos.code
export const getIsSignup = ({ groups }: State) => groups.groupRegistrationInfos.isSignup

export const getUserRootGroupStatistics = ({ groups }: State) => groups.statistics

export const leaderboardByGroups = ({ groups }: State) => groups.leaderboards.byGroups.leaderboard
export const leaderboardByUsers = ({ groups }: State) => groups.leaderboards.byUsers.leaderboard
export const pagerByGroups = ({ groups }: State) => groups.leaderboards.byGroups.pager
export const pagerByUsers = ({ groups }: State) => groups.leaderboards.byUsers.pager
export const teamsByIds = ({ groups }: State) => groups.leaderboards.byTeams.byId
export const leaderboardsById =
  (teamId: string) =>
  (state: State): TeamLeaderboardEntry | undefined =>
    teamsByIds(state)[teamId]
/** Returns the `meta` of a team, by default of the member's own. */
export const getGroupMeta = (teamId?: string) => (state: State & Pick<RootState, 'users'>) =>
  teamsByIds(state)[teamId || getUserSubTeam(state)?._id || '']?.meta
/** Whether the `meta` of a team is loading. */
export const subTeamDataLoading = ({ groups }: State) => groups.leaderboards.byTeams.loading
/** Whether a page of any leaderboard is loading. */
export const loading = ({ groups }: State) => groups.leaderboards.loading
export const selected = ({ groups }: State) => groups.leaderboards.filterSelected
export const getLeaderboards = (state: State) =>
  selected(state) === 'groups' ? leaderboardByGroups(state) : leaderboardByUsers(state)

export const positionByGroups = ({ groups }: State) => groups.leaderboards.byGroups.position
export const positionByUsers = ({ groups }: State) => groups.leaderboards.byUsers.position
export const getTeamInit = ({ groups }: State) => groups.leaderboards.teamInit
export const getPositionTeamId = ({ groups }: State) => groups.leaderboards.positionTeamId
