import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getUserSubTeam, userHasGroup } from '../users/selectors'
import { getUserRanking } from './actions'
import {
  getLeaderBoard,
  getLeaderBoardByGroupId,
  getLeaderBoardByUserId,
  getUserCategoryRankingData,
  type CategoryRankingRequest,
} from './reads'
import * as selectors from './selectors'

export const injectUserRanking = createInjector({
  state: (state: RootState) => ({
    userRanking: selectors.getUserRanking(state),
    userRankingLoading: selectors.getUserRankingLoading(state),
    userRankingInit: selectors.getUserRankingInit(state),
    userHasGroup: userHasGroup(state),
  }),
  actions: { getUserRanking },
  useEffects: ({ userHasGroup: hasGroup, getUserRanking: load }) => {
    const groupId = useSelector((state: RootState) => getUserSubTeam(state)?._id)
    useEffect(() => {
      if (hasGroup) load({ rankingType: 'users' })
    }, [hasGroup, groupId, load])
  },
})

export const injectRankingsActions = createInjector({
  actions: {
    getLeaderBoard,
    getLeaderBoardByUserId,
    getLeaderBoardByGroupId,
    getUserCategoryRankingData: (request: CategoryRankingRequest) => () =>
      getUserCategoryRankingData(request),
  },
})
