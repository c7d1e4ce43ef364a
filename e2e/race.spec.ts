import type { Page, Route } from '@playwright/test'
import { readFile } from 'node:fs/promises'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { bringToRest, button, expectRoute, pick, rankingRows } from './locators'
import { expect, heading, openLink, test } from './members'
import { tracked } from './moreSteps'
import {
  AUTUMN,
  HILLS,
  installApps,
  pageOf,
  RANKING,
  rankingOf,
  resultsOf,
  RIVER,
  shareTo,
  shown,
  sizeOf,
  swipeTo,
} from './raceSteps'

const OWN_ROW = `${RANKING}/${idOf('a', 1)}?challengeId`
const LIST = `${RANKING}?challengeId`
const SHARE = 'Share my race'

const raceReads = async (services: LocalServices) =>
  (await services.requests())
    .map(({ path, query }): Record<string, string> => ({ path, ...(query as object) }))
    .filter(({ challengeId, path }) => challengeId && path?.startsWith(RANKING))

const scrollDown = (page: Page) =>
  rankingRows(page)
    .first()
    .evaluate(row => {
      let list = row
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
      list.scrollBy(0, 400)
    })

test('each race has the card of its state, and a page keeps its own time', async ({
  page,
  services,
  start,
}) => {
  await services.arm(OWN_ROW, { status: 500 })
  await start({ member: 'full', path: pageOf(RIVER) })
  await expect(shown(page, 'Congratulations, Ann!')).toBeVisible()
  await expect(button(page, 'Provisional ranking').last()).toBeVisible()
  await expect(button(page, SHARE)).toHaveCount(0)
  await button(page, 'Try again').click()
  const sentence = await shown(page, /With a time of \dh.* for now/).innerText()

  await openLink(page, resultsOf('half-marathon-of-the-hills'))
  await expect(rankingRows(page)).toHaveCount(2)
  await expect(rankingRows(page).getByRole('img', { name: '2' })).toBeVisible()
  await expect(heading(page, 'Overall ranking')).toHaveCount(0)
  await openLink(page, pageOf(RIVER))
  await expect(shown(page, sentence)).toBeVisible()

  for (const [id, text] of [
    [idOf('d', 4), 'The ranking opens when the race starts.'],
    [idOf('d', 5), 'Race day!'],
    [HILLS, 'You did not finish this time.'],
  ] as const) {
    await openLink(page, pageOf(id))
    await expect(shown(page, text)).toBeVisible()
  }
  await button(page, 'Final results').last().click()
  await expect(rankingRows(page)).toHaveCount(2)
})

test('the ranking recovers, pages to its end, and follows the latest filters', async ({
  page,
  services,
  start,
}) => {
  await services.arm(LIST, { status: 500 })
  await start({ member: 'full', path: rankingOf('autumn-10k') })
  await button(page, 'Try again').click()
  await expect(shown(page, '45 Finishers')).toBeVisible()
  await expect(page.getByTestId('pinned-row')).toContainText('Ann Lee')

  await services.arm(LIST, { status: 500 })
  await expect(async () => {
    await scrollDown(page)
    await expect(rankingRows(page).getByText('45', { exact: true })).toBeVisible({ timeout: 200 })
  }).toPass({ intervals: [50] })
  const pages = (await raceReads(services)).filter(({ limit }) => limit)
  expect(pages.map(({ challengeId, skip }) => [challengeId, skip])).toEqual(
    ['0', '0', '30', '30'].map(skip => [AUTUMN, skip]),
  )

  const held: Route[] = []
  await page.route(/gender=M/, route => void held.push(route))
  await page.getByRole('radio', { name: 'Men', exact: true }).click()
  await expect.poll(() => held.length).toBe(2)
  await page.getByRole('radio', { name: 'Women' }).click()
  await expect(page.getByTestId('pinned-row')).toContainText('Ann Lee')
  const women = await shown(page, /^\d+ Finishers$/).innerText()
  for (const route of held) {
    await route.continue()
    await route.request().response()
  }
  await page.getByTestId('pinned-row').hover()
  await expect(shown(page, women)).toBeVisible()

  await page.getByRole('textbox', { name: 'Search for a runner' }).fill('Nobody')
  await pick(page, { Age: '35-39', Team: 'Hill Walkers', Country: '🇫🇷 France' })
  await expect(shown(page, 'No runner found')).toBeVisible()
  await expect
    .poll(async () => (await raceReads(services)).findLast(({ limit }) => limit))
    .toMatchObject({
      ageCategory: '35-39',
      country: 'FR',
      gender: 'F',
      groupChallenge: expect.any(String),
      search: 'Nobody',
    })
  await page.getByRole('textbox', { name: 'Search for a runner' }).fill('')
  await expect
    .poll(async () => (await raceReads(services)).findLast(({ limit }) => limit))
    .toMatchObject({ search: '' })
})

test('a runner shows nothing of the one before, and a deleted one has no name', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: rankingOf(AUTUMN) })
  const runner = page.getByTestId('runner')
  await rankingRows(page).first().click()
  await expect(runner).toContainText(/Overall1Category1Time\dh/)
  await button(page, 'Close').click()

  await services.arm(`${RANKING}/${idOf('a', 8)}`, { status: 500 })
  const deleted = rankingRows(page).filter({ hasText: 'Deleted member' })
  await expect(async () => {
    await scrollDown(page)
    await expect(deleted).toBeAttached({ timeout: 200 })
    await bringToRest(deleted)
  }).toPass({ intervals: [50] })
  await deleted.click()
  await expect(button(page, 'Try again')).toBeVisible()
  await expect(runner).toHaveCount(0)
  await button(page, 'Try again').click()
  await expect(runner).toContainText('Deleted member')
  await expect(button(page, 'See profile')).toHaveCount(0)
  await expect(page.getByText(/Weiss/)).toHaveCount(0)
})

test("a company's results stay its own, while the shared result is of the whole race", async ({
  page,
  services,
  start,
}) => {
  await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, {
    features: { context: { groupRestriction: true } },
  })
  await start({ member: 'full', path: resultsOf(AUTUMN) })
  const result = await shown(page, /you finished \w+ of 45/).innerText()
  const category = await shown(page, /in your age category/).innerText()
  const first = await rankingRows(page).first().innerText()
  expect((await raceReads(services)).filter(read => read.topParentChallenge)).toHaveLength(1)

  for (const path of [LIST, OWN_ROW]) {
    await services.arm(path, { cut: true })
    await button(page, SHARE).click()
    await expect(page.getByText(/Something went wrong/)).toBeVisible()
  }
  await button(page, SHARE).click()
  const card = page.getByTestId('share-card').first()
  await expect(card).toContainText(result)
  await expect(card).toContainText(category)

  await button(page, 'Share this picture').click()
  await expect(page.getByTestId('modal-content').getByRole('button')).toHaveText(['', 'Other'])
  const download = page.waitForEvent('download')
  await button(page, 'Other').click()
  expect(sizeOf(await readFile(await (await download).path()))).toEqual([1200, 800])
  await button(page, 'Close').click({ position: { x: 5, y: 5 } })
  await button(page, 'Back').last().click()
  await expect(rankingRows(page).first()).toHaveText(first, { useInnerText: true })

  await openLink(page, 'shareCarouselScreen?carouselItems=a&shareButtonsConfig=b&screenTitle=c')
  await expect(button(page, 'Share this picture')).toBeDisabled()
  await page.reload()
  await expect(button(page, 'Share this picture')).toBeDisabled()
  await expect(button(page, 'Back').last()).toBeVisible()
})

test('the feed asks for no race until a press, and the last press alone opens', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  const cardOf = (race: string) =>
    page.getByRole('button', { name: race }).filter({ hasText: 'You took part' }).locator('..')
  const pressShare = async (race: string) => {
    const share = cardOf(race).getByRole('button', { name: SHARE })
    await expect(async () => {
      if (!(await cardOf(race).count())) {
        await page.getByTestId('feed').evaluate(list => list.scrollBy(0, 1200))
      }
      await expect(cardOf(race)).toBeAttached({ timeout: 200 })
      // The list may still remove the card, until the scrolling has ended.
      await bringToRest(share)
    }).toPass({ intervals: [50] })
    await share.click()
  }
  const held: Route[] = []
  await page.route(new RegExp(`challenges/${RIVER}`), route => void held.push(route))
  await pressShare('Fifteen by the river')
  await expect.poll(() => held.length).toBe(1)
  await pressShare('Autumn 10K')
  await expect(page.getByTestId('share-card').nth(1)).toContainText(/^10.km\d\d:\d+:\d+\d+\/45$/)
  await held[0]!.continue()
  await button(page, 'Back').last().click()
  await expect(page.getByTestId('share-card')).toHaveCount(0)
  expect([...new Set((await raceReads(services)).map(read => read.challengeId))]).toEqual([
    RIVER,
    AUTUMN,
  ])
})

for (const [os, deviceScaleFactor] of [
  ['ios', 3],
  ['android', 1],
] as const) {
  test.describe(os, () => {
    test.use({ deviceScaleFactor })

    test('each target gets its request and a picture of its size, once', async ({
      page,
      services,
      start,
    }) => {
      await start({
        consent: { mixpanel: true },
        member: 'full',
        path: `${pageOf(AUTUMN)}&os=${os}`,
      })
      await button(page, SHARE).waitFor()
      await installApps(page)
      await button(page, SHARE).click()
      await expectRoute(page, 'shareCarouselScreen')
      await swipeTo(page, 1)
      await button(page, 'Share this picture').click()
      await expect(page.getByTestId('share-preview')).toBeInViewport({ ratio: 1 })
      await page.setViewportSize({ width: 360, height: 640 })
      await expect(page.getByTestId('share-preview')).toBeInViewport({ ratio: 1 })

      const file = expect.stringMatching(/^blob:/)
      const post = os === 'ios' ? expect.stringMatching(/^data:image\/png;base64,/) : file
      const text = expect.stringContaining('I finished this race! http')
      const message = os === 'ios' ? null : text
      const twitter = os === 'ios' ? undefined : 'twitter'
      const targets = [
        ['Instagram stories', [1080, 1920], { social: 'instagramstories', backgroundImage: file }],
        ['Instagram post', [800, 800], { social: 'instagram', url: post, message: text }],
        ['Facebook', [1200, 800], { social: 'facebook', url: file, message }],
        ['Twitter', [675, 1200], { social: twitter, url: file, message }],
        ['Other', [1200, 800], { url: file, title: text, message }],
      ] as const
      for (const [target, size, expected] of targets) {
        const { png, request } = await shareTo(page, target)
        expect(request).toMatchObject(expected)
        expect(sizeOf(png)).toEqual(size)
      }

      const card = 'finisher image with stats'
      await expect
        .poll(() => tracked(services, /^Sharing|Image slider/), { timeout: 30_000 })
        .toMatchObject(
          [
            ['Sharing started', { 'entry point': 'challenge page' }] as const,
            ['Sharing page viewed', {}] as const,
            ['Image slider', { number: 2, page: card }] as const,
            ['Sharing selected', { 'image shared': card }] as const,
            ...targets.map(([service]) => ['Sharing sent', { service }] as const),
          ].map(([event, own]) => ({ event, properties: { ...own, challengeId: AUTUMN } })),
        )
    })
  })
}
