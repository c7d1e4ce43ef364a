import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getUserRootGroupStatistics } from '../groups/leaderboards'
import { getPosition } from '../groups/positions'
import { getUserRanking } from './actions'
import { getUserCategoryRankingData } from './reads'
import { RankingStatisticsService } from './service'

const clientId = idOf('c', 1)
const company = idOf('b', 1)
const team = idOf('b', 11)

const lastQuery = async () =>
  (await services.requests()).findLast(({ path }) => path.startsWith('/rankings'))?.query

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}))

test.each([
  [{}, { parent: team, subgroup: 'true', sort: '-pointsPerMembersCount', skip: '0' }],
  [
    { rankingType: 'users', current: 3, perPage: 10 },
    { topParent: team, sort: '-points', skip: '20' },
  ],
  [
    { rankingType: 'users', subTeam: true },
    { group: team, sort: '-points', skip: '0' },
  ],
  [{ rankingType: 'cities' }, { sort: '-pointsPerMembersCount', skip: '0' }],
])('a leaderboard of %j is asked for with %j', async (request, query) => {
  await startStore(1)
  await RankingStatisticsService.getLeaderboard({ clientId, teamId: team, ...request })
  const today = new Date()
  const period = { month: `${today.getMonth()}`, year: `${today.getFullYear()}`, progress: 'month' }
  expect(await lastQuery()).toEqual({ ...query, ...period, limit: expect.any(String) })
})

test('a failed read keeps what is held, and an answer without the metric is a success', async () => {
  const { dispatch, getState } = await startStore(1)
  const load = () =>
    Promise.all([
      dispatch(getPosition(company, 'groups', team)),
      dispatch(getUserRootGroupStatistics(company)),
    ])
  await load()
  const { groups } = getState()
  expect(groups.leaderboards.byGroups.position.rank).toBeGreaterThan(0)
  expect(groups.statistics.points).toBeGreaterThan(0)

  await services.arm('/rankings', { status: 500, times: 2 })
  expect(await load()).toMatchObject([
    { type: 'GET_POSITION_BY_GROUPS_ERROR' },
    { type: 'GET_USER_ROOT_GROUP_STATISTICS_ERROR' },
  ])
  expect(getState().groups).toBe(groups)

  await services.arm('/rankings', { body: { data: {} }, times: 2 })
  await load()
  expect(getState().groups.leaderboards.byGroups.position).toEqual({})
  expect(getState().groups.statistics.points).toBe(0)
})

test('a member who is no longer ranked keeps no points', async () => {
  const { dispatch, getState } = await startStore(1)
  await dispatch(getUserRanking({ rankingType: 'users' }))
  expect(getState().ranking.byUser.connected.score).toBeGreaterThan(0)
  await services.arm('/rankings', { status: 404 })
  await dispatch(getUserRanking({ rankingType: 'users' }))
  expect(getState().ranking.byUser.connected).toEqual({})
})

test.each([
  ['a later read', getUserRanking({ rankingType: 'users' })],
  ['a sign-out', { type: 'LOGOUT_USER_SUCCESS' }],
])('the answer from before %s is not stored', async (_, action) => {
  const { dispatch, getState } = await startStore(1)
  let answer = (_position: object) => {}
  const spy = jest.spyOn(RankingStatisticsService, 'getPosition')
  spy.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  const early = dispatch(getUserRanking({ rankingType: 'users' }))
  await dispatch(action as never)
  answer({ rank: 999 })
  await early
  expect(getState().ranking.byUser).toMatchObject({ loading: false })
  expect(getState().ranking.byUser.connected.rank).not.toBe(999)
  spy.mockRestore()
})

test('a contribution is nothing after a failure, and an error without a row', async () => {
  await startStore(1)
  const read = () =>
    RankingStatisticsService.getTeamChallengeContribution(clientId, team, idOf('d', 1))
  await services.arm('/rankings', { status: 500 })
  expect(await read()).toBeUndefined()
  await services.arm('/rankings', { body: { meta: {} } })
  await expect(read()).rejects.toThrow('Statistics not found')
})

test("a finisher's category is counted and ranked under the client's name for it", async () => {
  await startStore(1)
  const request = {
    params: { clientId, rankingType: 'users', userAgeCategory: 'M1' },
    categoriesName: 'ages',
    userId: idOf('a', 1),
  }
  await services.arm('/rankings', { body: { data: [], meta: { count: 12 } } })
  await services.arm('/rankings', { body: { data: { duration: { rankDesc: 4 } } } })
  expect(await getUserCategoryRankingData(request)).toEqual({ count: 12, rankDesc: 4 })
  expect(await lastQuery()).toEqual({ ages: 'M1' })
  await services.arm('/rankings', { status: 500 })
  await expect(getUserCategoryRankingData(request)).rejects.toThrow()
})
