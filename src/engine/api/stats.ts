import type { CoinStats, UserStats } from '@/engine/utils/records'

import { BaseApi } from './request'

/** `startAt` is "MM-DD-YYYY" or a date. */
export class StatsApi extends BaseApi {
  getUserActivities = this.endpoint<{ data: UserStats }>()(
    'GET /stats/users/{userId}/activities{?clientId,startAt,activitiesType}',
  )
  getUserActivitiesCoins = this.endpoint<{ data: CoinStats }>()(
    'GET /stats/users/{userId}/activities-coins{?clientId,startAt}',
  )
  getUserStats = this.endpoint()(
    'GET /stats/users/{userId}/stats{?activitiesType,clientId,startAt}',
  )
}
