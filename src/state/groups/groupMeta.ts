import type { AppThunk } from '../getQelStore'
import { RankingStatisticsService } from '../ranking/service'
import { followMember } from '../users/membership'
import type { GroupMeta, GroupsAction } from './reducer'

/**
 * Loads the name, the size and the ranking position of a team. Returns undefined after a failure.
 */
export const getGroupMeta =
  ({
    parentId,
    groupId: teamId,
  }: {
    parentId?: string
    groupId?: string
  }): AppThunk<Promise<GroupMeta | undefined>> =>
  async (dispatch, getState) => {
    if (!parentId || !teamId) return
    const { ids, isSignedIn } = followMember(getState)
    dispatch({ type: 'GET_LEADERBOARD_BY_META_TEAMS_REQUEST' } satisfies GroupsAction)
    const meta = await RankingStatisticsService.getGroupMeta({
      parentId,
      teamId,
      clientId: ids.clientId,
    })
    if (!meta || !isSignedIn()) {
      dispatch({ type: 'GET_LEADERBOARD_BY_META_TEAMS_ERROR' } satisfies GroupsAction)
      return
    }
    dispatch({ type: 'GET_LEADERBOARD_BY_META_TEAMS_SUCCESS', teamId, meta } satisfies GroupsAction)
    return meta
  }
