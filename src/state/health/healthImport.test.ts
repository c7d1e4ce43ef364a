import {
  CLEO,
  day,
  device,
  GUS,
  pullDayOf,
  recordsOf,
  services,
  setClock,
  setPullDate,
  startStore,
} from '@/start/testing/testPhone'
import { initHealthKit, type QelStore } from '..'
import { importHealthData } from './healthImport'
import { processHealthActivities } from './processActivities'
import { getPullAtDate } from './ranges'

let store: QelStore
const run = () =>
  store.dispatch(importHealthData({ hasHealthStepCount: true, hasHealthWorkouts: true }))
const held = async (member: number) =>
  (await recordsOf(member, 'apple')).map(({ steps, type }) => steps ?? type)
const workOut = (type: string, offset: number) =>
  device.addWorkout({ type, start: `${day(offset)}T14:00`, duration: 1800 })

test('what could be read is sent, the date waits for the rest, and a workout arrives once', async () => {
  await setPullDate(GUS, 'apple', -4)
  store = await startStore(GUS)
  device.setSteps(day(-3), 4000)
  device.setSteps(day(-2), 0)
  workOut('Running', -1)

  device.failHealthReads(1)
  await run()
  expect(await held(GUS)).toEqual(['Running'])
  await services.arm('/apps/apps/apple/push', { status: 500 })
  await run()
  expect(await pullDayOf(GUS, 'apple')).toBe(day(-4))
  await run()
  await run()
  expect(await held(GUS)).toEqual([4000, 'Running'])
  expect(await pullDayOf(GUS, 'apple')).toBe(day(0))
})

test('without a pull date, a workout after the first run arrives also days later', async () => {
  store = await startStore(CLEO)
  workOut('Swimming', -1)
  await initHealthKit(true, true)
  await run()
  workOut('Cycling', 0)
  setClock(5)
  await run()
  expect(await held(CLEO)).toEqual(['Cycling'])
  expect(store.getState().apps.connected).toMatchObject([
    { app: 'apple', pull: { lastAt: new Date().toISOString() } },
  ])
})

test.each([
  [undefined, 0],
  [-1, -2],
  [-2, -3],
  [-4, -4],
])('a pull on day %p starts the read on day %p', (pulled, start) => {
  const lastPull = pulled && new Date(`${day(pulled)}T10:00`).toISOString()
  expect(getPullAtDate(lastPull)).toBe(new Date(`${day(start)}T00:00`).toISOString())
})

test.each([
  ['Running', '2021-05-03 16:00:00', 2, undefined, false],
  ['Running', '2021-05-03 16-30-00', 2, undefined, true],
  ['Walking', '2021-05-03 23-00-00', 0, 5000, false],
  ['Walking', '2021-05-03 00-00-00', 0, 5001, true],
  ['Walking', '2021-05-04 00-00-00', 0, 10, true],
])(
  '%s at %s, UTC+%p, with %p steps is new: %p',
  async (type, startDate, timeZone, value, isNew) => {
    store = await startStore()
    const feed = [
      { type: 'activity', date: '2021-05-03T14:22:05.000Z', payload: { type: 'Cycling' } },
      {
        type: 'activity',
        date: '2021-05-03T00:00:00.000Z',
        payload: { type: 'Walking', steps: 5000 },
      },
    ]
    store.dispatch({ type: 'GET_FEED_SUCCESS', feed, meta: {}, gradients: {} })
    store.dispatch(processHealthActivities([{ type, startDate, timeZone, value }]))
    expect(store.getState().activitiesQelApp.processing).toHaveLength(isNew ? 1 : 0)
  },
)
