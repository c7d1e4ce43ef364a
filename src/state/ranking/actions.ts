import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'
import { getConnectedUser, getUserSubTeam } from '../users/selectors'
import {
  GET_USER_RANKING_ERROR,
  GET_USER_RANKING_REQUEST,
  GET_USER_RANKING_SUCCESS,
  type RankingAction,
} from './reducer'
import { RankingStatisticsService } from './service'

let latestRead = {}

/** Loads the member's place in the company, this month. */
export const getUserRanking =
  ({ rankingType, teamId }: { rankingType?: string; teamId?: string } = {}): AppThunk<
    Promise<void>
  > =>
  async (dispatch, getState) => {
    const { ids, isSignedIn } = followMember(getState)
    const group = getUserSubTeam(getState())
    const read = (latestRead = {})
    dispatch({ type: GET_USER_RANKING_REQUEST } satisfies RankingAction)
    const ranking = await RankingStatisticsService.getPosition({
      clientId: ids.clientId,
      groupId: group?.parent || group?._id,
      rankingType,
      teamId,
      user: getConnectedUser(getState()),
    })
    if (!isSignedIn() || read !== latestRead) return
    dispatch(
      (ranking
        ? { type: GET_USER_RANKING_SUCCESS, ranking }
        : {
            type: GET_USER_RANKING_ERROR,
            error: new Error('The position could not be read'),
          }) satisfies RankingAction,
    )
  }
