import type { RankingRow, SingleRanking } from '@/engine/utils/records'

import type { RequestHandle } from './request'

/**
 * Waits for the row of one member or group. `data` is null if the service responds with 404: without
 * activities in the period there is no rank, which is no failure.
 */
export const orNotRanked = async ({
  getStatus,
  request,
}: RequestHandle<SingleRanking>): Promise<{ data: RankingRow | null }> => {
  try {
    return await request
  } catch (failure) {
    if (getStatus() === 404) return { data: null }
    throw failure
  }
}
