import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type * as Core from '../src/core'
import type * as State from '../src/state'
import { complaintsOf, holdRequests } from './fixtures'
import { expect, heading, home, test } from './members'
import { unreadableTexts } from './unreadableTexts'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core
declare const state: typeof State
declare const store: State.QelStore

const memberOf = (page: Page) => page.evaluate(() => store.getState().users.connected.name)

const tabs = (page: Page) => page.getByRole('tab')

const editions = [
  ['fennrow', 'android', 'rgb(255, 86, 48)', 'Rewards'],
  ['brask', 'ios', 'rgb(7, 226, 158)', 'Rewards'],
  ['lottel', 'android', 'rgb(0, 153, 255)', 'Rewards'],
  ['marvo', 'ios', 'rgb(110, 86, 227)', 'Teams'],
] as const

for (const [edition, system, color, fourthTab] of editions) {
  test(`${edition} opens on the dashboard, in its colours and font`, async ({ page, start }) => {
    const complaints = complaintsOf(page)
    await start({ edition, path: `?os=${system}`, member: 'full' })
    await expect(tabs(page)).toHaveText(['Articles', 'Challenges', 'Home', fourthTab, 'More'])
    await expect(home(page)).toHaveAttribute('aria-selected', 'true')
    const caption = home(page).getByText('Home')
    await expect(caption).toHaveCSS('color', color)
    await expect(caption).toHaveCSS('font-family', /Jost_700Bold/)
    for (const name of ['Articles', 'Challenges', fourthTab, 'More']) {
      await page.getByRole('tab', { name, exact: true }).click()
      await expect(page.getByRole('tab', { name, exact: true })).toHaveAttribute(
        'aria-selected',
        'true',
      )
    }
    expect(complaints).toEqual([])
  })
}

test('on a tablet the captions of the tabs stand below their icons', async ({ page, start }) => {
  await page.setViewportSize({ width: 820, height: 1180 })
  await start({ edition: 'marvo', member: 'full' })
  await expect(tabs(page)).toHaveCount(5)
  for (const tab of await tabs(page).all()) {
    const icon = (await tab.locator('svg').first().boundingBox())!
    const caption = (await tab.getByText(/\w/).boundingBox())!
    expect(caption.y).toBeGreaterThanOrEqual(icon.y + icon.height)
  }
})

test('an unknown edition is answered with the known ones', async ({ page, start }) => {
  await start({ edition: 'pallow' })
  await expect(page.getByText('Known editions: fennrow, brask, lottel, marvo')).toBeVisible()
})

const setMetadata = (page: Page, metadata: object) =>
  page.evaluate(
    change => void store.dispatch({ type: 'UPDATE_USER_META_SUCCESS', metadata: change } as never),
    metadata,
  )

test('a new member passes the onboarding before the tabs open', async ({ page, start }) => {
  await start({ edition: 'brask', member: 'new' })
  await expect.poll(() => memberOf(page)).toBe('Cleo Park')
  await expect(tabs(page)).toHaveCount(0)
  await setMetadata(page, { onboardedAtApp: '2024-03-01T08:00:00Z' })
  await expect(tabs(page)).toHaveCount(5)
})

test('where the client wants a group, a member without one gets no tabs', async ({
  page,
  start,
}) => {
  await start({ edition: 'marvo', member: 'alone' })
  await expect(tabs(page)).toHaveCount(5)
  await page.evaluate(() => {
    const client = { _id: 'c1', features: { context: { groupRestriction: true } } }
    store.dispatch({ type: 'SET_CLIENT_SUCCESS', client } as never)
  })
  await expect(tabs(page)).toHaveCount(0)
})

test('companies with lite features have rankings in place of the hub', async ({
  members,
  page,
  services,
  start,
}) => {
  // The beginners' tooltip would cover the tabs, so the response that it waits for is held back.
  await services.arm(`/core/v3/users/${members.lite!.id}/clients/`, { delay: 'forever', times: 9 })
  await start({ edition: 'marvo', member: 'lite' })
  await expect(tabs(page)).toHaveText(['Articles', 'Challenges', 'Home', 'Ranking', 'More'])
  await page.getByRole('tab', { name: 'Ranking' }).click()
  await expect(tabs(page)).toHaveCount(0)
  // Before the rows appear, the loading page has its own back button, which may unmount.
  await expect(page.getByTestId('ranking-row').first()).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).last().click()
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true')
})

test("a start in another tab knows the company's lite features and the beginner", async ({
  page,
  start,
}) => {
  await start({ edition: 'marvo', member: 'lite', path: 'app/tabMoreScreen' })
  await expect(page.getByText('Begin here')).toBeVisible()
  await expect(page.getByText('Ranking', { exact: true })).toBeVisible()
})

test('the tooltip gives way to a pop-up and to a short message', async ({ page, start }) => {
  const checked = page.waitForResponse(/registered-challenges(?!.*status=)/)
  await start({ member: 'ready', path: 'app/tabDashboardScreen?hasPositiveRating=false' })
  const tooltip = page.getByText('Begin here')
  await checked
  await page.waitForTimeout(500)
  await expect(page.getByRole('button', { name: 'Send' })).toBeVisible()
  await expect(tooltip).toHaveCount(0)
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(tooltip).toBeVisible()
  await page.evaluate(() => store.dispatch(state.showSnackBar({ title: 'Saved' })))
  await expect(page.getByText('Saved')).toBeVisible()
  await expect(tooltip).toHaveCount(0)
  await expect(tooltip).toBeVisible()
})

test('the tooltip leads a beginner to the challenges, once', async ({ page, services, start }) => {
  const check = /registered-challenges(?!.*status=)/
  const release = await holdRequests(page, check)
  const checked = page.waitForResponse(check)
  await start({ edition: 'brask', member: 'ready' })
  await page.getByRole('button', { name: 'See profile' }).click()
  await expect(page.getByRole('heading', { name: 'Ben Ortiz' })).toBeVisible()
  release()
  await checked
  await page.waitForTimeout(500)
  // The tooltip waits until the tab bar is visible.
  await expect(page.getByText('Begin here')).toHaveCount(0)
  await page.getByRole('button', { name: 'Back' }).last().click()
  await page.getByText('Begin here').click()
  await expect(page.getByText('Begin here')).toHaveCount(0)
  await expect(page.getByRole('tab', { name: 'Challenges' })).toHaveAttribute(
    'aria-selected',
    'true',
  )
  const checks = (await services.requests()).filter(
    // The requests of the home tab's own list have a `status`.
    ({ path, query }) =>
      /challenges/.test(path) && /a0{22}2/.test(path) && !('status' in Object(query)),
  )
  expect(checks).toHaveLength(1)
})

test('the device turns dark: all of it follows, in place, and the server is told', async ({
  page,
  services,
  start,
}) => {
  await start({ edition: 'fennrow', member: 'full', stored: { theme: 'system' } })
  await page.getByRole('tab', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Settings' }).click()
  await page.getByRole('button', { name: 'English' }).click()
  const title = heading(page, 'Language')
  await expect(title).toHaveCSS('color', 'rgb(31, 32, 32)')
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(title).toHaveCSS('color', 'rgb(243, 245, 246)')
  await expect.poll(() => page.evaluate(unreadableTexts)).toEqual([])
  await expect
    .poll(async () =>
      (await services.requests()).filter(
        ({ body, method }) =>
          method === 'PUT' && JSON.stringify(body ?? '').includes('"appearance":"dark"'),
      ),
    )
    .toHaveLength(1)
})

test("page views carry the client of the member's country", async ({ page, start }) => {
  await start({ member: 'full', stored: { countryStore: 'BR' } })
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  const viewed = page.waitForEvent('console', message => message.text().startsWith('viewed'))
  await page.evaluate(() => {
    core.MixpanelService.pageViews = (_from, _to, clientId) => console.log(`viewed ${clientId}`)
  })
  await page.getByRole('tab', { name: 'More' }).click()
  expect((await viewed).text()).toBe(`viewed ${idOf('c', 2)}`)
})
