import type { Action } from 'redux'
import type { User } from '@/engine/utils/records'
import type { AppThunk } from '../getQelStore'
import { isGroupKind, RankingStatisticsService, required } from '../ranking/service'
import { requestAction } from '../shared/requestThunk'
import { followMember } from '../users/membership'
import { getConnectedUser, getUserSubTeam } from '../users/selectors'
import * as types from './actionTypes'
import type { GroupsAction } from './reducer'

/** Loads the ranking position of a team or of a member within the company `groupId`. */
export const getPosition = (
  groupId: string | undefined,
  rankingType: string,
  teamId?: string,
  user?: Partial<User>,
) => {
  const base = isGroupKind(rankingType) ? types.GET_POSITION_BY_GROUPS : types.GET_POSITION_BY_USERS
  return requestAction({
    key: 'position',
    request: { type: `${base}_REQUEST` },
    call: getState =>
      RankingStatisticsService.getPosition({
        clientId: followMember(getState).ids.clientId,
        groupId,
        rankingType,
        teamId,
        user,
        subgroup: rankingType === 'groups' && Boolean(groupId),
      }).then(required),
    success: position => ({ type: `${base}_SUCCESS`, position }),
    error: error => ({ type: `${base}_ERROR`, error }),
  })
}

/** Clears both positions, and loads one. */
export const selectPosition =
  ({
    groupId,
    leaderboard = 'groups',
    teamId,
    user,
  }: {
    groupId?: string
    leaderboard?: string
    teamId?: string
    user?: Partial<User>
  } = {}): AppThunk<Promise<Action | undefined>> =>
  dispatch => {
    dispatch({ type: types.SELECT_POSITION, leaderboard, teamId } satisfies GroupsAction)
    return dispatch(getPosition(groupId, leaderboard, teamId, user))
  }

/**
 * Loads the position of the member's team, or the member's own if the team has no others to compete
 * with.
 */
export const selectOwnPosition =
  (hasSingleLevelGroups = false): AppThunk<void> =>
  (dispatch, getState) => {
    const group = getUserSubTeam(getState())
    if (!group) return
    dispatch(
      selectPosition({
        groupId: group.parent || (hasSingleLevelGroups ? undefined : group._id),
        leaderboard: group.parent || hasSingleLevelGroups ? 'groups' : 'users',
        teamId: group._id,
        user: getConnectedUser(getState()),
      }),
    )
  }
