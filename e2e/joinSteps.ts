import type { Page } from '@playwright/test'
import type { User } from '../src/engine/utils/records'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { expect } from './members'

export const JOIN = '/core/v3/groups'

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

export const picker = (page: Page, name: string) => page.getByRole('combobox', { name })

/** Makes the choices in their order: `{ Country: 'Alder France' }`. */
export const pick = async (page: Page, choices: Record<string, string>) => {
  for (const [name, label] of Object.entries(choices)) {
    await picker(page, name).selectOption({ label })
  }
}

export const enterCode = async (page: Page, code: string) => {
  await page.getByRole('textbox', { name: 'Company code' }).fill(code)
  await button(page, 'CONTINUE').click()
}

export const joinError = (page: Page) => page.getByText('We could not add you to this group')

export const expectRoute = (page: Page, route: string) =>
  expect(page).toHaveURL(new RegExp(`/${route}(\\?|$)`))

export const onServer = (services: LocalServices, { id, token }: { id: string; token: string }) =>
  services.get<User>(`/users/users/${id}?withGroup=true&clientId=${idOf('c', 1)}`, token)

export const groupsOnServer = async (...asked: Parameters<typeof onServer>) =>
  (await onServer(...asked)).groups?.map(({ group }) => group.name)
