import { idOf } from '../../../local-services/data/sample'
import { tokenOf } from '../../../local-services/requests'
import { runLocalServices } from '../../../local-services/testServer'

const userId = idOf('a', 1)
const token = tokenOf({ _id: userId })

const server = runLocalServices()

let api: typeof import('.')
beforeAll(async () => {
  api = require('.')
  await require('@/utils/credentials').setCredentials({ id: userId, token })
})

/** Returns the response body of an operation. */
const read = async <Answer>(sent: Promise<{ request: Promise<Answer> }>) => (await sent).request

test('a member registers, redeems, walks and finds the way up the ranking', async () => {
  const user = await read(api.usersApi.getUser({ id: userId, withGroup: true }))
  const clientId = user.client!.client
  expect(user.groups![0]!.group.groupParent!.name).toBeTruthy()

  const open = await read(api.challengeApi.getChallengesList({ clientId, status: 'current' }))
  const challengeId = open.data.find(
    ({ registration }) => !registration?.restrictionConfig && !registration?.group,
  )!._id
  const participation = () =>
    read(api.userCoreApi.getUserChallenge({ userId, clientId, challengeId }))
  expect(await participation()).toBeNull()
  const payload = { challenge: challengeId, restart: false }
  await read(api.userCoreApi.registerChallenge({ userId, clientId, payload }))
  expect(await participation()).toMatchObject({ status: 'ON_GOING' })

  const getCoins = async () =>
    (await read(api.statsApi.getUserActivitiesCoins({ userId, clientId }))).data.coinsSum!
  const coins = await getCoins()
  const { hits } = await api.rewardsApi.getRewardsByQuery({
    index: 'rewards',
    searchOptions: { hitsPerPage: 1000, facetFilters: [`clients:${clientId}`] },
  })
  const owned = await read(api.rewardsApi.getRewardsByUsers({ userId, clientId }))
  const now = new Date().toISOString()
  const reward = hits.find(
    ({ _id, codes, value, start_date, end_date }) =>
      codes &&
      value! / 5 <= coins &&
      start_date! < now &&
      now < end_date! &&
      !owned.data.some(({ _id: id }) => id === _id),
  )!
  const { code } = await read(api.rewardsApi.redeemReward({ rewardId: reward._id, clientId }))
  const { data: redeemed } = await read(api.rewardsApi.getRewardsByUsers({ userId, clientId }))
  expect(redeemed[0]).toMatchObject({ _id: reward._id, redeemedCode: code })
  expect(await getCoins()).toBe(coins - reward.value! / 5)

  const getSteps = async () =>
    (await read(api.rankingsApi.getLeaderBoardByUserId({ userId, clientId, sort: '-steps' }))).data
      .steps!.score!
  const steps = await getSteps()
  const activity = {
    type: 'Walking',
    date: new Date().setUTCHours(0, 0, 0, 0),
    steps: 54_321,
    isDaily: true,
    isUserCreated: false,
    timezone: 0,
    uid: userId,
  }
  const sent = { app: 'vandrel', activity, userId, clientId }
  await read(api.activitiesApi.createPushProviderActivity(sent))
  expect(await getSteps()).toBeGreaterThan(steps)
  const { data: ranking } = await read(
    api.rankingsApi.getLeaderBoard({
      clientId,
      rankingType: 'users',
      sort: '-steps',
      search: user.last_name,
    }),
  )
  expect(ranking.data.map(row => row.user!._id)).toContain(userId)
})

/** The requests that reached the services during the call, including those that failed. */
const requestsOf = async (call: () => Promise<unknown>) => {
  await server.forgetRequests()
  await call().catch(() => undefined)
  return server.requests()
}

test('each service sends its own headers', async () => {
  const ids = { userId, clientId: 'c', challengeId: 'd' }
  const none = {}
  const version = {
    os: expect.any(String),
    platform: 'app',
    'qel-version': expect.stringMatching(/^\d+\.\d+/),
  }
  const calls: [path: string, call: () => Promise<{ request: Promise<unknown> }>, own: object][] = [
    ['/core/v3/users', () => api.userCoreApi.getUserChallengeBadges(ids), none],
    ['/users/', () => api.usersApi.getOneUserClient({ id: userId, clientId: 'c' }), version],
    ['/apps/', () => api.appsApi.pullAppsByUserId(ids), version],
    ['/blog/', () => api.blogApi.getPosts(), version],
    ['/content/', () => api.collectionsApi.getCollections(ids), version],
    ['/core/v3/clients', () => api.clientsApi.getClient({ id: 'c' }), version],
    ['/feed/', () => api.feedApi.getFeedByUserId(ids), version],
    ['/rankings/', () => api.rankingsApi.getLeaderBoard(ids), version],
    ['/core/v3/rewards', () => api.rewardsApi.getRewardsByUsers(ids), version],
    ['/stats/', () => api.statsApi.getUserActivitiesCoins(ids), version],
    ['/groups/', () => api.groupsApi.getParentGroupsFromClient(ids), version],
    [
      '/core/v3/challenges',
      () => api.challengeApi.getChallenge(ids),
      { ...version, timezone: expect.any(String) },
    ],
    ['/payments/', () => api.paymentsApi.checkCoupon({ code: 'x', productId: 'f' }), none],
    ['/instant-win/', () => api.instantWinApi.getPrizesCount(ids), version],
    ['/apps/users', () => api.activitiesApi.canCreateActivity(ids), version],
    ['/interactions/', () => api.interactionsApi.deleteImage(ids), version],
    ['/federation/', () => api.federationsApi.getGroupCode({ platformName: 'drovo' }), none],
  ]
  for (const [path, call, own] of calls) {
    const [request] = await requestsOf(() => read(call()))
    const { authorization, os, platform, timezone, ...headers } = request!.headers
    const sent = { authorization, os, platform, timezone, 'qel-version': headers['qel-version'] }
    expect({ path: request!.path, ...JSON.parse(JSON.stringify(sent)) }).toEqual({
      path: expect.stringMatching(`^${path}`),
      authorization: token,
      ...own,
    })
  }
})

test('the blog gives the posts of one tag, or of several', async () => {
  const firstTags = async (tags: number | number[]) => {
    const posts = [await read(api.blogApi.getPosts({ tags, perPage: 100 }))].flat()
    return new Set(posts.map(({ tags: [first] = [] }) => first))
  }
  expect(await firstTags(12)).toEqual(new Set([12]))
  expect(await firstTags([12, 34])).toEqual(new Set([12, 34]))
})

test('no id or code leads to another endpoint', async () => {
  const id = 'e1/redeem/?clientId=c'
  const segment = encodeURIComponent(id)
  const calls: [path: string, call: (id: string) => Promise<unknown>][] = [
    [
      `/core/v3/challenges/${segment}`,
      challengeId => read(api.challengeApi.getChallenge({ challengeId, clientId: 'c' })),
    ],
    [`/core/rewards/${segment}`, rewardId => api.rewardsApi.getReward({ rewardId })],
    [
      `/payments/coupon/${segment}/product/f`,
      code => read(api.paymentsApi.checkCoupon({ code, productId: 'f' })),
    ],
  ]
  for (const [path, call] of calls) {
    expect(await requestsOf(() => call(id))).toMatchObject([{ path }])
    expect(await requestsOf(() => call('..'))).toEqual([])
  }
})

test.each([{ data: null }, { data: 'none' }, { data: {} }, { data: [{}, null] }, '<html>', null])(
  'an answer fails that has %j in the place of its list',
  async body => {
    await server.arm(`/apps/users/${userId}/apps`, { body })
    await expect(read(api.appsApi.getUserApps({ userId }))).rejects.toThrow('no list')
  },
)

test('what an absent list means is left to the caller', async () => {
  await server.arm(`/apps/users/${userId}/apps`, { body: {} })
  expect(await read(api.appsApi.getUserApps({ userId }))).toEqual({})
})

test('an answer that is cut off is no answer, though the request was carried out', async () => {
  await server.arm('/users/users', { method: 'PUT', cut: true })
  const sent = await api.usersApi.editUserTimezone({ id: userId, timezone: 'Asia/Tokyo' })
  await expect(sent.request).rejects.toThrow('Network Error')
  expect(sent.getStatus()).toBeUndefined()
  const user = await read(api.usersApi.getUser({ id: userId }))
  expect(user.locations?.timezone).toBe('Asia/Tokyo')
})
