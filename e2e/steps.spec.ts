import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import type { FeedItem } from '../src/engine/utils/records'
import type * as State from '../src/state'
import { button } from './locators'
import { expect, home, test as base } from './members'
import type { SimulatedDevice } from './simulatedDevice'

// Global variables that a test build offers in the browser's console.
declare const state: typeof State
declare const store: State.QelStore
declare const device: SimulatedDevice

const DAY = 24 * 60 * 60 * 1000
const noon = Math.floor(Date.now() / DAY) * DAY + DAY / 2
const day = (offset: number) => new Date(noon + offset * DAY).toISOString().slice(0, 10)
/** The step counts of these tests end in 1, unlike those of the sample data. */
const countOf = (offset: number) => 20_001 + offset * 10

type System = 'android' | 'ios'
const trackerOf = { android: 'vandrel', ios: 'apple' }
const memberOf = { android: 'ready', ios: 'lite' }

interface Phone {
  /** Starts the application with steps on these days, and with a last pull four days ago. */
  start: (offsets: number[], workouts?: object[], edition?: string) => Promise<void>
  /** Returns the step counts and workouts from this phone on the server, oldest first. */
  held: () => Promise<(number | string | undefined)[]>
}

const test = base.extend<{ phoneWith: (system: System) => Phone }>({
  phoneWith: ({ members, page, services, start }, provide) =>
    provide(system => {
      const member = memberOf[system]
      const { id, token } = members[member]!
      return {
        start: async (offsets, workouts = [], edition = 'marvo') => {
          const update = { 'pull.lastAt': new Date(noon - 4 * DAY).toISOString() }
          const connection = `/apps/users/${id}/apps/${trackerOf[system]}`
          await services.send('PUT', connection, { update }, token)
          await services.forgetRequests()
          await page.clock.setSystemTime(noon)
          const steps = Object.fromEntries(offsets.map(offset => [day(offset), countOf(offset)]))
          const stored = { simulatedPhone: JSON.stringify({ steps, workouts }) }
          await start({ member, edition, path: `?os=${system}`, stored })
        },
        held: async () => {
          const feed = await services.get<{ data: FeedItem[] }>(`/feed/feed/users/${id}`, token)
          return feed.data
            .flatMap(item => (item.type === 'activity' ? [item.payload] : []))
            .filter(({ app, steps = 1 }) => app?.name === trackerOf[system] && steps % 10 === 1)
            .map(({ steps, type }) => steps ?? type)
            .reverse()
        },
      }
    }),
})

test.use({ timezoneId: 'UTC' })

/** Returns the methods of the uploads and of the updates of the pull date, in their order. */
const sent = async (services: LocalServices) =>
  (await services.requests())
    .filter(({ method, path }) => method !== 'GET' && path.startsWith('/apps/'))
    .map(({ method }) => method)

const pulls = async (services: LocalServices) =>
  (await services.requests()).filter(
    ({ method, path, status }) => method === 'PUT' && path.startsWith('/apps/') && status,
  ).length

const leaveAndComeBack = (page: Page) =>
  page.evaluate(() => {
    device.leave()
    device.comeBack()
  })

const walk = (page: Page, offset: number, count = countOf(offset)) =>
  page.evaluate(([date, steps]) => device.setSteps(date, steps), [day(offset), count] as const)

test('Android sends each day since the last pull, and later only what has changed', async ({
  page,
  phoneWith,
  services,
}) => {
  const phone = phoneWith('android')
  await phone.start([-9, -4, -3, -2, -1, 0])
  await expect.poll(() => sent(services)).toEqual([...Array(5).fill('POST'), 'PUT'])
  await expect
    .poll(() => page.evaluate(() => device.getStickyNotification()?.title))
    .toMatch(/^20001 steps/)
  // The beginners' tooltip may cover the button.
  await page.getByRole('button', { name: 'New activities' }).dispatchEvent('click')
  await expect(page.getByText(/20.?001/).first()).toBeVisible()

  await services.forgetRequests()
  await walk(page, 0, 30_001)
  await leaveAndComeBack(page)
  await page.evaluate(() => device.fireSchedule())
  expect(await sent(services)).toEqual(['POST', 'PUT'])
  expect(await phone.held()).toEqual([...[-4, -3, -2, -1].map(countOf), 30_001])
})

test('steps arrive after a start without connections and feed, and after a time offline', async ({
  context,
  page,
  phoneWith,
  services,
}) => {
  const phone = phoneWith('android')
  await services.arm('/apps/users', { method: 'GET', status: 500 })
  await services.arm('/feed/feed/users', { status: 500 })
  await phone.start([-2, -1])
  await expect.poll(() => pulls(services)).toBe(1)
  expect(await page.evaluate(() => device.getSchedule())).toBeDefined()

  await context.setOffline(true)
  await walk(page, 0)
  await page.evaluate(() => device.fireSchedule())
  await context.setOffline(false)
  await expect.poll(phone.held).toEqual([-2, -1, 0].map(countOf))
})

test.describe('on a journey', () => {
  test.use({ timezoneId: undefined })

  for (const system of ['android', 'ios'] as const) {
    test(`${system} keeps one record a day from Los Angeles to Tokyo and back`, async ({
      context,
      page,
      phoneWith,
      services,
    }) => {
      const phone = phoneWith(system)
      const browser = await context.newCDPSession(page)
      const goTo = (timezoneId: string) =>
        browser.send('Emulation.setTimezoneOverride', { timezoneId })
      const run = async () => {
        const before = await pulls(services)
        if (system === 'ios') await page.evaluate(() => device.deliverHealthData())
        else await page.evaluate(() => device.fireSchedule())
        await expect.poll(() => pulls(services)).toBeGreaterThan(before)
      }
      await goTo('America/Los_Angeles')
      await phone.start([-2, -1, 0])
      await expect.poll(() => pulls(services)).toBe(1)

      await page.clock.setSystemTime(noon + DAY / 2)
      await goTo('Asia/Tokyo')
      await walk(page, 0, 30_001)
      await walk(page, 1)
      await run()

      await page.clock.setSystemTime(noon + 2 * DAY)
      await goTo('America/Los_Angeles')
      await walk(page, 1, 31_001)
      await walk(page, 2)
      await run()
      expect(await phone.held()).toEqual([countOf(-2), countOf(-1), 30_001, 31_001, countOf(2)])
    })
  }
})

test('iOS sends at the first load and at a delivery, and makes up for a failed read', async ({
  page,
  phoneWith,
  services,
}) => {
  const phone = phoneWith('ios')
  const workout = (type: string, offset: number) => ({
    type,
    start: `${day(offset)}T08:00:00.000Z`,
    duration: 1800,
  })
  await phone.start([-3], [workout('Running', -1)])
  await expect.poll(() => sent(services)).toEqual(['POST', 'POST', 'PUT'])

  await walk(page, 0)
  await page.evaluate(
    swim => {
      device.addWorkout(swim)
      device.failHealthReads(1)
      device.deliverHealthData()
    },
    workout('Swimming', 0),
  )
  await expect.poll(phone.held).toEqual([countOf(-3), 'Running', 'Swimming'])
  expect(await pulls(services)).toBe(1)
  await leaveAndComeBack(page)
  await expect.poll(() => pulls(services)).toBe(2)
  expect(await phone.held()).toEqual([countOf(-3), 'Running', countOf(0), 'Swimming'])
})

test('iOS sends when it starts in the background, where no splash can play', async ({
  page,
  phoneWith,
}) => {
  await page.addInitScript(() => {
    // Ignores assignments, because Playwright's clock would replace the function.
    Object.defineProperty(window, 'requestAnimationFrame', { get: () => () => 0, set: () => {} })
    // Sends the application to the background as soon as `device` exists.
    let held: SimulatedDevice | undefined
    Object.defineProperty(window, 'device', {
      get: () => held,
      set: value => {
        held = value
        value.leave?.()
      },
    })
  })
  const phone = phoneWith('ios')
  await phone.start([-1, 0], [], 'ostrel')
  await expect.poll(phone.held).toEqual([-1, 0].map(countOf))
})

test("the next member's steps flow without a restart, from today on", async ({
  members,
  page,
  phoneWith,
  services,
}) => {
  await services.arm('/apps/apps/vandrel/push', { delay: 'forever' })
  await phoneWith('android').start([-1, 0])
  await expect.poll(() => sent(services)).toEqual(['POST', 'POST'])

  const { id, token } = members.full!
  await services.forgetRequests()
  await page.evaluate(() => store.dispatch(state.logout()))
  await expect(page).toHaveURL(/loginStack/)
  await expect
    .poll(() => page.evaluate(() => device.getSchedule() ?? device.getStickyNotification()))
    .toBeUndefined()
  await page.evaluate(member => void store.dispatch(state.login(member)), { id, token })
  await expect(home(page)).toBeVisible()
  await expect.poll(() => sent(services)).toEqual(['POST', 'PUT'])
  const post = (await services.requests()).find(({ path }) => path.endsWith('/push'))
  expect(post).toMatchObject({ query: { userId: id }, body: { activity: { steps: countOf(0) } } })
})

test.describe('in the onboarding', () => {
  const NEXT = /onBoardingConnectAppsScreen/

  test('every failure keeps the member on the tracker step, with a message', async ({
    page,
    services,
    start,
  }) => {
    await page.clock.install()
    const waitForMessageToGo = () => page.clock.fastForward(10_000)
    const opened: string[] = []
    page.on('console', line => line.text().includes('phone opens') && opened.push(line.text()))
    const answer = (consent: string, recognition: string) =>
      page.evaluate(
        ([health, own]) => {
          device.setHealthConsent(health)
          device.setAndroidPermission('android.permission.ACTIVITY_RECOGNITION', own)
        },
        [consent, recognition] as const,
      )
    await start({
      member: 'new',
      edition: 'marvo',
      path: 'onBoardingAndroidTrackerScreen?os=android',
    })
    await expect(button(page, 'CONNECT')).toBeVisible()

    for (const [consent, recognition, place] of [
      ['unavailable', 'granted', 'store page'],
      ['cancelled', 'granted', 'settings of Health Connect'],
      ['granted', 'denied', 'settings of the app'],
    ] as const) {
      await answer(consent, recognition)
      await button(page, 'CONNECT').click()
      await page.getByRole('button', { name: 'Turn on' }).click()
      await expect.poll(() => opened.at(-1)).toContain(place)
      await waitForMessageToGo()
      await expect(page.getByRole('button', { name: 'Turn on' })).toBeHidden()
    }

    await answer('granted', 'granted')
    await services.arm('/apps/users', { method: 'POST', status: 500 })
    await button(page, 'CONNECT').click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await expect(page).not.toHaveURL(NEXT)
    await waitForMessageToGo()
    await button(page, 'CONNECT').dblclick()
    await expect(page).toHaveURL(NEXT)
    expect(await sent(services)).toEqual(['POST', 'POST'])
  })

  test('the health step goes on once, and again for who comes back to it', async ({
    page,
    start,
  }) => {
    await start({ member: 'new', edition: 'marvo', path: 'onBoardingHealthScreen?os=ios' })
    await button(page, 'CONNECT').dblclick()
    await expect(page).toHaveURL(NEXT)
    expect(await page.evaluate(() => localStorage.getItem('health'))).toBe('true')
    await page.goBack()
    await expect(page).toHaveURL(/onBoardingHealthScreen/)
    await button(page, 'SKIP').click()
    await expect(page).toHaveURL(NEXT)
  })
})
