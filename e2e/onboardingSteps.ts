import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import type { UserClient } from '../src/engine/utils/records'
import { button, expectRoute } from './locators'
import { expect, home } from './members'

export const NEWSLETTER = 'onBoardingNewsletterScreen'
export const APPS = 'onBoardingConnectAppsScreen'

export const SETTINGS = '/users/users'
export const METADATA = '/core/v3/users'

/** Double-clicks the skip link of a step, once that is in front. The second click skips nothing. */
export const skip = async (page: Page, route: string) => {
  await expectRoute(page, route)
  await page
    .getByRole('button', { name: /^skip$/i })
    .last()
    .dblclick()
}

export const finish = async (page: Page) => {
  await skip(page, APPS)
  await expect(home(page)).toBeVisible()
}

export const typeAndPress = async (page: Page, field: string, text: string, name: string) => {
  await page.getByRole('textbox', { name: field }).fill(text)
  await button(page, name).click()
}

export const membershipOf = async (
  services: LocalServices,
  { id, token }: { id: string; token: string },
  client = 1,
) => {
  const { information, settings } = await services.get<UserClient>(
    `/users/users/${id}/clients/${idOf('c', client)}`,
    token,
  )
  return { metadata: information?.metadata, settings }
}

export const requestsTo = async (services: LocalServices, method: string, path: string) =>
  (await services.requests()).filter(each => each.method === method && each.path.startsWith(path))

export const savesWith = async (services: LocalServices, path: string, text: string) =>
  (await requestsTo(services, 'PUT', path)).filter(({ body }) =>
    JSON.stringify(body).includes(text),
  )
