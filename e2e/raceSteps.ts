import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import { button } from './locators'
import { expect } from './members'
import type { SimulatedDevice } from './simulatedDevice'

declare const device: SimulatedDevice

export const [RIVER, AUTUMN, HILLS] = [6, 7, 8].map(n => idOf('d', n)) as [string, string, string]
export const RANKING = `/rankings/clients/${idOf('c', 1)}/users/leaderboard`

const linkTo = (route: string) => (id: string) => `app/tabChallengesScreen/${route}?id=${id}`
export const pageOf = linkTo('challengeDetailsScreen')
export const resultsOf = linkTo('raceResultsScreen')
export const rankingOf = linkTo('raceRankingsScreen')

export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first()

export const installApps = (page: Page) =>
  page.evaluate(() => device.setInstalledApps(['instagram', 'facebook', 'twitter']))

export const swipeTo = (page: Page, index: number) =>
  page.getByTestId('share-pager').evaluate(async (pager, to) => {
    pager.scrollLeft = to * pager.clientWidth
    await new Promise(resolve => pager.addEventListener('scroll', resolve, { once: true }))
  }, index)

/** Presses a target twice, and returns the share request with its PNG. */
export const shareTo = async (page: Page, target: string) => {
  await page.evaluate(() => delete device.lastShare)
  await button(page, target).click({ trial: true })
  await button(page, target).evaluate((row: HTMLElement) => [row.click(), row.click()])
  await expect.poll(() => page.evaluate(() => Boolean(device.lastShare))).toBe(true)
  const { data, request } = await page.evaluate(async () => {
    const last = device.lastShare!
    const reader = new FileReader()
    reader.readAsDataURL(await (await fetch(`${last.url ?? last.backgroundImage}`)).blob())
    await new Promise(resolve => (reader.onload = resolve))
    return { data: String(reader.result).split(',')[1]!, request: last }
  })
  return { png: Buffer.from(data, 'base64'), request }
}

export const sizeOf = (png: Buffer) => [png.readUInt32BE(16), png.readUInt32BE(20)]
