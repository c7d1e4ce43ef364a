import {
  ANN,
  BEN,
  connectionsPath,
  credentialsOf,
  day,
  device,
  EVE,
  posts,
  pullDayOf,
  recordsOf,
  services,
  setClock,
  setPullDate,
  startStore,
  untilPosted,
} from '@/start/testing/testPhone'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { stepStore } from '@/device/stepStore'
import { storage } from '@/device/storage'
import * as timezone from '@/device/timezone'
import { getUserApps, getUserFeed, login, logout, refreshFeed, type QelStore } from '..'
import { resetProcessActivities } from '../activities/resetProcessActivities'
import { showFeedSteps } from './notification'
import { claimPhone, getPhoneOwner, type PhoneOwner } from './ranges'
import { cancelRuns, isRunOwed } from './runQueue'
import { disconnectStepTrackerServices } from './stepService'
import { googleFitBackgroundTask } from './stepTask'
import { catchUpSteps, startStepTracking } from './stepTracker'

jest.mock('@/config/platform', () => ({
  ...jest.requireActual('@/config/platform'),
  isAndroid: true,
  isIOS: false,
}))

const PUSH = '/apps/apps/vandrel/push'
const FEED = '/feed/feed/users'
const RECOGNITION = 'android.permission.ACTIVITY_RECOGNITION'

let store: QelStore
const afterEvent = jest.fn()
const firstLoad = async () => {
  await store.dispatch(getUserApps())
  await store.dispatch(startStepTracking(afterEvent))
}
const comeBack = () => store.dispatch(catchUpSteps(afterEvent))

/** Sets step counts that end in 1, which distinguishes them from the sample data. */
const walk = (...offsets: number[]) =>
  offsets.map(offset => {
    device.setSteps(day(offset), 7001 + offset * 10)
    return 7001 + offset * 10
  })
const held = async (member = BEN) =>
  (await recordsOf(member, 'vandrel')).map(({ steps = 0 }) => steps).filter(n => n % 10 === 1)
const postedDays = async () =>
  (await posts()).map(({ body }) => new Date(body.activity.date).toISOString().slice(0, 10)).sort()
/** A request for a walk that Ben enters by hand: also of the step tracker, but no day's total. */
const walkByHand = [
  'POST',
  `${PUSH}?userId=${credentialsOf(BEN).id}`,
  {
    activity: {
      type: 'Walking',
      date: `${day(0)}T08:00:00.000Z`,
      steps: 9000,
      isUserCreated: true,
    },
  },
  credentialsOf(BEN).token,
] as const
const title = () => device.getStickyNotification()?.title
const sendFromOtherPhone = (steps: number) => {
  const { id, token } = credentialsOf(BEN)
  const activity = { type: 'Walking', date: Date.parse(day(0)), steps, isDaily: true }
  return services.send('POST', `${PUSH}?userId=${id}`, { activity }, token)
}

beforeEach(async () => {
  device.setAndroidPermission(RECOGNITION, 'granted')
  await setPullDate(BEN, 'vandrel', -4)
  await claimPhone(credentialsOf(BEN).id)
  store = await startStore(BEN)
})

describe.each([
  ['in the application', comeBack],
  ['headless', googleFitBackgroundTask],
])('%s', (_, run) => {
  beforeEach(() => stepStore.authorize())

  test.each([
    ['a post is refused', PUSH, { status: 500 }, -4],
    ['a post is dropped', PUSH, { drop: true }, -4],
    ['the answer to a post is lost', PUSH, { lost: true }, -4],
    ['the date is refused', connectionsPath(BEN), { method: 'PUT', status: 500 }, -4],
    ['the answer to the date is lost', connectionsPath(BEN), { method: 'PUT', lost: true }, 0],
  ])('no day is lost or doubled when %s', async (_name, path, fault, pulled) => {
    const counts = walk(-5, -4, -3, -2, -1, 0)
    await services.arm(path, fault)
    await run()
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(pulled))
    expect(isRunOwed()).toBe(true)
    await run()
    expect(await held()).toEqual(counts)
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(0))
    expect(isRunOwed()).toBe(false)
  })

  test('a run that is never answered gives way to the first trigger after a minute', async () => {
    const counts = walk(-2, -1, 0)
    await services.arm(PUSH, { delay: 'forever' })
    const stuck = run()
    await untilPosted(3)
    setClock(0, '12:02')
    await Promise.all([stuck, run()])
    expect(await held()).toEqual(counts)
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(0))
  })

  test('a week of failures, a day without steps, and a total that grows after midnight', async () => {
    const counts = walk(0)
    await run()
    setClock(7)
    counts.push(...walk(1, 2, 4, 5, 6, 7))
    device.setSteps(day(3), 0)
    await services.arm(PUSH, { drop: true, times: 7 })
    await run()
    device.failHealthReads(1)
    await run()
    await run()
    await run()
    expect(await held()).toEqual(counts)

    setClock(8, '00:10')
    walk(8)
    await run()
    device.setSteps(day(7), 9991)
    await run()
    expect((await held()).slice(-2)).toEqual([9991, 7081])
  })

  test('the pull date is the moment of the read when midnight passes during the upload', async () => {
    setClock(0, '23:59:50')
    walk(0)
    await services.arm(PUSH, { delay: 500 })
    const read = jest.spyOn(stepStore, 'getDailyStepCountSamples')
    const running = run()
    await untilPosted(1)
    setClock(1, '00:00:10')
    await running
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(0))
    expect(read).toHaveBeenCalledTimes(1)
  })

  test('a new phone sends a day only once it has more steps than the old one sent', async () => {
    device.setSteps(day(0), 6241)
    await run()
    await services.send(...walkByHand)

    await storage.removeItem(AsyncStorageConstants.PHONE_OWNER)
    device.setSteps(day(0), 1231)
    await comeBack()
    await run()
    expect(await held()).toEqual([6241])
    device.setSteps(day(0), 6301)
    await run()
    expect(await held()).toEqual([6301])
  })

  test('an old phone in a drawer sends nothing until it counts further steps', async () => {
    device.setSteps(day(0), 501)
    await run()
    await sendFromOtherPhone(9001)
    setClock(1)
    await run()
    expect(await held()).toEqual([9001])
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(0))
    expect(isRunOwed()).toBe(false)

    device.setSteps(day(1), 601)
    await run()
    expect(await held()).toEqual([9001, 601])
    expect(await pullDayOf(BEN, 'vandrel')).toBe(day(1))
  })

  test('a total goes again after a lower one whose run failed', async () => {
    const counts = walk(0)
    await run()
    device.setSteps(day(0), 6001)
    await services.arm(connectionsPath(BEN), { method: 'PUT', status: 500 })
    await run()
    expect(await held()).toEqual([6001])
    walk(0)
    await run()
    expect(await held()).toEqual(counts)
  })

  test.each([
    ['the connection was lost', { drop: true }],
    ['a gateway gave up', { status: 504 }],
    ['the process ended', { delay: 'forever' as const }],
  ])('a total goes once more if %s during an earlier post, which can be late', async (_, fault) => {
    walk(0)
    await services.arm(PUSH, fault)
    const running = run()
    await untilPosted(1)
    if ('delay' in fault) cancelRuns()
    await running
    device.setSteps(day(0), 7501)
    await run()
    await sendFromOtherPhone(7001)
    await run()
    expect(await held()).toEqual([7501])
    await services.forgetRequests()
    await run()
    expect(await posts()).toEqual([])
  })

  test('nothing runs while the script engine tells the days of another zone', async () => {
    walk(0)
    jest.spyOn(timezone, 'isTimezoneOutdated').mockReturnValue(true)
    await run()
    expect(await posts()).toEqual([])
  })

  test('a sign-out ends the run, and the next member gets none of the earlier days', async () => {
    walk(-3, -2, -1, 0)
    await setPullDate(ANN, 'vandrel', -3)
    await services.arm(PUSH, { delay: 'forever' })
    const running = run()
    await untilPosted(4)
    const queued = run()
    await store.dispatch(login(credentialsOf(ANN)))
    await Promise.all([running, queued])
    expect(await posts()).toHaveLength(4)
    expect([await pullDayOf(BEN, 'vandrel'), await pullDayOf(ANN, 'vandrel')]).toEqual([
      day(-4),
      day(-3),
    ])
    expect(store.getState().activitiesQelApp.processing).toEqual([])
    expect(title()).toBeUndefined()

    // More than Ann's sample data have on any day.
    device.setSteps(day(0), 20_001)
    await comeBack()
    await run()
    expect(await held(ANN)).toEqual([20_001])

    await store.dispatch(login(credentialsOf(EVE)))
    await services.forgetRequests()
    await run()
    expect(await posts()).toEqual([])
  })
})

test('a new phone sends nothing before it has read the feed', async () => {
  await storage.removeItem(AsyncStorageConstants.PHONE_OWNER)
  await stepStore.authorize()
  const counts = walk(-1, 0)
  await services.arm(FEED, { status: 403 })
  await comeBack()
  expect(isRunOwed()).toBe(true)
  await googleFitBackgroundTask()
  expect(await posts()).toEqual([])
  await comeBack()
  expect(await held()).toEqual(counts)
})

test('the steps of another phone outlast the return to the old one', async () => {
  await stepStore.authorize()
  device.setSteps(day(0), 6241)
  await comeBack()
  await store.dispatch(logout())
  await sendFromOtherPhone(9001)

  await store.dispatch(login(credentialsOf(BEN)))
  await services.forgetRequests()
  device.setSteps(day(0), 6301)
  await googleFitBackgroundTask()
  await comeBack()
  expect(await posts()).toEqual([])
  device.setSteps(day(0), 9101)
  await googleFitBackgroundTask()
  expect(await held()).toEqual([9101])
})

test.each<[string, (owner: PhoneOwner) => object]>([
  ['this version', owner => owner],
  [
    'one without `clientId`s',
    ({ ownDays, ...owner }) => ({ ...owner, ownTotals: { [day(-1)]: 6991, [day(0)]: 7001 } }),
  ],
  ['one without own totals', ({ ownDays, ...owner }) => owner],
])(
  'the open application repeats the background task, but for steps of another phone; record of %s',
  async (_, toStored) => {
    await stepStore.authorize()
    walk(-1, 0)
    await googleFitBackgroundTask()
    await sendFromOtherPhone(9001)
    const owner = (await getPhoneOwner())!
    await storage.setItem(AsyncStorageConstants.PHONE_OWNER, JSON.stringify(toStored(owner)))

    await services.forgetRequests()
    await services.arm(FEED, { status: 403 })
    await comeBack()
    await comeBack()
    await comeBack()
    expect(await held()).toEqual([6991, 9001])
    expect(await posts()).toMatchObject([{ query: { clientId: expect.any(String) } }])
  },
)

test('an old phone that is closed while it reads the feed sends nothing afterwards', async () => {
  await stepStore.authorize()
  device.setSteps(day(0), 501)
  await googleFitBackgroundTask()
  await sendFromOtherPhone(9001)
  await services.arm(FEED, { delay: 'forever' })
  const running = comeBack()
  while (!(await services.requests()).some(({ path }) => path.startsWith(FEED)));
  cancelRuns()
  await running
  await googleFitBackgroundTask()
  expect(await held()).toEqual([9001])
})

test('a run sends five days at a time, whichever is slow, and a sign-out stops the rest', async () => {
  await stepStore.authorize()
  walk(-5, -4, -3, -2, -1, 0)
  await services.arm(PUSH, { delay: 'forever' })
  const first = comeBack()
  await untilPosted(6)
  cancelRuns()
  await first

  await services.forgetRequests()
  await services.arm(PUSH, { delay: 'forever', times: 5 })
  const second = comeBack()
  await untilPosted(5)
  await store.dispatch(logout())
  await second
  expect(await posts()).toHaveLength(5)
})

test('ten triggers during a slow run cause one further run, with one read each', async () => {
  walk(-3, -2, -1, 0)
  await services.arm(PUSH, { delay: 500 })
  const read = jest.spyOn(stepStore, 'getDailyStepCountSamples')
  await stepStore.authorize()
  const first = comeBack()
  await Promise.all([first, ...Array.from({ length: 10 }, comeBack)])
  expect(read).toHaveBeenCalledTimes(2)
  expect(await postedDays()).toEqual([-3, -2, -1, 0].map(day))
})

test('only accepted days that the feed lacks count as new', async () => {
  await store.dispatch(getUserFeed())
  setClock(2)
  walk(1)
  await services.arm(PUSH, { status: 500 })
  await firstLoad()
  expect(store.getState().activitiesQelApp.processing).toEqual([])
  await comeBack()
  expect(store.getState().activitiesQelApp.processing).toEqual([
    { date: day(1), value: 7011, type: 'Walking' },
  ])
})

test('sent days are offered until the feed has been loaded, even if the member has deleted them', async () => {
  const refresh = async () => {
    store.dispatch(resetProcessActivities())
    await store.dispatch(refreshFeed({ shouldPullActivities: false }))
  }
  const offered = () => store.getState().activitiesQelApp.processing.map(({ value }) => value)
  await store.dispatch(getUserFeed())
  await stepStore.authorize()
  device.setSteps(day(0), 20_001)
  await comeBack()
  await services.arm(FEED, { status: 403 })
  await refresh()
  expect(offered()).toEqual([])
  await comeBack()
  expect(offered()).toEqual([20_001])

  await refresh()
  await comeBack()
  expect(offered()).toEqual([])
  const { id, token } = credentialsOf(BEN)
  const activity = store.getState().feed.lastSteptrackerWalkingActivity
  await services.send(
    'DELETE',
    `/apps/users/${id}/activities/${activity.resourceId}`,
    undefined,
    token,
  )
  await refresh()
  await comeBack()
  expect(offered()).toEqual([])
})

test('the schedule follows the steps until the member signs out', async () => {
  walk(0)
  await firstLoad()
  expect(device.getSchedule()).toMatchObject({ minimumFetchInterval: 15, enableHeadless: true })
  device.setSteps(day(0), 10_501)
  await device.fireSchedule()
  expect(await held()).toEqual([10_501])
  expect(title()).toMatch(/^10501 steps/)
  expect(afterEvent).toHaveBeenCalledTimes(1)

  await store.dispatch(logout())
  await googleFitBackgroundTask()
  expect([device.getSchedule(), title()]).toEqual([undefined, undefined])
})

test.each([
  ['cancelled', 'granted', true],
  ['unavailable', 'granted', true],
  ['granted', 'denied', false],
])(
  'consent %s, activity recognition %s: connection and notification stay: %s',
  async (consent, own, stays) => {
    walk(0)
    await showFeedSteps({ date: `${day(0)}T00:00:00.000Z`, steps: 400 })
    device.setHealthConsent(consent)
    device.setAndroidPermission(RECOGNITION, own)
    await firstLoad()
    expect(Boolean(title())).toBe(stays)
    await googleFitBackgroundTask()
    expect(Boolean(await pullDayOf(BEN, 'vandrel'))).toBe(stays)
    expect(store.getState().snackbarReducer.isVisible).toBe(!stays)
    expect([device.getSchedule(), await posts()]).toEqual([undefined, []])
  },
)

test('a first load that could not ask does so at the next return', async () => {
  const counts = walk(-1, 0)
  device.leave()
  await firstLoad()
  expect(await posts()).toEqual([])
  device.comeBack()
  await comeBack()
  expect(await held()).toEqual(counts)
  expect(device.getSchedule()).toBeDefined()
})

test('without the background permission the next return catches up', async () => {
  device.setHealthConsent('foregroundOnly')
  await firstLoad()
  device.leave()
  const counts = walk(-1, 0)
  await device.fireSchedule()
  expect(await posts()).toEqual([])
  device.comeBack()
  await comeBack()
  expect(await held()).toEqual(counts)
})

test('the headless task sends today only when it cannot read the connections, and obeys the switch', async () => {
  await stepStore.authorize()
  walk(-1, 0)
  await services.arm(connectionsPath(BEN), { status: 500 })
  await googleFitBackgroundTask()
  expect(await postedDays()).toEqual([day(0)])
  expect(await pullDayOf(BEN, 'vandrel')).toBe(day(-4))

  disconnectStepTrackerServices()
  await googleFitBackgroundTask()
  expect([(await posts()).length, title()]).toEqual([1, undefined])
})

test("the notification shows today's count only, and the phone's before the feed's", async () => {
  await showFeedSteps({ date: `${day(-1)}T00:00:00.000Z`, steps: 300 })
  expect(title()).toBe('0 steps today')
  await showFeedSteps({ date: `${day(0)}T00:00:00.000Z`, steps: 400 })
  expect(title()).toMatch(/^400 /)
  walk(0)
  await firstLoad()
  await showFeedSteps({ date: `${day(0)}T00:00:00.000Z`, steps: 500 })
  expect(title()).toMatch(/^7001 /)

  setClock(1, '00:05')
  device.failHealthReads(1)
  await googleFitBackgroundTask()
  expect(title()).toBe('0 steps today')
})
