import type { Page } from '@playwright/test'
import type * as Core from '../src/core'
import type { QelStore } from '../src/state'
import type { LocalServices } from '../local-services/testServer'
import { expect, test } from './fixtures'

// What the application puts into the console of a test build.
declare const core: typeof Core
declare const store: QelStore

const signIn = async (page: Page, application: string, services: LocalServices) => {
  const [ann] = await services.get<{ id: string; token: string }[]>('/sample-members')
  await page.goto(application)
  await page.evaluate(credentials => core.setCredentials(credentials), ann!)
  await page.reload()
  await expect.poll(() => memberOf(page)).toBe('Ann Lee')
}

const memberOf = (page: Page) => page.evaluate(() => store.getState().users.connected.name)
const clientOf = (page: Page) => page.evaluate(() => store.getState().clientApp.display.name)

test('a member stays signed in over a reload, also when the server fails at it', async ({
  application,
  page,
  services,
}) => {
  await signIn(page, application, services)
  await page.reload()
  await expect.poll(() => memberOf(page)).toBe('Ann Lee')

  await services.arm('/users/users/', { method: 'GET', status: 500, times: 2 })
  await page.reload()
  await expect.poll(() => clientOf(page)).toBe('Demo')
  expect(await memberOf(page)).toBeUndefined()
  await expect.poll(() => memberOf(page)).toBe('Ann Lee')
})

test('no tracker hears of a member who has refused them', async ({
  application,
  page,
  services,
}) => {
  const cookies = { mixpanel: false, braze: false, adjust: false }
  await page.addInitScript(
    consent => localStorage.setItem('cookiesPrivacy', consent),
    JSON.stringify({ validationDate: Math.floor(Date.now() / 1000), cookies }),
  )
  await signIn(page, application, services)
  await page.evaluate(() => core.MixpanelService.track('Session started'))
  await page.waitForTimeout(500)
  const log = await services.get<{ path: string }[]>('/dev/requests')
  expect(log.filter(({ path }) => /^\/(analytics|engagement)/.test(path))).toEqual([])
})
