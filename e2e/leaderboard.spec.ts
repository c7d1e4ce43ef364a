import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { button, expectRoute, rankingRows } from './locators'
import { expect, heading, home, openLink, test } from './members'

const GENERAL = 'generalLeaderboardScreen'
const CHALLENGES = 'app/tabChallengesScreen'
const CLIENT = idOf('c', 1)
const MEMBERS = `/rankings/clients/${CLIENT}/users/leaderboard`

/** The `viewBox` of most flags. */
const OF_A_FLAG = '0 0 513 342'

const row = (page: Page, name: string) => rankingRows(page).filter({ hasText: name }).first()
const pinned = (page: Page) => page.getByTestId('pinned-row').filter({ visible: true })

/** Returns the leaderboard's requests. Those of the home tab have another page size, or no order. */
const readsOf = async (services: LocalServices) => {
  const reads = (await services.requests()).flatMap(({ path, query }) =>
    path.includes('/leaderboard') ? [{ path, ...(query as Record<string, string>) }] : [],
  ) as Record<string, string>[]
  return {
    pages: reads.filter(({ limit }) => limit === '30'),
    ownRows: reads.filter(({ limit, sort }) => sort && !limit),
  }
}

const configure = (services: LocalServices, leaderboard: object) =>
  services.send('PATCH', `/dev/records/clients/${CLIENT}`, { features: { leaderboard } })

const ALL_TIME = { period: { default: 'none', none: true } }
const ALL_MEMBERS = { ...ALL_TIME, grouping: { default: 'allUsers' } }

/** Scrolls to the end from further up, so that the list notices again that its end is reached. */
const scrollToEnd = (page: Page) =>
  rankingRows(page)
    .first()
    .evaluate(async element => {
      let list = element as HTMLElement
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
      for (const top of [list.scrollHeight - 2.5 * list.clientHeight, list.scrollHeight]) {
        list.scrollTop = top
        await new Promise(resolve => setTimeout(resolve, 120))
      }
    })

test('Ann goes down from the companies to a profile and climbs back, one load a step', async ({
  page,
  services,
  start,
}) => {
  const scripts: Promise<string>[] = []
  page.on('response', answer => answer.url().endsWith('.js') && scripts.push(answer.text()))
  await configure(services, ALL_TIME)
  await start({ edition: 'marvo', member: 'full' })
  await page.getByText('Team rank').click()
  await expect(pinned(page)).toContainText('Demo Company')

  await row(page, 'Demo Company').click()
  await expect(heading(page, 'Demo Company')).toBeVisible()
  await expect(pinned(page)).toContainText('Harbour Runners')
  await expect(rankingRows(page)).toHaveCount(3)

  await button(page, 'Search for a group').click()
  await page.keyboard.type('nobody')
  await expect(page.getByText('No group of this name')).toBeVisible()
  await expect(page.getByRole('textbox')).toBeFocused()
  await pinned(page).click()
  await expect(heading(page, 'Harbour Runners')).toBeVisible()
  await expect(page.getByRole('textbox')).toHaveValue('')
  await expect(row(page, 'Ben').getByRole('img', { name: 'Ambassador' })).toBeVisible()

  await pinned(page).click()
  await expect(page).toHaveURL(/profileScreen/)
  await button(page, 'Back').click()
  await expect(heading(page, 'Harbour Runners')).toBeVisible()
  await page.goBack()
  await expect(pinned(page)).toContainText('Harbour Runners')
  await button(page, 'Back').click()
  await expect(pinned(page)).toContainText('Demo Company')

  const { ownRows, pages } = await readsOf(services)
  const [company, team] = [idOf('b', 1), idOf('b', 11)]
  expect(pages.map(({ group, parent, search }) => [parent ?? group, search])).toEqual([
    [undefined, undefined],
    [company, undefined],
    [company, 'nobody'],
    [team, undefined],
    [company, undefined],
    [undefined, undefined],
  ])
  expect(ownRows).toHaveLength(pages.length)
  await page.goBack()
  await expect(home(page)).toBeVisible()
  expect((await Promise.all(scripts)).some(code => code.includes(OF_A_FLAG))).toBe(false)
})

test("the browser's menu leads over an open ranking, and its Back to Home after a reload", async ({
  page,
  services,
  start,
}) => {
  await configure(services, ALL_TIME)
  await start({ edition: 'marvo', member: 'full' })
  await page.getByText('Team rank').click()
  const goDown = async () => {
    await row(page, 'Demo Company').click()
    await expect(heading(page, 'Demo Company')).toBeVisible()
  }
  await goDown()
  await openLink(page, `profileScreen?userId=${idOf('a', 2)}`)
  await expectRoute(page, 'profileScreen')
  await page.evaluate(() => history.go(-2))
  await expect(home(page)).toBeVisible()
  await expectRoute(page, 'tabDashboardScreen')

  await page.goForward()
  await page.reload()
  await goDown()
  await page.goBack()
  await expect(home(page)).toBeVisible()
  await expectRoute(page, 'tabDashboardScreen')
})

test('a leaderboard over another one is filtered without touching it', async ({
  page,
  services,
  start,
}) => {
  await configure(services, ALL_TIME)
  await start({ edition: 'marvo', member: 'full', path: GENERAL })
  await expect(pinned(page)).toContainText('Demo Company')
  const before = await rankingRows(page).allTextContents()

  await openLink(page, `subTeamLeaderboardScreen?subTeamId=${idOf('b', 11)}&teamName=Runners`)
  await expect(heading(page, 'Runners')).toBeVisible()
  await button(page, 'Filters').click()
  await page.getByRole('combobox').selectOption({ label: 'Running' })
  await expect(heading(page, 'Group by')).toHaveCount(0)
  await page.getByRole('radio', { name: 'Distance' }).press('Space')
  await expect(page.getByRole('radio', { name: 'Distance' })).toBeChecked()
  await button(page, 'Apply').click()
  await expect(pinned(page)).toContainText(/Ann Lee\d+ km/)

  await button(page, 'Back').click()
  await expect(rankingRows(page)).toHaveText(before)
  expect((await readsOf(services)).pages.map(({ sort }) => sort)).toEqual([
    '-points',
    '-points',
    '-distance',
  ])

  await openLink(page, `${GENERAL}?subTeamId=${idOf('b', 12)}&teamName=Walkers`)
  await expect(heading(page, 'Walkers')).toBeVisible()
  await expect(row(page, 'Femi Ade')).toBeVisible()
})

test('all members page to their end, and a failed page is asked for by the next scroll alone', async ({
  page,
  services,
  start,
}) => {
  await configure(services, ALL_MEMBERS)
  await start({ edition: 'marvo', member: 'full', path: GENERAL })
  await expect(pinned(page)).toContainText('Ann Lee')
  const skips = async () => (await readsOf(services)).pages.map(({ skip }) => skip).join()

  await services.arm(`${MEMBERS}?`, { status: 500 })
  await scrollToEnd(page)
  await expect(button(page, 'Try again')).toBeAttached()
  expect(await skips()).toBe('0,30')

  await expect(async () => {
    await scrollToEnd(page)
    expect(await skips()).toBe('0,30,30,60')
  }).toPass()
  await expect(page.getByRole('progressbar')).toHaveCount(0)
  expect((await readsOf(services)).ownRows).toHaveLength(1)
})

test('a thousand rows cost no more near their end than near their start', async ({
  page,
  services,
  start,
}) => {
  test.slow()
  const data = Array.from({ length: 1000 }, (_, index) => ({
    user: { _id: `${index}`, firstName: 'Runner', lastName: `${index + 1}` },
    points: { rank: index + 1, score: 1000 - index },
  }))
  await configure(services, ALL_MEMBERS)
  await page.route(/users\/leaderboard\?.*limit=30/, route =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      json: { data, meta: { count: 1000, skip: 970 } },
    }),
  )
  await start({ edition: 'marvo', member: 'full', path: GENERAL })
  await expect(row(page, 'Runner 50')).toBeAttached()
  // The list renders in batches: count the rows only after the last one.
  await expect(row(page, 'Runner 70')).toBeAttached()
  const nearStart = await rankingRows(page).count()
  await expect(async () => {
    await scrollToEnd(page)
    expect(await row(page, 'Runner 1000').count()).toBe(1)
  }).toPass({ intervals: [0] })
  // The list unmounts rows only when it scrolls, and so far it could only guess the heights of
  // skipped rows.
  await expect(async () => {
    await scrollToEnd(page)
    expect(await rankingRows(page).count()).toBeLessThan(nearStart * 1.5)
  }).toPass({ intervals: [50], timeout: 15_000 })
})

test('the lifeboats tell the contribution, and their ranking stays by distance', async ({
  page,
  services,
  start,
}) => {
  const lifeboats = idOf('d', 18)
  await start({
    consent: { mixpanel: true },
    member: 'full',
    path: `${CHALLENGES}/challengeDetailsScreen?id=${lifeboats}`,
  })
  await expect(page.getByText('So far your team has contributed')).toBeVisible()
  const contribution = await page
    .getByText(/^[\d,]+ km$/)
    .first()
    .innerText()
  await button(page, 'Provisional ranking').click()
  await expect(pinned(page)).toContainText(`Harbour Runners${contribution}`)

  await button(page, 'Filters').click()
  await page.getByRole('radio', { name: 'Per member' }).click()
  await page.getByRole('radio', { name: 'Members' }).click()
  await button(page, 'Apply').click()
  await expect(pinned(page)).toContainText(/Ann Lee\d+ km/)

  const events = async () => {
    const { analytics } = await services.received()
    return analytics
      .filter(({ event }) => /ranking|leaderboard/i.test(event))
      .map(({ event, properties }) => properties.level ?? event)
  }
  await expect
    .poll(events)
    .toEqual([
      'Challenge ranking clicked',
      'all teams within top parent',
      'Leaderboard filters',
      'team users',
    ])
})

test("a link opens a team challenge's ranking, and its back leads to the challenges", async ({
  page,
  start,
}) => {
  const query = `challengeId=${idOf('d', 16)}&teamId=${idOf('bb', 26)}&isTeamChallenge=true`
  await start({ member: 'full', path: `${CHALLENGES}/challengeRankingScreen?${query}` })
  await expect(pinned(page)).toContainText('Les Gazelles')
  await row(page, 'Les Gazelles').click()
  await expect(heading(page, 'Les Gazelles')).toBeVisible()
  await expect(pinned(page)).toContainText('Ann Lee')
  await button(page, 'Back').click()
  await expect(row(page, 'Night Shift')).toBeVisible()
  await button(page, 'Back').click()
  await expect(page).toHaveURL(/challengesListScreen/)
})
