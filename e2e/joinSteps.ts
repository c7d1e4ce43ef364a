import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import type { User } from '../src/engine/utils/records'
import { button } from './locators'

export const JOIN = '/core/v3/groups'

export const enterCode = async (page: Page, code: string) => {
  await page.getByRole('textbox', { name: 'Company code' }).fill(code)
  await button(page, 'CONTINUE').click()
}

export const joinError = (page: Page) => page.getByText('We could not add you to this group')

export const onServer = (services: LocalServices, { id, token }: { id: string; token: string }) =>
  services.get<User>(`/users/users/${id}?withGroup=true&clientId=${idOf('c', 1)}`, token)

export const groupsOnServer = async (...asked: Parameters<typeof onServer>) =>
  (await onServer(...asked)).groups?.map(({ group }) => group.name)
