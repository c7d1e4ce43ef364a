import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { button } from './locators'

export const openMore = (page: Page) => page.getByRole('tab', { name: 'More' }).click()

export const goBack = (page: Page) => button(page, 'Back').last().click()

export const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true })

export const errorMessage = (page: Page) => page.getByText('Something went wrong')

export const tracked = async (services: LocalServices, name: RegExp) =>
  (await services.received()).analytics.filter(({ event }) => name.test(event))

/** Removes the beginners' tooltip, which would take the first press on a tab. */
export const withoutTooltip = (services: LocalServices) =>
  services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, {
    features: { beginnerChallenge: null },
  })
