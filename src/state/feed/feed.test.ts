import { giveUpWaiting } from '@/start/testing/giveUpWaiting'
import { app, idOf, services } from '../shared/testStart'

const FEED = '/feed/feed/users'
const PULL = `/apps/apps/${idOf('a', 1)}`

beforeEach(async () => {
  await app.dispatch(app.state.setStore())
  await app.dispatch(app.state.login(services.member(1)))
})

const feed = () => app.getState().feed
const entries = () => feed().byDates.flatMap(({ data }) => data)
const asked = async (start: string) =>
  (await services.requests()).filter(({ path }) => path.includes(start)).length
const reload = () => app.dispatch(app.state.refreshFeed({ shouldPullActivities: false }))
const loadMore = () => app.dispatch(app.state.getMoreUserFeed(feed().meta.next))
const untilAsked = async (start: string, times: number) => {
  while ((await asked(start)) < times);
}

test('a first load shows the page, pulls the trackers and reads again; further pages join it', async () => {
  await app.dispatch(app.state.getUserFeed())
  expect(await asked(FEED)).toBe(2)
  expect(feed()).toMatchObject({ isFeedInit: true, loading: false, refresh: false })
  expect(feed().lastActivity.type).toBe('activity')
  expect(entries().find(({ type }) => type === 'activity')?.formatedPayload.gradient).toHaveLength(
    2,
  )

  const before = entries()
  await loadMore()
  const days = feed().byDates.map(({ date }) => date)
  expect(new Set(days).size).toBe(days.length)
  expect(entries().length).toBeGreaterThan(before.length)
  before.forEach((entry, position) => expect(entries()[position]).toBe(entry))
  expect(await asked('activities-gradient')).toBe(1)
})

test('the poll stops at the fifth check', async () => {
  await services.arm('/apps/apps/pull', { times: 9, body: { apps: { a: { status: 'PENDING' } } } })
  await app.dispatch(app.state.refreshFeed())
  expect(await asked('/pull/')).toBe(5)
  expect(entries()).not.toHaveLength(0)
}, 15_000)

test.each([
  ['refused', { status: 400 }],
  ['never answered', { delay: 'forever' }],
] as const)('a refresh whose pull is %s loads the feed and the totals', async (_, fault) => {
  await services.arm(PULL, fault)
  const timers = jest.spyOn(globalThis, 'setTimeout')
  const refreshed = app.dispatch(app.state.refreshDashboard(true))
  if ('delay' in fault) {
    await untilAsked(PULL, 1)
    giveUpWaiting(timers)
  }
  await refreshed
  await app.until(({ users, ranking }) => users.stats.points && ranking.byUser.connected.rank)
  expect(entries()).not.toHaveLength(0)
  expect(feed()).toMatchObject({ loading: false, refresh: false })
})

test('a refused gradient table costs the colours only, and is asked for again', async () => {
  await services.arm('/assets/qel/static/json/activities-gradient', {
    status: 404,
    body: { walking: ['red'] },
  })
  expect(await app.state.getActivitiesGradientFromAWS()).toEqual({})
  expect((await app.state.getActivitiesGradientFromAWS()).walking).toHaveLength(2)
})

test('answers that a refresh has overtaken are dropped', async () => {
  await reload()
  const stale = { data: [{ type: 'bonus', date: '2020-01-01T12:00:00Z', payload: {} }], meta: {} }
  await services.arm(FEED, { times: 2, delay: 1500, body: stale })
  await services.arm(PULL, { status: 400 })
  const late = [loadMore(), app.dispatch(app.state.getUserFeed())]
  await untilAsked(FEED, 3)
  await reload()
  const shown = feed().byDates
  await Promise.all(late)
  expect(feed().byDates).toBe(shown)
  expect(feed()).toMatchObject({ isFeedInit: true, loading: false })
})

test('what comes after a sign-out only ends the busy flags', async () => {
  await services.arm(FEED, { times: 2, delay: 1500 })
  const late = [app.dispatch(app.state.getUserFeed()), reload()]
  await untilAsked(FEED, 2)
  await app.dispatch(app.state.logout())
  await Promise.all(late)
  expect(feed()).toMatchObject({
    byDates: [],
    loading: false,
    refresh: false,
    firstPage: 'awaited',
  })
  expect(await asked(PULL)).toBe(0)
})

const unreadable = { date: '2026-03-05T10:00:00Z', type: 'activity', payload: { type: 7 } }

test.each([
  ['without a list', { meta: {} }],
  ['that cannot be read', { data: [unreadable], meta: {} }],
])('a first page %s ends the first load', async (_, body) => {
  await services.arm(FEED, { body })
  await app.dispatch(app.state.getUserFeed())
  expect(feed()).toMatchObject({ firstPage: 'failed', isFeedInit: false, loading: false })
})

test('a further page that cannot be read leaves the days held', async () => {
  await reload()
  const shown = feed().byDates
  await services.arm(FEED, { body: { data: [unreadable], meta: {} } })
  await loadMore()
  expect(feed()).toMatchObject({ byDates: shown, loading: false })
})
