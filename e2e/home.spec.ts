import type { Page, Route } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { SERVICES_ORIGIN } from './fixtures'
import { bringToRest, button, expectRoute, pick } from './locators'
import { expect, heading, home, openLink, test } from './members'

const FEED = '/feed/feed/users'

const feed = (page: Page) => page.getByTestId('feed')
const figures = (page: Page) => page.getByTestId('figures')
const pull = (page: Page) => button(page, 'Refresh').click()
const scrollBy = (page: Page, top: number) =>
  feed(page).evaluate((list, by) => list.scrollBy(0, by), top)

const feedRequests = async (services: LocalServices) =>
  (await services.requests()).filter(({ path }) => path.startsWith(FEED))

/** Waits for the feed's first page, which is loaded again after the trackers have been pulled. */
const feedHasSettled = async (page: Page, services: LocalServices) => {
  await expect
    .poll(async () => (await feedRequests(services)).filter(({ status }) => status).length)
    .toBe(2)
  await expect(feed(page).getByRole('progressbar', { name: 'Loading' })).toHaveCount(0)
}

/** Scrolls to a row. Rows far down are rendered only once the list has been scrolled there. */
const scrollTo = async (page: Page, text: string) => {
  const row = feed(page).getByText(text).last()
  await expect(async () => {
    if (!(await row.count())) await scrollBy(page, 1500)
    await expect(row).toBeAttached({ timeout: 200 })
    await bringToRest(row)
  }).toPass({ intervals: [50] })
  return row
}

test("the tab's requests leave together, each once, and need no further round", async ({
  page,
  services,
  start,
}) => {
  const held: Route[] = []
  const loads =
    /\/(feed|rankings|stats|groups)\/|activities-gradient|\/apps\/users\/\w+\/apps(\?|$)|\/core\/.*challenges/
  await page.route(
    url => url.origin === SERVICES_ORIGIN && loads.test(url.href),
    route => void held.push(route),
  )
  await start({ member: 'full', edition: 'lottel' })
  await expect.poll(() => held.length).toBe(12)
  const asked = held.map(route => route.request().url())
  expect(new Set(asked).size).toBe(12)

  for (const route of held) await route.continue()
  await expect(figures(page)).toHaveText(/^[\d,]+Points\d.*Team rank$/)
  await expect(page.getByText(/^My challenges \(\d+\)/)).toBeVisible()
  await expect(heading(page, 'Today')).toBeVisible()
  await expect
    .poll(async () => (await services.requests()).some(({ path }) => /pull/.test(path)))
    .toBe(true)
  expect(held.slice(12).filter(route => !route.request().url().includes(FEED))).toEqual([])
})

test('the feed goes on to its last day, and a failed page comes at the next scroll', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await feedHasSettled(page, services)
  await services.arm(FEED, { status: 500 })
  await scrollTo(page, 'Something went wrong')
  await expect(heading(page, 'Today')).toBeAttached()
  await scrollBy(page, -1500)
  await expect(async () => {
    await scrollBy(page, 300)
    expect((await feedRequests(services)).length).toBeGreaterThan(3)
  }).toPass()
  await scrollTo(page, 'Trackertwo is connected')
  const pages = (await feedRequests(services)).slice(2)
  const cursors = pages.map(({ query }) => (query as { next: string }).next)
  expect(pages.map(({ status }) => status).slice(0, 2)).toEqual([500, 200])
  expect(cursors.slice(1)).toEqual([...new Set(cursors)].sort().reverse())

  // The headings of the days above stick to the top, one over the other.
  await expect(heading(page, 'Today')).toBeInViewport()
})

test('an activity is deleted from its details, and another entered by hand', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await feedHasSettled(page, services)
  await expect(figures(page)).toHaveText(/Points.*Kilometres/)
  const before = await figures(page).innerText()
  const run = feed(page).getByText('5 km - 28:30')
  await run.click()
  await button(page, 'Delete activity').click()
  await button(page, 'Delete').click()
  await expect(run).toHaveCount(0)
  await expect(figures(page)).toHaveText(/Points.*Kilometres/)
  await expect.poll(() => figures(page).innerText()).not.toBe(before)

  const workouts = feed(page).getByText('Workout', { exact: true })
  const workoutsBefore = await workouts.count()
  await button(page, 'Add an activity').click()
  const fields = page.getByRole('combobox')
  await expect(fields).toHaveCount(3)
  await fields.nth(0).selectOption({ index: 1 })
  await fields.nth(1).selectOption({ label: 'Workout' })
  await fields.nth(2).selectOption({ index: 1 })
  await button(page, 'Add this activity').click()
  await expect.poll(() => workouts.count()).toBeGreaterThan(workoutsBefore)
})

test('cards open their screens, and the way back leads to the same tab', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await feedHasSettled(page, services)
  await scrollBy(page, 60)
  await feed(page).getByText('Join in').click()
  await expectRoute(page, 'challengeDetailsScreen')
  await button(page, 'Back').click()
  await expectRoute(page, 'tabDashboardScreen')
  expect(await feed(page).evaluate(list => list.scrollTop)).toBe(60)
  expect(await feedRequests(services)).toHaveLength(2)
  await page.getByRole('tab', { name: 'Challenges' }).click()
  await expectRoute(page, 'challengesListScreen')

  for (const [text, route] of [
    ['Basket of fruit', 'rewardDetailsScreen'],
    ['See if I have won', 'challengeDetailsScreen'],
    ['You joined Harbour Runners', 'generalLeaderboardScreen'],
  ] as const) {
    await home(page).click()
    await (await scrollTo(page, text)).click()
    await expectRoute(page, route)
    // The challenge's page opens with a pop-up if the member has not seen the outcome of a draw.
    if (route === 'challengeDetailsScreen') await button(page, 'Close').click()
    await button(page, 'Back').last().click()
    await expect(home(page)).toBeVisible()
  }
})

test("the browser's Back leads from a card to the home tab, and the other tab keeps its list", async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await feedHasSettled(page, services)
  for (const [card, route, tab, list] of [
    ['Join in', 'challengeDetailsScreen', 'Challenges', 'challengesListScreen'],
    ['Basket of fruit', 'rewardDetailsScreen', 'Rewards', 'rewardsListScreen'],
  ] as const) {
    await (await scrollTo(page, card)).click()
    await expectRoute(page, route)
    await page.goBack()
    await expectRoute(page, 'tabDashboardScreen')
    await page.getByRole('tab', { name: tab }).click()
    await expectRoute(page, list)
    await page.goBack()
    await expect(home(page)).toHaveAttribute('aria-selected', 'true')
  }
})

for (const [member, shown] of [
  ['club', /Points this month\d.*My rank$/],
  ['lite', /Points this month\d.*My rank$/],
  ['plain', /^0Points this month-Coins$/],
] as const) {
  test(`the figures of "${member}" in marvo`, async ({ page, start }) => {
    await start({ member, edition: 'marvo' })
    await expect(figures(page)).toHaveText(shown)
  })
}

const allowed = { headers: { 'access-control-allow-origin': '*' } }

test('one pull fills a tab whose loads have failed, and another group brings another place', async ({
  page,
  start,
}) => {
  const failing = /\/(feed|rankings)\/|\/core\/.*challenges/
  await page.route(failing, route => route.abort())
  await start({ member: 'full', edition: 'marvo' })
  await expect(feed(page).getByText('Something went wrong')).toHaveCount(2)
  await expect(feed(page).getByText(/No (activity|steps) yet/)).toHaveCount(0)

  await page.unroute(failing)
  await page.route(/\/rankings\//, route => route.abort())
  await pull(page)
  await expect(page.getByText(/^My challenges/)).toBeVisible()
  await expect(figures(page)).toHaveText('0Points this month-My rank')
  await expect(button(page, 'Refresh')).toHaveAttribute('aria-busy', 'false')

  // Nobody is ranked on the first day of a month.
  await page.unroute(/\/rankings\//)
  await page.route(/\/rankings\//, route => route.fulfill({ ...allowed, status: 404, json: {} }))
  await pull(page)
  await expect(button(page, 'Refresh')).toHaveAttribute('aria-busy', 'false')
  await expect(figures(page)).toHaveText('0Points this month-My rank')

  await page.unroute(/\/rankings\//)
  await pull(page)
  await expect(figures(page)).toHaveText(/^[1-9][\d,]*Points this month\d.*Team rank$/)

  await openLink(page, 'changeGroupScreen')
  await pick(page, { Team: 'Hill Walkers' })
  await page.route(`**/leaderboard/${idOf('b', 12)}?*`, route =>
    route.fulfill({
      ...allowed,
      json: { data: { pointsPerMembersCount: { rank: 7, progression: -2 } } },
    }),
  )
  await button(page, 'CONFIRM').click()
  await expect(figures(page)).toHaveText(/7-2Team rank$/)
})

test('a member without a tracker connects one from the notice', async ({ page, start }) => {
  await start({ member: 'idle' })
  await expect(page.getByText('Take up a challenge')).toBeVisible()
  const answer = async (name: string) => {
    await page.getByRole('button', { name: 'Tracker One' }).click()
    await page.frameLocator('iframe').getByRole('button', { name }).click()
    await expect(page.locator('iframe')).toHaveCount(0)
    await expect(home(page)).toBeVisible()
  }
  await answer('Refuse')
  await answer('Allow')
  await expect(heading(page, 'Ready for your first run?')).toBeVisible()
})

test("marvo's notice connects the step tracker, whose new steps wait behind a button", async ({
  page,
  start,
}) => {
  const steps = { [new Date().toLocaleDateString('sv')]: 4321 }
  await start({
    member: 'idle',
    edition: 'marvo',
    path: '?os=android',
    stored: { simulatedPhone: JSON.stringify({ steps, workouts: [] }) },
  })
  await button(page, 'TURN ON THE STEP COUNTER').click()
  await button(page, 'New activities').last().click()
  await expect(feed(page).getByText('4,321 steps')).toBeVisible()
  await expect(heading(page, 'Home')).toBeVisible()
})

test("on iOS marvo's notice leads to the health screen", async ({ page, start }) => {
  await start({ member: 'idle', edition: 'marvo', path: '?os=ios' })
  await button(page, 'CONNECT HEALTH').click()
  await expectRoute(page, 'moreIosHealthScreen')
})

test('the join card leads to the group selection, and stays away once closed', async ({
  page,
  services,
  start,
}) => {
  const leaderboard = { restrictions: { isGroupRequired: true } }
  await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, {
    features: { leaderboard },
  })
  await start({ member: 'idle' })
  const card = page.getByText('Enter the leaderboard')
  await card.click()
  await expectRoute(page, 'onBoardingSelectGroupScreen')
  await button(page, 'Back').click()
  const saved = page.waitForResponse(
    answer => answer.request().postData()?.includes('onboardedAtLeaderboard') ?? false,
  )
  await feed(page).getByRole('button', { name: 'Close' }).click()
  await expect(card).toHaveCount(0)
  await saved
  await page.reload()
  await expect(page.getByText('Take up a challenge')).toBeVisible()
  await expect(card).toHaveCount(0)
})

// ostrel has no screen to choose a group, and dellin no leaderboard.
for (const [edition, client] of [
  ['ostrel', 4],
  ['dellin', 5],
] as const) {
  test(`${edition} has no join card, since it could lead nowhere`, async ({
    page,
    services,
    start,
  }) => {
    await services.send('PATCH', `/dev/records/clients/${idOf('c', client)}`, {
      features: { leaderboard: { restrictions: { isGroupRequired: true } } },
    })
    await start({ edition, member: 'idle' })
    await expect(page.getByText('Take up a challenge')).toBeVisible()
    await expect(page.getByText('Enter the leaderboard')).toHaveCount(0)
  })
}

test('a dislike opens the feedback form, which keeps a refused text and sends once', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: 'app/tabDashboardScreen?hasPositiveRating=false' })
  await expect(button(page, 'Send')).toBeDisabled()
  await expect(page).toHaveURL(/tabDashboardScreen$/)
  await page.getByRole('textbox').fill('Too slow')
  await services.arm('/helpdesk', { status: 422 })
  await button(page, 'Send').click()
  // Outside the dialog, the message would be hidden behind the form.
  await expect(page.getByRole('dialog').getByText('Something went wrong')).toBeVisible()
  await expect(page.getByRole('textbox')).toHaveValue('Too slow')

  await services.arm('/helpdesk', { delay: 500 })
  await button(page, 'Send').dblclick()
  await expect(page.getByText('Thank you for your message')).toBeVisible()
  const sent = (await services.requests()).filter(({ path }) => path.startsWith('/helpdesk'))
  expect(sent.map(({ status }) => status)).toEqual([422, 201])
})
