import type { Action } from 'redux'
import type { AppThunk, RootState } from '../getQelStore'
import { isGroupKind, RankingStatisticsService, required } from '../ranking/service'
import { requestAction } from '../shared/requestThunk'
import { followMember } from '../users/membership'
import { getUserSubTeam } from '../users/selectors'
import * as types from './actionTypes'
import type { GroupsAction } from './reducer'
import * as selectors from './selectors'

/** Loads this month's statistics of the member's company. */
export const getUserRootGroupStatistics = (groupId: string) =>
  requestAction({
    key: 'rootGroupStatistics',
    request: { type: types.GET_USER_ROOT_GROUP_STATISTICS_REQUEST },
    call: getState =>
      RankingStatisticsService.getUserRootGroupStatistics(
        groupId,
        followMember(getState).ids.clientId,
      ).then(required),
    success: statistics => ({ type: types.GET_USER_ROOT_GROUP_STATISTICS_SUCCESS, statistics }),
    error: error => ({ type: types.GET_USER_ROOT_GROUP_STATISTICS_ERROR, error }),
  })

type ListArguments = [
  teamId: string | undefined,
  rankingType: string,
  subTeam?: boolean,
  hasTeamUserGroupRanking?: boolean,
]

/**
 * Loads the page that the list's pager points to, or for the list of a single team, the next page.
 */
export const getLeaderboard =
  (
    ...[teamId, rankingType, subTeam, hasTeamUserGroupRanking]: ListArguments
  ): AppThunk<Promise<Action | undefined>> =>
  (dispatch, getState) => {
    const { kind, pager: held } = findList(getState(), teamId, rankingType, subTeam)
    const pager = kind === 'TEAMS' ? { ...held, page: (held?.page ?? 0) + 1 } : held
    const base = `GET_LEADERBOARD_BY_${kind}`
    return dispatch(
      requestAction({
        // The lists of groups and of users share a key, since selecting one of them clears both.
        // Pending pages of either are then dropped.
        key: kind === 'TEAMS' ? `leaderboard of ${teamId}` : 'leaderboard',
        request: { type: `${base}_REQUEST` },
        call: () =>
          RankingStatisticsService.getLeaderboard({
            clientId: followMember(getState).ids.clientId,
            current: pager?.page,
            rankingType,
            teamId,
            subTeam,
            hasTeamUserGroupRanking,
          }).then(required),
        success: leaderboard => ({ type: `${base}_SUCCESS`, leaderboard, teamId, pager }),
        error: error => ({ type: `${base}_ERROR`, error }),
      }),
    )
  }

/** Loads the next page, unless an earlier page was not full. */
export const getMore =
  (...list: ListArguments): AppThunk<Promise<Action | undefined>> =>
  async (dispatch, getState) => {
    const [teamId, rankingType, subTeam] = list
    const { kind, rows, pager } = findList(getState(), teamId, rankingType, subTeam)
    if (selectors.loading(getState()) || !rows || !pager) return
    if (rows.length < pager.page * pager.perPage) return
    dispatch({ type: `GET_MORE_${kind}_TO_SHOW` })
    return dispatch(getLeaderboard(...list))
  }

export const selectLeaderboard =
  ({
    groupId,
    leaderboard = 'groups',
    subTeam = false,
    hasTeamUserGroupRanking = false,
  }: {
    groupId?: string
    leaderboard?: string
    subTeam?: boolean
    hasTeamUserGroupRanking?: boolean
  } = {}): AppThunk<Promise<Action | undefined>> =>
  (dispatch, getState) => {
    if (!subTeam) dispatch({ type: types.SELECT_LEADERBOARD, leaderboard } satisfies GroupsAction)
    const isOfOwnTeam = leaderboard === 'users' && hasTeamUserGroupRanking
    const teamId = isOfOwnTeam ? getUserSubTeam(getState())?._id : groupId
    return dispatch(getLeaderboard(teamId, leaderboard, subTeam, hasTeamUserGroupRanking))
  }

const findList = (state: RootState, teamId = '', rankingType: string, subTeam?: boolean) => {
  if (isGroupKind(rankingType)) {
    const rows = selectors.leaderboardByGroups(state)
    return { kind: 'GROUPS', rows, pager: selectors.pagerByGroups(state) }
  }
  if (subTeam) {
    const entry = selectors.leaderboardsById(teamId)(state)
    return { kind: 'TEAMS', rows: entry?.leaderboard, pager: entry?.pager }
  }
  const rows = selectors.leaderboardByUsers(state)
  return { kind: 'USERS', rows, pager: selectors.pagerByUsers(state) }
}
