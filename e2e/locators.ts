import { expect, type Locator, type Page } from '@playwright/test'

type Name = string | RegExp

export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true })

/** For cards and rows, whose name is all that is written on them. */
export const buttonWith = (page: Page, name: Name) => page.getByRole('button', { name })

/** One after the other. Of two buttons with one name, the later lies on top. */
export const press = async (page: Page, ...names: Name[]) => {
  for (const name of names) await button(page, name).last().click()
}

/** A list takes no press while it scrolls, and tells of a scroll's end a tenth of a second later. */
export const bringToRest = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded({ timeout: 2000 })
  await target.page().evaluate(async () => {
    await new Promise(requestAnimationFrame)
    await new Promise(resolve => setTimeout(resolve, 150))
  })
}

export const picker = (page: Page, name: string) => page.getByRole('combobox', { name })

/** Makes the choices in their order: `{ Country: 'Alder France' }`. */
export const pick = async (page: Page, choices: Record<string, string>) => {
  for (const [name, label] of Object.entries(choices)) {
    await picker(page, name).selectOption({ label })
  }
}

export const rankingRows = (page: Page) => page.getByTestId('ranking-row').filter({ visible: true })

export const expectRoute = (page: Page, route: string) =>
  expect(page).toHaveURL(new RegExp(`/${route}(\\?|$)`))
