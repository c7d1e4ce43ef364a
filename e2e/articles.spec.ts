import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import { complaintsOf } from './fixtures'
import { buttonWith } from './locators'
import { expect, heading, home, openLink, test } from './members'

const list = (page: Page) => page.getByTestId('article-list')

const offsetsOf = async (services: LocalServices, perPage: number) =>
  (await services.requests())
    .map(({ path, query }) => ({ path, ...(query as { offset?: string; per_page?: string }) }))
    .filter(read => read.path === '/blog/v2/posts' && read.per_page === String(perPage))
    .map(({ offset }) => Number(offset))

const scrollUntil = (page: Page, name: RegExp) =>
  expect(async () => {
    await list(page).evaluate(rows => rows.scrollBy(0, rows.scrollHeight))
    await buttonWith(page, 'Try again').evaluateAll(all => (all[0] as HTMLElement)?.click())
    await expect(buttonWith(page, name)).toBeInViewport({ timeout: 300 })
  }).toPass({ intervals: [50] })

test('one retry fills the explorer, and its lists page to their ends', async ({
  page,
  services,
  start,
}) => {
  await services.arm('/content/collections', { status: 500 })
  await start({ member: 'full' })
  await page.getByRole('tab', { name: 'Articles' }).click()
  await buttonWith(page, 'Try again').click()
  await expect(buttonWith(page, /Your first 5 km/)).toBeVisible()
  await expect(buttonWith(page, /Ten minutes/)).toBeVisible()
  await expect(buttonWith(page, /^Training/)).toContainText('21 articles')
  // The cards follow the width of the window.
  await page.setViewportSize({ width: 320, height: 844 })
  await expect(buttonWith(page, /Your first 5 km/)).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 390, height: 844 })
  const paths = (await services.requests()).map(({ path }) => path)
  const count = (wanted: string) => paths.filter(path => path === wanted).length
  expect(['/content/collections', '/blog/v2/posts', '/blog/v2/tags'].map(count)).toEqual([2, 2, 1])

  await buttonWith(page, 'Most read, See all').click()
  await scrollUntil(page, /A goal for the spring/)
  expect(await offsetsOf(services, 3)).toEqual([5, 8, 11])
  await buttonWith(page, 'Back').click()
  await buttonWith(page, 'Latest, See all').click()
  await scrollUntil(page, /The last kilometre/)
  expect((await offsetsOf(services, 10)).filter(Boolean)).toEqual([10, 20, 30])
})

test('a link opens a topic, whose header collapses and whose failed page is asked again', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: 'app/articlesByCategoryScreen?id=12' })
  await expect(buttonWith(page, /Your first 5 km/)).toBeVisible()
  await expect(page.getByTestId('topic-bar')).toHaveCSS('opacity', '0')
  await services.arm('/blog/v2/posts', { status: 500 })
  await scrollUntil(page, /The last kilometre/)
  expect(await offsetsOf(services, 9)).toEqual([0, 9, 9, 18])
  await expect(page.getByTestId('topic-bar')).toHaveCSS('opacity', '1')
  await list(page).evaluate(rows => rows.scrollBy(0, -rows.scrollHeight))
  await expect(page.getByTestId('topic-bar')).toHaveCSS('opacity', '0')

  await openLink(page, 'app/articlesByCategoryScreen?id=4711')
  await expect(heading(page, 'Topics')).toBeVisible()

  // Pressing a card passes the topic's record as a route param, which the URL lacks after a reload.
  await buttonWith(page, /^Training/).click()
  await expect(page).toHaveURL(/articlesByCategoryScreen/)
  await page.reload()
  await expect(list(page).getByRole('button', { name: /Your first 5 km/ })).toBeVisible()
})

test('an article is read once and shared; a link puts another in its place', async ({
  context,
  page,
  services,
  start,
}) => {
  const complaints = complaintsOf(page)
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await start({ member: 'full', consent: { mixpanel: true, braze: true } })
  await expect(home(page)).toBeVisible()
  const slug = 'pulse-140-pace-6-its-easy'
  await openLink(page, `app/articlesDetailsScreen?slug=${slug}`)
  await expect(heading(page, 'Pulse < 140 & pace > 6: it’s easy')).toBeVisible()
  const excerpt = page.frameLocator('iframe').locator('.excerpt')
  await expect(excerpt).toHaveText('Write <easy> in your diary & mean it […]')
  await expect
    .poll(async () => (await page.locator('iframe').boundingBox())?.height)
    .toBeGreaterThan(200)
  await page.mouse.move(100, 200)
  for (const distance of [2000, -2000, 2000]) await page.mouse.wheel(0, distance)
  await buttonWith(page, 'Share').click()
  await expect(page.getByText('Copied')).toBeVisible()
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe(`http://localhost:4400/web/articles/${slug}`)
  const reads = async () => {
    const { analytics, engagement } =
      await services.get<Record<string, { event?: string; name?: string }[]>>('/received.json')
    return [analytics, engagement].map(
      events => events?.filter(({ event, name }) => (event ?? name) === 'Article read').length,
    )
  }
  await expect.poll(reads, { timeout: 30_000 }).toEqual([1, 1])
  expect(complaints).toEqual([])

  await openLink(page, 'app/articlesDetailsScreen?slug=music-for-the-road-%F0%9F%8E%A7')
  await expect(heading(page, 'Music for the road 🎧')).toBeInViewport()
  await openLink(page, 'app/articlesDetailsScreen?slug=constructor')
  await expect(buttonWith(page, 'Try again')).toBeVisible()
  await buttonWith(page, 'Back').click()
  await expect(heading(page, 'Topics')).toBeVisible()
})

test('an unknown topic gives way to the explorer from over the tabs, too', async ({
  page,
  start,
}) => {
  await start({ member: 'full', edition: 'jundle', path: 'app/articlesByCategoryScreen?id=4711' })
  await expect(heading(page, 'Topics')).toBeVisible()
})
