import type { Page } from '@playwright/test'
import type * as Core from '../src/core'
import { button } from './locators'
import { expect, home, test } from './members'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core

const SCREEN = 'app/tabMoreScreen/cookiesPrivacyScreen'

const consentOf = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('cookiesPrivacy') ?? 'null'))

test('a fresh browser asks first, and nothing is tracked after a refusal', async ({
  application,
  page,
  services,
}) => {
  await page.goto(application)
  await expect(page.getByRole('heading', { name: 'Your privacy' })).toBeVisible()
  await expect(button(page, 'Back')).toHaveCount(0)
  await expect(button(page, 'Join now')).toHaveCount(0)

  await services.send('DELETE', '/received')
  await button(page, 'Refuse all').click()
  await expect(button(page, 'Join now')).toBeVisible()
  expect((await consentOf(page)).cookies).toEqual({ mixpanel: false, braze: false, adjust: false })
  await page.evaluate(() => core.MixpanelService.track('Sharing started'))
  // The clients of the analytics and engagement services send every ten seconds.
  await page.waitForTimeout(12_000)
  expect(await services.received()).toMatchObject({ analytics: [], engagement: [] })
  await page.reload()
  await expect(button(page, 'Join now')).toBeVisible()
})

test('a member who changes the answer finds it kept everywhere, after a fresh start', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: SCREEN })
  await expect(page.getByRole('heading', { name: 'Change your choice' })).toBeVisible()
  await expect(button(page, 'Back')).toBeVisible()
  await page.getByRole('switch', { name: 'Measurement' }).click()
  await button(page, 'Confirm').click()
  await expect(home(page)).toBeVisible()
  expect(page.url()).not.toContain(SCREEN)

  expect((await consentOf(page)).cookies).toEqual({ mixpanel: true, braze: false, adjust: false })
  const { id, token } = members.full!
  await expect
    .poll(() => services.get(`/users/users/${id}/clients/c00000000000000000000001`, token))
    .toMatchObject({
      information: {
        metadata: { optinCookiesPrivacy: { optinMixpanel: true, optinBraze: false } },
      },
    })
})

test('no tracker hears of a member who has refused them', async ({ page, services, start }) => {
  await start({ member: 'full', consent: { mixpanel: false, braze: false, adjust: false } })
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => core.MixpanelService.track('Session started'))
  await page.waitForTimeout(500)
  const paths = (await services.requests()).map(({ path }) => path)
  expect(paths.filter(path => /^\/(analytics|engagement)/.test(path))).toEqual([])
})

test('an answer that cannot be read counts as none, and one that cannot be kept can be given again', async ({
  page,
  start,
}) => {
  await start({ stored: { cookiesPrivacy: '{"cookies":' } })
  await expect(page.getByRole('heading', { name: 'Your privacy' })).toBeVisible()
  await page.evaluate(() => {
    const { setItem } = Storage.prototype
    Storage.prototype.setItem = function fail(key, value) {
      if (key !== 'cookiesPrivacy') return setItem.call(this, key, value)
      Storage.prototype.setItem = setItem
      throw new Error('The storage is full')
    }
  })
  await button(page, 'Accept all').click()
  await expect(page.getByRole('heading', { name: 'Your privacy' })).toBeVisible()
  await button(page, 'Accept all').click()
  await expect(button(page, 'Join now')).toBeVisible()
  expect((await consentOf(page)).cookies).toEqual({ mixpanel: true, braze: true, adjust: true })
})

test('the privacy page opens, and an answer of more than six months ago is asked for again', async ({
  page,
  start,
}) => {
  const seconds = Math.floor(Date.now() / 1000) - 190 * 24 * 3600
  const cookies = { mixpanel: true, braze: true }
  await start({ stored: { cookiesPrivacy: JSON.stringify({ validationDate: seconds, cookies }) } })
  await expect(page.getByRole('heading', { name: 'Your privacy' })).toBeVisible()
  await expect(button(page, 'Back')).toHaveCount(0)
  const privacyPage = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'privacy policy' }).press('Enter')
  await expect((await privacyPage).getByRole('heading', { name: 'Privacy' })).toBeVisible()
})

test('on a low window the screen scrolls to its buttons', async ({ page, start }) => {
  await page.setViewportSize({ width: 390, height: 420 })
  await start({ isConsentDue: true })
  await button(page, 'Communication').click()
  await expect(button(page, 'Refuse all')).not.toBeInViewport()
  await page.mouse.move(200, 300)
  await page.mouse.wheel(0, 400)
  await expect(button(page, 'Refuse all')).toBeInViewport({ ratio: 1 })
})
