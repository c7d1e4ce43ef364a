import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import type { QelStore } from '../src/state'
import { expect, test } from './fixtures'

// What the application puts into the console of a test build.
declare const store: QelStore

const memberOf = (page: Page) => page.evaluate(() => store.getState().users.connected.name)

interface Start {
  application: string
  services: LocalServices
  edition: string
  system?: string
  /** Key of a sample member; without one nobody is signed in. */
  member?: string
  mode?: 'system'
}

/** Opens an edition as a device shows it on which all of this has happened before. */
const start = async (
  page: Page,
  { application, edition, member, mode, services, system = 'android' }: Start,
) => {
  const members =
    await services.get<{ id: string; key: string; token: string }[]>('/sample-members')
  const credentials = members.find(({ key }) => key === member)
  const consent = { validationDate: Math.floor(Date.now() / 1000), cookies: { mixpanel: false } }
  await page.addInitScript(
    stored => {
      for (const [key, value] of Object.entries(stored)) {
        if (value) localStorage.setItem(key, value)
      }
    },
    {
      CREDENTIALS: credentials && JSON.stringify(credentials),
      cookiesPrivacy: JSON.stringify(consent),
      theme: mode,
    },
  )
  await page.goto(`${application}/?platform=${edition}&os=${system}`)
}

const complaintsOf = (page: Page) => {
  const complaints: string[] = []
  page.on('console', message => {
    if (['warning', 'error'].includes(message.type())) complaints.push(message.text())
  })
  page.on('pageerror', error => complaints.push(error.message))
  return complaints
}

const tabs = (page: Page) => page.getByRole('tab')

const editions = [
  ['fennrow', 'android', 'rgb(255, 86, 48)', 'Rewards'],
  ['brask', 'ios', 'rgb(7, 226, 158)', 'Rewards'],
  ['lottel', 'android', 'rgb(0, 153, 255)', 'Rewards'],
  ['marvo', 'ios', 'rgb(110, 86, 227)', 'Teams'],
] as const

for (const [edition, system, color, fourthTab] of editions) {
  test(`${edition} opens on the dashboard, in its colours and font`, async ({
    application,
    page,
    services,
  }) => {
    const complaints = complaintsOf(page)
    await start(page, { application, services, edition, system, member: 'full' })
    await expect(tabs(page)).toHaveText(['Articles', 'Challenges', 'Home', fourthTab, 'More'])
    const home = page.getByRole('tab', { name: 'Home' })
    await expect(home).toHaveAttribute('aria-selected', 'true')
    const caption = home.getByText('Home')
    await expect(caption).toHaveCSS('color', color)
    await expect(caption).toHaveCSS('font-family', /Jost_700Bold/)
    for (const name of ['Articles', 'Challenges', fourthTab, 'More']) {
      await page.getByRole('tab', { name }).click()
      await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true')
    }
    expect(complaints).toEqual([])
  })
}

const setMetadata = (page: Page, metadata: object) =>
  page.evaluate(
    change => void store.dispatch({ type: 'UPDATE_USER_META_SUCCESS', metadata: change } as never),
    metadata,
  )

test('a new member passes the onboarding before the tabs open', async ({
  application,
  page,
  services,
}) => {
  await start(page, { application, services, edition: 'marvo', member: 'new' })
  await expect.poll(() => memberOf(page)).toBe('Cleo Park')
  await expect(tabs(page)).toHaveCount(0)
  await setMetadata(page, { onboardedAtApp: '2024-03-01T08:00:00Z' })
  await expect(tabs(page)).toHaveCount(5)
})

test('where the client wants a group, a member without one gets no tabs', async ({
  application,
  page,
  services,
}) => {
  await start(page, { application, services, edition: 'marvo', member: 'alone' })
  await expect(tabs(page)).toHaveCount(5)
  await page.evaluate(() => {
    const client = { _id: 'c1', features: { context: { groupRestriction: true } } }
    store.dispatch({ type: 'SET_CLIENT_SUCCESS', client } as never)
  })
  await expect(tabs(page)).toHaveCount(0)
})

test('companies with lite features have rankings in place of the hub', async ({
  application,
  page,
  services,
}) => {
  await start(page, { application, services, edition: 'marvo', member: 'lite' })
  await expect(tabs(page)).toHaveText(['Articles', 'Challenges', 'Home', 'Ranking', 'More'])
})

test('the tooltip leads a beginner to the challenges, once', async ({
  application,
  page,
  services,
}) => {
  await start(page, { application, services, edition: 'brask', member: 'ready' })
  await page.getByText('Begin here').click()
  await expect(page.getByText('Begin here')).toHaveCount(0)
  await expect(page.getByRole('tab', { name: 'Challenges' })).toHaveAttribute(
    'aria-selected',
    'true',
  )
  const log = await services.get<{ path: string }[]>('/dev/requests')
  const checks = log.filter(({ path }) => /challenges/.test(path) && /a0{22}2/.test(path))
  expect(checks).toHaveLength(1)
})

test('the device turns dark: all of it follows, in place, and the server is told', async ({
  application,
  page,
  services,
}) => {
  await start(page, { application, services, edition: 'fennrow', member: 'full', mode: 'system' })
  await page.getByRole('tab', { name: 'More' }).click()
  await page.emulateMedia({ colorScheme: 'dark' })
  const more = page.getByRole('tab', { name: 'More' })
  await expect(page.getByRole('tablist')).toBeVisible()
  await expect(more).toHaveAttribute('aria-selected', 'true')
  await expect.poll(() => unreadableTexts(page)).toEqual([])
  await expect
    .poll(async () => {
      const log = await services.get<{ method: string; body?: object }[]>('/dev/requests')
      return log.filter(({ body, method }) => {
        return method === 'PUT' && JSON.stringify(body ?? '').includes('"appearance":"dark"')
      }).length
    })
    .toBe(1)
})

/** Texts on the screen that hardly differ from the ground behind them. */
const unreadableTexts = (page: Page) =>
  page.evaluate(() => {
    const channels = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number)
    const luminance = (color: string) => {
      const [red = 0, green = 0, blue = 0] = channels(color).map(part => {
        const value = part / 255
        return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
      })
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue
    }
    const groundOf = (element: Element | null): string => {
      if (!element) return 'rgb(255, 255, 255)'
      const { backgroundColor } = getComputedStyle(element)
      return channels(backgroundColor)[3] === 0 ? groundOf(element.parentElement) : backgroundColor
    }
    return [...document.querySelectorAll('#root [dir=auto]')]
      .filter(element => element.textContent && element.checkVisibility())
      .filter(element => {
        const [dark = 0, light = 0] = [getComputedStyle(element).color, groundOf(element)]
          .map(luminance)
          .sort((one, other) => one - other)
        return (light + 0.05) / (dark + 0.05) < 2.4
      })
      .map(element => element.textContent)
  })
