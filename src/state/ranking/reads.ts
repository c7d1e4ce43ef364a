/**
 * Requests for any leaderboard, for screens that keep the rows themselves. They return undefined
 * after a failure.
 */
import { orNotRanked, rankingsApi } from '@/engine/api'
import { required } from './service'

type ListQuery = Parameters<typeof rankingsApi.getLeaderBoard>[0]
type UserQuery = Parameters<typeof rankingsApi.getLeaderBoardByUserId>[0]
type GroupQuery = Parameters<typeof rankingsApi.getLeaderBoardByGroupId>[0]

export const getLeaderBoard = (params: ListQuery) => () =>
  readData(rankingsApi.getLeaderBoard({ ...params }))

/** Returns null for a member who is not ranked. */
export const getLeaderBoardByUserId = (params: UserQuery) => () =>
  readData(
    rankingsApi
      .getLeaderBoardByUserId({ ...params })
      .then(sent => ({ request: orNotRanked(sent) })),
  )

export const getLeaderBoardByGroupId = (params: GroupQuery) => () =>
  readData(rankingsApi.getLeaderBoardByGroupId({ ...params }))

export interface CategoryRankingRequest {
  params: ListQuery & { userAgeCategory?: string }
  /** The client's key for its age categories in requests. */
  categoriesName: string
  userId: string
}

/**
 * Returns a finisher's position in the age category, and the size of the category. Rejects if a
 * request fails.
 */
export const getUserCategoryRankingData = async ({
  params,
  categoriesName,
  userId,
}: CategoryRankingRequest) => {
  const query = { ...params, categoryParams: { [categoriesName]: params.userAgeCategory } }
  const list = required(await getLeaderBoard(query)())
  const row = required(await getLeaderBoardByUserId({ ...query, userId })())
  return { count: list.meta?.count, rankDesc: row?.duration?.rankDesc }
}

const readData = async <Data>(call: Promise<{ request: Promise<{ data: Data }> }>) => {
  try {
    return (await (await call).request).data
  } catch (error) {
    console.warn('e', error)
    return undefined
  }
}
