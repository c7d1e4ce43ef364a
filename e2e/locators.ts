import { expect, type Locator, type Page } from '@playwright/test'

type Name = string | RegExp

export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true })

/** Finds cards and rows by a part of their name, which consists of all their texts. */
export const buttonWith = (page: Page, name: Name) => page.getByRole('button', { name })

/** Presses buttons in turn. If several buttons have the same name, the last one is on top. */
export const press = async (page: Page, ...names: Name[]) => {
  for (const name of names) await button(page, name).last().click()
}

/**
 * Scrolls an element into view, and waits until the list has noticed the end of the scroll. A list
 * ignores presses while it scrolls.
 */
export const bringToRest = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded({ timeout: 2000 })
  await target.page().evaluate(async () => {
    await new Promise(requestAnimationFrame)
    await new Promise(resolve => setTimeout(resolve, 150))
  })
}

export const picker = (page: Page, name: string) => page.getByRole('combobox', { name })

/** Selects the options in their order: `{ Country: 'Alder France' }`. */
export const pick = async (page: Page, choices: Record<string, string>) => {
  for (const [name, label] of Object.entries(choices)) {
    await picker(page, name).selectOption({ label })
  }
}

export const rankingRows = (page: Page) => page.getByTestId('ranking-row').filter({ visible: true })

export const expectRoute = (page: Page, route: string) =>
  expect(page).toHaveURL(new RegExp(`/${route}(\\?|$)`))
