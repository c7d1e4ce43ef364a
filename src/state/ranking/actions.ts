import type { AppThunk } from '../getQelStore'
import { requestThunk } from '../shared/requestThunk'
import { followMember } from '../users/membership'
import { getConnectedUser, getUserSubTeam } from '../users/selectors'
import {
  GET_USER_RANKING_ERROR,
  GET_USER_RANKING_REQUEST,
  GET_USER_RANKING_SUCCESS,
  type RankingAction,
} from './reducer'
import { RankingStatisticsService, required } from './service'

/** Loads the member's ranking position in the company for this month. */
export const getUserRanking =
  ({ rankingType, teamId }: { rankingType?: string; teamId?: string } = {}): AppThunk<
    Promise<void>
  > =>
  async (dispatch, getState) => {
    const group = getUserSubTeam(getState())
    const companyId = group?.parent || group?._id
    await dispatch(
      requestThunk({
        key: 'userRanking',
        request: { type: GET_USER_RANKING_REQUEST, companyId } satisfies RankingAction,
        call: () =>
          RankingStatisticsService.getPosition({
            clientId: followMember(getState).ids.clientId,
            groupId: companyId,
            rankingType,
            teamId,
            user: getConnectedUser(getState()),
          }).then(required),
        success: ranking => ({ type: GET_USER_RANKING_SUCCESS, ranking }) satisfies RankingAction,
        error: error => ({ type: GET_USER_RANKING_ERROR, error }) satisfies RankingAction,
      }),
    )
  }
