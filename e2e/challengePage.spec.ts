import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { button } from './locators'
import { expect, heading, openLink, test } from './members'

const TAB = 'app/tabChallengesScreen'
const linkTo = (id: string) => `${TAB}/challengeDetailsScreen?id=${id}`
const [SPRING, BAY, HARBOUR, SECRET, FRIENDS] = [1, 2, 4, 12, 15].map(number =>
  idOf('d', number),
) as [string, string, string, string, string]
const recordOf = (id: string) => `/core/v3/challenges/${id}?`
const REGISTRATION = { method: 'POST', path: `/core/v3/users/${idOf('a', 1)}/clients` }

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true })
const pathsOf = async (services: LocalServices, method = 'GET') =>
  (await services.requests()).filter(request => request.method === method).map(({ path }) => path)

test('a link loads each thing once, is one page view, and the page can be shared', async ({
  page,
  services,
  start,
}) => {
  await page.addInitScript(() => {
    navigator.share = async content => localStorage.setItem('shared', JSON.stringify(content))
  })
  await start({ consent: { mixpanel: true }, member: 'full', path: linkTo('cross-the-bay') })
  await expect(text(page, 'Finishers')).toBeVisible()
  await expect(page.getByTitle('Cross the bay')).toBeVisible()
  const ofPage = (await pathsOf(services)).filter(path =>
    /challenges\/(cross-the-bay|d0+2)\b/.test(path),
  )
  expect(ofPage.map(path => path.split('/').pop()).sort()).toEqual([
    'cross-the-bay',
    'status',
    'userChallenge',
  ])

  await button(page, 'Refresh').click()
  await expect(text(page, 'Finishers')).toBeVisible()
  await button(page, 'Share').click()
  expect(await page.evaluate(() => JSON.parse(localStorage.getItem('shared') ?? ''))).toEqual({
    title: 'Cross the bay',
    text: 'Swim the width of the bay, in as many lengths as you like.',
    url: expect.stringMatching(/\/challenges\/details\/cross-the-bay$/),
  })
  const events = async () =>
    (await services.received()).analytics.filter(
      ({ properties }) => properties.pageViewType === 'Challenge',
    )
  await expect.poll(events, { timeout: 30_000 }).toMatchObject([
    {
      event: 'Page view',
      properties: { challengeStatus: 'current', paid: 'false', registered: 'true' },
    },
    { event: 'Share', properties: { entityId: 'cross-the-bay' } },
  ])
})

test('a card shows its title before any answer, and a failed load can be tried again', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: TAB })
  await services.post('/dev/faults', { path: recordOf(BAY), status: 500 })
  await page
    .getByRole('button', { name: /Cross the bay/ })
    .first()
    .click()
  await expect(heading(page, 'Cross the bay')).toBeVisible()
  await button(page, 'Try again').click()
  await expect(text(page, 'Your progress')).toBeVisible()
})

for (const [how, fault] of Object.entries({
  'with two quick presses': { delay: 300 },
  'although the answer is cut off': { cut: true },
  'and goes back before the answer': undefined,
})) {
  test(`Ann joins ${how}`, async ({ page, services, start }) => {
    let answer = () => {}
    const isAnswered = new Promise<void>(resolve => (answer = resolve))
    await page.route(/clients\/\w+\/challenges\?/, async route => {
      if (!fault) await isAnswered
      await route.continue()
    })
    await start({ consent: { braze: true }, member: 'full', path: linkTo(SPRING) })
    if (fault) await services.post('/dev/faults', { ...REGISTRATION, ...fault })
    await button(page, 'Join the challenge').click()
    await button(page, 'Confirm').dblclick()
    if (fault) await expect(button(page, 'You are registered')).toBeDisabled()
    else await button(page, 'Close').click()
    await expect(button(page, 'Confirm')).toBeHidden()
    await button(page, 'Back').click()
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
    answer()

    const card = page.getByRole('button', { name: /Forty kilometres of spring/ })
    await expect(card.getByRole('progressbar', { includeHidden: true })).toBeVisible()
    await card.click()
    await expect(button(page, 'You are registered')).toBeVisible()
    expect(
      (await pathsOf(services, 'POST')).filter(path => path.endsWith('/challenges')),
    ).toHaveLength(1)
    if (how !== 'with two quick presses') return
    const entries = async () =>
      (await services.received()).engagement.filter(
        ({ name }) => name === 'action_challenge_entered',
      )
    await expect.poll(entries, { timeout: 30_000 }).toHaveLength(1)
  })
}

test('a press beside the badge, which stands half above the pop-up, closes it', async ({
  page,
  start,
}) => {
  await start({ member: 'full', path: linkTo(SPRING) })
  await button(page, 'Join the challenge').click()
  await button(page, 'Confirm').click({ trial: true })
  const { x, y } = (await button(page, 'Close').boundingBox())!
  await page.mouse.click(x, y - 40)
  await expect(button(page, 'Confirm')).toBeHidden()
})

test('a refusal is said in its own pop-up only, and the next try works', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: linkTo(SPRING) })
  await services.post('/dev/faults', {
    ...REGISTRATION,
    body: { userMsg: 'unheard-of' },
    status: 500,
  })
  await button(page, 'Join the challenge').click()
  await button(page, 'Confirm').click()
  await expect(text(page, 'The registration did not work')).toBeVisible()

  await openLink(page, linkTo(SECRET))
  await expect(heading(page, 'The secret meeting')).toBeVisible()
  await button(page, 'Join the challenge').click()
  await expect(button(page, 'Confirm')).toBeDisabled()
  await expect(text(page, 'The registration did not work')).toBeHidden()
  await page.getByRole('textbox', { name: 'code' }).fill('AUTUMN')
  await button(page, 'Confirm').click()
  await expect(text(page, 'This code is not the right one')).toBeVisible()
  await page.getByRole('textbox', { name: 'code' }).fill('SPRING')
  await expect(text(page, 'This code is not the right one')).toBeHidden()
  await page.keyboard.press('Enter')
  await expect(button(page, 'You are registered')).toBeVisible()
})

test('with little room above a keyboard, the message of a refused code is in view, then the field', async ({
  page,
  start,
}) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await start({ member: 'full', path: linkTo(SECRET) })
  await button(page, 'Join the challenge').click()
  const code = page.getByRole('textbox', { name: 'code' })
  await code.fill('AUTUMN')
  await page.setViewportSize({ width: 320, height: 308 })
  // The hint and this message both have two lines.
  await button(page, 'Confirm').click()
  await expect(text(page, 'This code is not the right one')).toBeInViewport({ ratio: 1 })
  await code.evaluate((field: HTMLElement) => field.focus({ preventScroll: true }))
  await page.keyboard.type('S')
  await expect(text(page, 'Enter the code')).toBeVisible()
  await expect(code).toBeInViewport({ ratio: 1 })
})

test('a double press on the details of a race does not answer the question for its code', async ({
  members,
  page,
  services,
  start,
}) => {
  await services.send('PATCH', `/dev/records/challenges/${HARBOUR}`, { isCodeRestricted: true })
  await services.send('PATCH', `/dev/records/users/${members.plain!.id}`, {
    birthday: '1990-02-01T00:00:00.000Z',
    locations: { country: 'FR' },
  })
  await start({ member: 'plain', path: linkTo(HARBOUR) })
  await button(page, 'Enter the race').click()
  await page.getByRole('combobox', { name: 'Gender' }).selectOption({ label: 'Woman' })
  await button(page, 'Confirm').dblclick({ delay: 200 })
  await expect(page.getByRole('textbox', { name: 'code' })).toBeVisible()
  expect((await pathsOf(services, 'POST')).filter(path => path.endsWith('/challenges'))).toEqual([])
})

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('the race form refuses an impossible date, then saves and registers', async ({
    page,
    services,
    start,
  }) => {
    await start({ member: 'plain', path: linkTo(HARBOUR) })
    await button(page, 'Enter the race').click()
    await page.getByRole('combobox', { name: 'Gender' }).selectOption({ label: 'Woman' })
    await page.getByRole('combobox', { name: 'Country' }).selectOption({ label: '🇫🇷 France' })
    for (const [name, typed] of Object.entries({ DD: '31', MM: '2', YYYY: '1990' })) {
      await page.getByRole('textbox', { name }).fill(typed)
    }
    await button(page, 'Confirm').click()
    await expect(text(page, 'Your details could not be saved')).toBeVisible()
    await page.getByRole('textbox', { name: 'DD' }).fill('1')
    await button(page, 'Confirm').click()
    await expect(button(page, 'You are registered')).toBeVisible()

    const saves = (await services.requests()).filter(({ body }) =>
      JSON.stringify(body)?.includes('birthday'),
    )
    expect(saves.map(({ body }) => body)).toEqual([
      {
        birthday: '1990-02-01T00:00:00.000Z',
        gender: 'F',
        locations: { country: 'FR', timezone: expect.any(String) },
      },
    ])
  })
})

for (const [how, fault] of Object.entries({
  'has arrived': undefined,
  'has failed': { status: 500 },
  'is under way': { delay: 'forever' },
})) {
  test(`a covered page keeps quiet, and is back when the load of another ${how}`, async ({
    page,
    services,
    start,
  }) => {
    await start({ member: 'full', path: linkTo(FRIENDS) })
    await expect(text(page, 'Finishers')).toBeVisible()
    await openLink(page, `${TAB}/challengeJoinTeamByCodeScreen`)
    await expect(page).toHaveURL(/challengeJoinTeamByCodeScreen/)
    if (fault) await services.post('/dev/faults', { path: recordOf(BAY), ...fault })
    await openLink(page, linkTo(BAY))
    const since = async () => {
      const paths = await pathsOf(services)
      return paths.slice(paths.findIndex(path => path.includes(BAY)))
    }
    await expect.poll(async () => (await since()).join()).toContain(BAY)
    if (!fault) await expect(text(page, 'Your progress')).toBeVisible()
    if (how === 'has failed') await expect(button(page, 'Try again')).toBeVisible()
    await expect(page.getByText('Found a team and cover')).toHaveCount(0)
    expect((await since()).join()).not.toContain(FRIENDS)

    await button(page, 'Back').last().click()
    await expect(page).toHaveURL(/challengeJoinTeamByCodeScreen/)
    await expect(button(page, 'Share')).toBeHidden()
    await button(page, 'Back').last().click()
    await expect(heading(page, 'Four friends, two hundred')).toBeVisible()
    await expect(text(page, 'Finishers')).toBeVisible()
  })
}

test('Ann follows her progress down to an activity, and deletes it', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: linkTo(BAY) })
  await expect(text(page, /^45%$/)).toBeVisible()
  await expect(text(page, /^2 km$/)).toBeVisible()
  const path = `/core/v3/users/${idOf('a', 1)}/clients/${idOf('c', 1)}/challenges/${BAY}/activities`
  await services.post('/dev/faults', { path, status: 500 })
  await button(page, 'See details').click()
  await button(page, 'Try again').click()
  await page.getByRole('dialog').getByRole('button', { name: /swim/i }).first().click()
  await page.getByRole('button', { name: /^Delete/ }).click()
  await expect(text(page, 'Delete this activity?')).toBeVisible()
  await button(page, 'Delete').click()
  await expect(text(page, /^[01] km$/)).toBeVisible({ timeout: 20_000 })
  await expect(text(page, /^[1-3]?\d%$/)).toBeVisible()
})
