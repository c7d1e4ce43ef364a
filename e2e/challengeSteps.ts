import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'

export const TAB = 'app/tabChallengesScreen'

export const pageOf = (challenge: number) =>
  `${TAB}/challengeDetailsScreen?id=${idOf('d', challenge)}`

export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true })

/** Returns how many requests match a method and a path, such as `'POST /join$'`. */
export const countOf = async (services: LocalServices, request: string) => {
  const [method, path = ''] = request.split(' ')
  return (await services.requests()).filter(
    each => each.method === method && new RegExp(path).test(each.path),
  ).length
}

/** Returns a function for what the page last passed to the share sheet. */
export const watchSharing = async (page: Page) => {
  await page.addInitScript(() => {
    navigator.share = async content => localStorage.setItem('shared', JSON.stringify(content))
  })
  return () => page.evaluate(() => JSON.parse(localStorage.getItem('shared') ?? '{}') as ShareData)
}
