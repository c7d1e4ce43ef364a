import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import { expect } from './fixtures'

export const [SHIRT, MARATHON, FREE_PLACE, NIGHT_RUN] = [9, 10, 11, 21].map(
  number => `app/tabChallengesScreen/challengeDetailsScreen?id=${idOf('d', number)}`,
) as [string, string, string, string]

export const see = (page: Page, words: string | RegExp) =>
  expect(page.getByText(words).filter({ visible: true }).first()).toBeVisible()

export const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click()

export const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [name, text] of Object.entries(fields)) {
    await page.getByRole('textbox', { name }).fill(text)
  }
}
