/** @jest-environment node */
import type {
  Challenge,
  CoinStats,
  FeedItem,
  Group,
  PagedList,
  Reward,
  SingleRanking,
  User,
  UserChallenge,
  UserReward,
} from '@/engine/utils/records'

import { idOf } from './data/sample'
import { tokenOf } from './requests'
import { runLocalServices, startLocalServices, type LocalServices } from './testServer'

const ann = idOf('a', 1)
const token = tokenOf({ _id: ann })
const client = idOf('c', 1)
const freeChallenge = idOf('d', 1)

const server = runLocalServices()
beforeEach(() => server.post('/dev/reset'))

const get = <T>(path: string) => server.get<T>(path, token)
const post = (path: string, body?: unknown) => server.post(path, body, token)

const register = (challenge: string, more = {}) =>
  post(`/core/v3/users/${ann}/clients/${client}/challenges?client-id=${client}`, {
    challenge,
    restart: false,
    ...more,
  })
const push = (activity: object) =>
  post(`/apps/apps/vandrel/push?userId=${ann}&clientId=${client}`, { activity })
const readChallenge = (id: string) => get<Challenge>(`/core/v3/challenges/${id}?client=${client}`)
const readFeed = async () =>
  (await get<PagedList<FeedItem>>(`/feed/feed/users/${ann}?clientId=${client}`)).data
const readCoins = async () =>
  (await get<{ data: CoinStats }>(`/stats/stats/users/${ann}/activities-coins`)).data
const readPoints = async () =>
  (await get<SingleRanking>(`/rankings/clients/${client}/users/leaderboard/${ann}`)).data.points
const ids = (list: PagedList<{ _id: string }>) => list.data.map(({ _id }) => _id)

test('registering moves a challenge from the open to the registered list', async () => {
  const lists = async () => ({
    open: ids(await get(`/core/v3/challenges/list?status=active&limit=100`)),
    registered: ids(await get(`/core/v3/users/${ann}/challenges/registered?status=active`)),
    participants: (await readChallenge(freeChallenge)).participants ?? 0,
  })
  const before = await lists()
  await register(freeChallenge)
  const after = await lists()

  expect(before.open).toContain(freeChallenge)
  expect(before.registered).not.toContain(freeChallenge)
  expect(after.open).toEqual(before.open.filter(id => id !== freeChallenge))
  expect(after.registered.sort()).toEqual([...before.registered, freeChallenge].sort())
  expect(after.participants).toBe(before.participants + 1)
})

test.each([
  ['wrong-code', idOf('d', 12), { code: 'AUTUMN' }],
  ['payment-required', idOf('d', 9), {}],
  ['already-registered', idOf('d', 2), {}],
])('a registration is refused with %s', async (userMsg, challenge, more) => {
  await expect(register(challenge, more)).rejects.toMatchObject({ status: 400, body: { userMsg } })
})

test('a paid order opens a paid challenge', async () => {
  const order = await post('/payments/order', {
    clientId: client,
    productId: idOf('f', 1),
    userId: ann,
    shipping: {},
  })
  const { _id } = order as { _id: string }
  await expect(register(idOf('d', 9))).rejects.toMatchObject({ status: 400 })
  await server.send('PUT', `/payments/order/${_id}`, { paymentStatus: 'succeeded' }, token)
  await register(idOf('d', 9))
  expect((await readChallenge(idOf('d', 9))).userChallenge).toMatchObject({ status: 'ON_GOING' })
})

test('an activity counts everywhere, and nowhere once it is deleted', async () => {
  await register(freeChallenge)
  const read = async () => ({
    challenge: (await readChallenge(freeChallenge)).userChallenge,
    participation: await get<UserChallenge>(
      `/core/v3/users/${ann}/clients/${client}/challenges/${freeChallenge}/userChallenge`,
    ),
    coins: await readCoins(),
    points: (await readPoints())?.score ?? 0,
    badges: ids(await get(`/core/v3/users/${ann}/challenges/badges?limit=100`)),
    feed: (await readFeed()).map(({ type, resourceId }) => `${type} ${resourceId}`),
  })
  const before = await read()
  await push({
    type: 'Running',
    distance: 42_000,
    duration: 15_000,
    date: Date.now(),
    isUserCreated: true,
  })
  const after = await read()

  expect(after.challenge).toEqual(after.participation)
  expect(after.participation).toMatchObject({
    status: 'SUCCESS',
    progression: 100,
    completionCounter: 1,
    calculationState: { isFinished: true, successActivities: [{ distance: 42_000, points: 250 }] },
  })
  expect(after.coins.allPointsSum).toBe((before.coins.allPointsSum ?? 0) + 250)
  expect(after.coins.coinsSum).toBe((before.coins.coinsSum ?? 0) + 50)
  expect(after.points).toBe(before.points + 250)
  expect(after.badges).toContain(freeChallenge)
  expect(after.feed).toContain(`challenge ${freeChallenge}`)

  const activity = (await readFeed()).find(({ type }) => type === 'activity')?.resourceId
  await server.send('DELETE', `/apps/users/${ann}/activities/${activity}`, undefined, token)
  expect(await read()).toEqual(before)
})

test('a group names its company, also from two levels below', async () => {
  const { results } = await get<{ results: Group[] }>(`/groups/groups/${idOf('b', 211)}`)
  const company = idOf('b', 2)
  expect(results).toMatchObject([{ parent: company, groupParent: { _id: company } }])
})

test("a day's steps replace those sent before", async () => {
  const day = new Date().setUTCHours(0, 0, 0, 0)
  const { stepsSum = 0 } = await readCoins()
  const steps = { type: 'Walking', isDaily: true, date: day }
  await push({ ...steps, steps: 20_000 })
  const first = await readCoins()
  await push({ ...steps, steps: 20_500 })
  const second = await readCoins()

  expect(first.stepsSum).toBeGreaterThan(stepsSum)
  expect(second.stepsSum).toBe((first.stepsSum ?? 0) + 500)
})

test('redeeming hands out a code and takes the coins', async () => {
  const id = idOf('e', 1)
  const read = async () => ({
    reward: await get<Reward>(`/core/rewards/${id}`),
    coins: (await readCoins()).coinsSum ?? 0,
  })
  const before = await read()
  const { code } = await get<{ code: string }>(`/core/rewards/${id}/redeem/?clientId=${client}`)
  const after = await read()

  expect(after.reward.codes).toBe((before.reward.codes ?? 0) - 1)
  expect(after.coins).toBe(before.coins - before.reward.value! / 5)
  const { data } = await get<{ data: UserReward[] }>(`/core/v3/rewards/users/${ann}/`)
  expect(data[0]).toMatchObject({ _id: id, redeemedCode: code })
  expect((await readFeed())[0]).toMatchObject({ type: 'reward', resourceId: id })
  await expect(get(`/core/rewards/${id}/redeem/`)).rejects.toMatchObject({ status: 409 })
})

test('settings and metadata are replaced whole', async () => {
  const path = `/users/users/${ann}/clients/${client}`
  await server.send('PUT', path, { settings: { language: 'fr' } }, token)
  const metadata = { office: 'LYS' }
  const body = { client: { information: { metadata } } }
  await server.send('PUT', `/core/v3/users/${ann}?client-id=${client}`, body, token)
  const user = await get<User>(`/users/users/${ann}?clientId=${client}`)
  expect(user.client).toMatchObject({ settings: { language: 'fr' }, information: { metadata } })
  expect(Object.keys(user.client?.settings ?? {})).toEqual(['language'])
})

test('two servers side by side keep their data apart, and a reset brings the first day back', async () => {
  const other = await startLocalServices()
  const read = (from: LocalServices) =>
    from.get<User>(`/users/users/${ann}?clientId=${client}`, token)
  try {
    const untouched = await read(other)
    await other.send('DELETE', `/users/users/${ann}`, undefined, token)
    await expect(read(other)).rejects.toMatchObject({ status: 401 })
    expect(await read(server)).toMatchObject({ first_name: 'Ann' })
    await other.post('/dev/reset')
    expect(await read(other)).toEqual(untouched)
  } finally {
    await other.stop()
  }
})

test('a fault meets the next request of its path only', async () => {
  const path = `/users/users/${ann}`
  await server.arm('/users/', { status: 503, body: { message: 'Busy' } })
  await expect(get(path)).rejects.toMatchObject({ status: 503, body: { message: 'Busy' } })
  await server.arm('/core/v3/groups', { method: 'POST', lost: true })
  await expect(post(`/core/v3/groups/${idOf('b', 3)}/members`, {})).rejects.toThrow()
  const { groups } = await get<User<string>>(path)
  expect(groups?.at(-1)).toMatchObject({ group: idOf('b', 3), rank: 'member' })
})
