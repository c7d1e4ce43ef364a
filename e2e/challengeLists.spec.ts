import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { complaintsOf } from './fixtures'
import { buttonWith } from './locators'
import { expect, heading, openLink, test } from './members'

const TAB = 'app/tabChallengesScreen/challengesListScreen'

const largeCards = (page: Page) => buttonWith(page, /Time left|Coming up/)

/** Returns the requests for pages of a list, such as "list active 0": list, status and first row. */
const listRequests = async (services: LocalServices) =>
  (await services.requests()).flatMap(({ path, query }) => {
    const [, list] = /\/challenges\/(list|registered)$/.exec(path) ?? []
    const { skip, status } = query as Record<string, string>
    return list && status ? [`${list} ${status} ${skip}`] : []
  })

const scrollUntil = async (page: Page, name: string | RegExp) => {
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 2500)
    await expect(buttonWith(page, name)).toBeVisible({ timeout: 200 })
  }).toPass({ intervals: [50] })
}

test("Ann's tab fills with one request for each list, and pages on to the past challenges", async ({
  page,
  services,
  start,
}) => {
  const complaints = complaintsOf(page)
  await start({ member: 'full', path: TAB })
  await expect(buttonWith(page, /With Northwind/)).toBeVisible()
  await expect(heading(page, 'My challenges (11)')).toBeVisible()
  await expect(buttonWith(page, /^Kilometres for the lifeboats [1-9][\d,]+ km/)).toBeVisible()
  await expect(heading(page, 'Open to join')).toBeVisible()
  expect((await listRequests(services)).sort()).toEqual([
    'list active 0',
    'list finish 0',
    'list promote 0',
    'registered active 0',
    'registered finish 0',
  ])
  expect(await largeCards(page).count()).toBeLessThan(10)
  await expect(buttonWith(page, 'See all my challenges')).toHaveCount(0)

  await scrollUntil(page, 'See past challenges')
  expect((await listRequests(services)).slice(5)).toEqual(['list active 20'])
  await buttonWith(page, 'See past challenges').click()
  await expect(heading(page, 'Past challenges')).toBeVisible()
  await buttonWith(page, /Autumn 10K/).click()
  await expect(page).toHaveURL(/challengeDetailsScreen\?id=/)
  expect(complaints).toEqual([])
})

test('Ivo is led to all his running challenges, whose second page the tab then counts', async ({
  page,
  start,
}) => {
  await start({ member: 'keen', path: TAB })
  await expect(heading(page, 'My challenges (+ 20)')).toBeVisible()
  await buttonWith(page, 'See all my challenges').click()
  await expect(heading(page, 'My current challenges')).toBeVisible()
  await scrollUntil(page, /One more lap/)
  await buttonWith(page, /^Back$/).click()
  await expect(page.getByRole('heading', { name: /^My challenges \(\d\d\)$/ })).toBeVisible()
})

test("Ben's list begins with the beginner challenge, and his first visit is noted", async ({
  page,
  services,
  start,
}) => {
  // The home tab loads the member's trackers, without which the beginner challenge is not offered.
  await start({ member: 'ready' })
  await expect(page.getByText('Begin here')).toBeVisible()
  await openLink(page, TAB)
  await expect(largeCards(page).first()).toContainText('Your first ten points')
  const stamps = async () =>
    (await services.requests()).filter(({ body }) =>
      /"onboardedAtChallenge":"\d{4}-/.test(JSON.stringify(body ?? '')),
    )
  await expect.poll(stamps).not.toEqual([])
})

test('the dots of twenty promoted challenges fit on a narrow phone', async ({
  page,
  services,
  start,
}) => {
  const promote = (_: unknown, index: number) =>
    services.send('PATCH', `/dev/records/challenges/${idOf('d', index + 1)}`, { isPromoted: true })
  await Promise.all(Array.from({ length: 20 }, promote))
  await page.setViewportSize({ width: 320, height: 844 })
  await start({ member: 'full', path: TAB })
  await expect(buttonWith(page, '20/20')).toBeInViewport({ ratio: 1 })
})

test('when all five lists fail the tab says so, and one refresh fills it', async ({
  members,
  page,
  services,
  start,
}) => {
  const failure = { status: 400, times: 99 }
  await services.arm('/core/v3/challenges/list', failure)
  await services.arm(`/core/v3/users/${members.full!.id}/challenges/registered`, failure)
  await start({ member: 'full', path: TAB })
  await expect(buttonWith(page, 'Try again')).toHaveCount(1)
  await expect(page.getByRole('progressbar')).toHaveCount(0)

  await services.post('/dev/reset')
  await buttonWith(page, 'Refresh').click()
  await expect(buttonWith(page, /With Northwind/)).toBeVisible()
  await expect(buttonWith(page, /Cross the bay/)).toBeVisible()
  await expect(largeCards(page).first()).toBeVisible()
  await expect(buttonWith(page, 'Try again')).toHaveCount(0)
})
