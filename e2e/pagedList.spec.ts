import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import { expect, test } from './members'

const POSTS = '/blog/v2/posts'

const offsetsAsked = async (services: LocalServices) =>
  (await services.requests())
    .filter(({ path }) => path === POSTS)
    .map(({ query }) => Number((query as { offset?: string }).offset ?? 0))

const blogOf = (page: Page) => {
  const list = page.getByTestId('blog')
  const scrollTo = (top: number) =>
    list.evaluate(async (element, to) => {
      element.scrollTop = to
      // The list receives a scroll event in the next frame, and the one for its last position a
      // little later.
      await new Promise(requestAnimationFrame)
      await new Promise(resolve => setTimeout(resolve, 150))
    }, top)
  return {
    rows: list.getByRole('listitem'),
    retry: list.getByRole('button', { name: 'Try again' }),
    scrollTo,
    scrollToEnd: () => scrollTo(100_000),
  }
}

test('a list pages to its end, whatever a page meets on its way', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: '?gallery=paged-lists' })
  const { retry, rows, scrollTo, scrollToEnd } = blogOf(page)
  await services.arm(POSTS, { status: 500 })
  await page.getByRole('button', { name: 'Load the blog' }).click()
  await retry.click()
  await expect(rows).toHaveCount(4)

  await services.arm(POSTS, { status: 503 })
  await scrollToEnd()
  await expect(retry).toBeAttached()
  await expect(rows).toHaveCount(4)
  expect(await offsetsAsked(services)).toEqual([0, 0, 4])

  await services.arm(POSTS, { cut: true })
  await scrollTo(0)
  await scrollToEnd()
  await expect.poll(() => offsetsAsked(services)).toEqual([0, 0, 4, 4])
  await expect(retry).toBeAttached()

  await services.arm(POSTS, { delay: 1000 })
  await retry.dispatchEvent('click')
  await scrollTo(0)
  await scrollToEnd()

  const all = await services.get<{ slug: string }[]>(`${POSTS}?per_page=100`, members.full?.token)
  const further = Array.from({ length: Math.floor(all.length / 4) }, (_, index) => 4 * (index + 1))
  expect(further.length).toBeGreaterThan(1)
  await expect(async () => {
    await scrollToEnd()
    const offsets = (await offsetsAsked(services)).filter(Boolean)
    expect(offsets).toEqual([4, 4, ...further])
    expect(await rows.allTextContents()).toEqual(all.map(({ slug }) => slug))
  }).toPass({ intervals: [100] })

  await page.getByRole('button', { name: 'Refresh' }).last().click()
  await expect.poll(() => rows.count()).toBeLessThan(all.length)
})
