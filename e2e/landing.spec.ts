import { idOf } from '../local-services/data/sample'
import type { Client } from '../src/engine/utils/records'
import type { QelStore } from '../src/state'
import { complaintsOf } from './fixtures'
import { buttonWith } from './locators'
import { expect, home, openLink, test } from './members'
import { unreadableTexts } from './unreadableTexts'

// Global variables that a test build offers in the browser's console.
declare const store: QelStore

test('the slides can be swiped through, and the picture behind them follows', async ({
  page,
  start,
}) => {
  await start({ edition: 'brask' })
  await expect(page.getByText('Ride through the spring')).toBeVisible()
  const behind = page.locator('img[src*="landing/"]').first()
  await expect(behind).toHaveAttribute('src', /challenge/)
  const captions = [
    'Turn your efforts into rewards',
    'Read advice from people who know',
    'Every activity earns points',
    'Your whole club in one place',
    'Ready? Your first steps await',
  ]
  for (const caption of captions) {
    await page.mouse.move(200, 300)
    await page.mouse.wheel(390, 0)
    await expect(page.getByText(caption)).toBeInViewport({ ratio: 1 })
  }
  await expect(behind).toHaveAttribute('src', /start/)
})

test('a landing that waits for its slides lets people in', async ({ page, services, start }) => {
  await services.arm('/assets/landing.json', { status: 500 })
  await start()
  await expect(page.getByRole('progressbar')).toBeVisible()
  const signup = page.waitForEvent('popup')
  await buttonWith(page, 'Join now').click()
  await expect((await signup).getByRole('heading', { name: 'Sign up' })).toBeVisible()
  await expect(page.getByText('Run through the spring')).toBeVisible()
})

test('an edition without slides lets people in, too', async ({ page, services, start }) => {
  await services.arm('/assets/landing.json', { body: {}, times: 9 })
  await start({ edition: 'lottel' })
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(buttonWith(page, 'Log in')).toBeVisible()
})

test('slides that are no list are asked for again', async ({ page, services, start }) => {
  await services.arm('/assets/landing.json', { body: { lottel: 'soon' } })
  await start({ edition: 'lottel' })
  await expect(page.getByText('Swim through the spring')).toBeVisible({ timeout: 15_000 })
})

test('a slide that is null is left out, and a card can lack its texts', async ({
  page,
  services,
  start,
}) => {
  const slide = {
    cardComponent: 'ActivityCard',
    cardParams: null,
    title: 'landing.slide.challenge',
  }
  await services.arm('/assets/landing.json', { body: { lottel: [null, slide] } })
  await start({ edition: 'lottel' })
  await expect(page.getByText('Take up challenges, alone or together')).toBeVisible()
  await expect(buttonWith(page, 'Log in')).toBeVisible()
})

test('the ways in keep their titles if the client takes back those of the edition', async ({
  page,
  services,
  start,
}) => {
  const path = `/core/v3/clients/${idOf('c', 1)}`
  const client = await services.get<Client>(path)
  const app = { ...client.features?.app, contexts: { LoginContext: { loginKeys: null } } }
  const body = { ...client, features: { ...client.features, app } }
  await services.arm(path, { body, times: 9 })
  await start()
  await expect(buttonWith(page, 'Join now')).toBeVisible()
  await expect(buttonWith(page, 'Log in')).toBeVisible()
})

test('slides that nobody waits for any more are no failure', async ({ page, services, start }) => {
  const complaints = complaintsOf(page)
  await services.arm('/assets/landing.json', { delay: 'forever', times: 9 })
  const asked = page.waitForRequest(/landing\.json/)
  await start()
  await asked
  const cancelled = page.waitForEvent('requestfailed', sent => sent.url().includes('landing.json'))
  const [ann] = await services.get<{ id: string; token: string }[]>('/sample-members')
  await openLink(page, `?id=${ann!.id}&token=${ann!.token}`)
  await cancelled
  await expect(home(page)).toBeVisible()
  expect(complaints.join()).not.toContain('viewPager')
})

test('signing up leads a new member to the onboarding', async ({ page, start }) => {
  await start()
  const signup = page.waitForEvent('popup')
  await buttonWith(page, 'Join now').click()
  const form = await signup
  await form.getByLabel('First name').fill('Nora')
  await form.getByLabel('Last name').fill('Featherstonehaugh-Cholmondeley')
  await form.getByLabel('E-mail').fill('nora@example.com')
  await form.getByRole('button', { name: 'Create the account' }).click()
  await expect.poll(() => page.url()).toContain('onBoardingStack')
  expect(await page.evaluate(() => store.getState().users.connected.first_name)).toBe('Nora')
})

test('marvo greets with its logo and leads to the screens for the company', async ({
  page,
  start,
}) => {
  await start({ edition: 'marvo' })
  await expect(page.getByRole('heading', { name: 'Welcome' })).toBeVisible()
  await expect(page.locator('img[src*="app_clients_logo/marvo"]')).toBeVisible()
  await buttonWith(page, 'CREATE AN ACCOUNT').click()
  await expect(page.getByRole('textbox', { name: 'Company code' })).toBeVisible()
  await page.goBack()
  // In a low window the screen scrolls to its last button.
  await page.setViewportSize({ width: 390, height: 360 })
  await buttonWith(page, 'LOG IN').click()
  await expect(page.getByRole('textbox', { name: 'Company name' })).toBeVisible()
})

for (const edition of ['fennrow', 'brask', 'lottel', 'marvo']) {
  for (const theme of ['light', 'dark']) {
    test(`consent and landing of ${edition} are readable in ${theme} mode`, async ({
      page,
      start,
    }) => {
      await start({ edition, stored: { theme }, isConsentDue: true })
      await buttonWith(page, 'Communication').click()
      await expect(page.getByText('Braze')).toBeVisible()
      expect(await page.evaluate(unreadableTexts)).toEqual([])
      await buttonWith(page, 'Refuse all').click()
      await expect(buttonWith(page, /^(Log in|Already have|LOG IN)/)).toBeVisible()
      // More texts are visible once the pictures have loaded.
      await page.waitForLoadState('networkidle')
      expect(await page.evaluate(unreadableTexts)).toEqual([])
    })
  }
}
