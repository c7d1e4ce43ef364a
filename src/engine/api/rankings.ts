import type { PagedList, RankingRow, SingleRanking } from '@/engine/utils/records'

import { BaseApi, type FullResponse } from './request'

/** `rankingType` is "users", "groups", "cities" or "countries". */
export class RankingsApi extends BaseApi {
  getLeaderBoardByUserId = this.endpoint<SingleRanking>()(
    'GET /clients/{clientId}/{rankingType}/leaderboard/{userId}{?challengeId,sort,gender,group,country,topParentChallenge,topParent,groupChallenge,week,month,year,sport,sportCategory,progress,categoryParams*}',
    { defaults: { rankingType: 'users' } },
  )
  getLeaderBoardByGroupId = this.endpoint<SingleRanking>()(
    'GET /clients/{clientId}/{rankingType}/leaderboard/{groupId}{?challengeId,parent,progress,subgroup,topParentChallenge,topParent,week,month,year,sort,sport,sportCategory}',
    { defaults: { rankingType: 'groups' } },
  )
  getLeaderBoard = this.endpoint<FullResponse<PagedList<RankingRow>>>()(
    'GET /clients/{clientId}/{rankingType}/leaderboard[/{groupChildrenId}]{?challengeId,gender,group,limit,parent,progress,skip,sort,subgroup,topParent,week,month,year,search,country,topParentChallenge,groupChallenge,sport,sportCategory,categoryParams*}',
    { list: 'data', defaults: { rankingType: 'groups' }, fullResponse: true },
  )
}
