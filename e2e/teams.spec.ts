import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { countOf, pageOf, TAB, text, watchSharing } from './challengeSteps'
import { button } from './locators'
import { expect, heading, home, openLink, test } from './members'
import { withoutTooltip } from './moreSteps'

const [BAY, FRIENDS, COMING] = [2, 15, 25]
const [BEN, EVE] = [2, 5]
const teamsOf = (challenge: number) =>
  `/groups/groups/resourceType/challenge/resourceId/${idOf('d', challenge)}`
const invitation = (code: string, challenge = FRIENDS) =>
  `${TAB}/challengeJoinTeamInfoScreen?challengeId=${idOf('d', challenge)}&code=${code}`
const registrationOf = (member: number) => ({
  method: 'POST',
  path: `/core/v3/users/${idOf('a', member)}/clients`,
})
const [CREATIONS, JOINS, REGISTRATIONS] = [
  'POST /resourceId/\\w+$',
  'POST /join$',
  'POST /challenges$',
]
const FAILURE = 'Something went wrong. Please try again.'

const nameField = (page: Page) => page.getByLabel('What is your team called?')
const openForm = async (page: Page) => {
  await button(page, 'Join the challenge').click()
  await button(page, 'Create a team').click()
  await expect(nameField(page)).toBeVisible()
}
const entries = async (services: LocalServices) =>
  (await services.received()).engagement.filter(({ name }) => name === 'action_challenge_entered')
    .length

test('Ben founds one team although the registration fails once, shares it and changes it', async ({
  context,
  page,
  services,
  start,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const shared = await watchSharing(page)
  const fetched: string[] = []
  page.on('request', request => fetched.push(request.url()))
  await start({ member: 'ready', path: pageOf(FRIENDS) })
  await openForm(page)
  await nameField(page).fill('First try')
  await services.arm(registrationOf(BEN).path, { method: 'POST', status: 500 })
  // On a phone, a press on a button leaves the focus in the field, and the keyboard open.
  await button(page, 'Create my team').dispatchEvent('click')
  await expect(nameField(page)).not.toBeFocused()
  await expect(text(page, FAILURE)).toBeVisible()

  await button(page, 'Back').click()
  // The second time, the form is opened from the code's screen.
  await button(page, 'Join the challenge').click()
  await button(page, 'Join a team').click()
  await button(page, 'Create a team').click()
  await expect(nameField(page)).toHaveValue('First try')
  await nameField(page).fill('Swift Snails')
  await button(page, 'Create my team').dblclick()
  await expect(heading(page, 'Swift Snails')).toBeVisible()
  await expect(text(page, 'Free place')).toHaveCount(3)
  expect(await countOf(services, CREATIONS)).toBe(1)

  await button(page, /^Copy the code/).click()
  await expect(text(page, 'Copied')).toBeVisible()
  const code = await page.evaluate(() => navigator.clipboard.readText())
  await button(page, 'Share').click()
  expect(decodeURIComponent((await shared()).text ?? '')).toContain(invitation(code))

  expect(fetched.filter(url => /emojiTable|\.mp4/.test(url))).toEqual([])
  await button(page, 'Team settings').click()
  await button(page, 'Edit my team').click()
  await nameField(page).fill('Swifter Snails')
  await page.getByRole('radio', { name: 'Colour 2' }).click()
  await button(page, /^Change the emoji/).click()
  await expect(button(page, '😀')).toBeVisible()
  await page.getByRole('tab', { name: 'Animals and nature' }).click()
  await button(page, '🐵').click()
  await button(page, 'Edit my team').click()
  await expect(heading(page, 'Swifter Snails')).toBeVisible()
  await expect(text(page, '🐵').last().locator('..')).toHaveCSS(
    'background-color',
    'rgb(227, 88, 43)',
  )
  await expect(text(page, 'Ben Ortiz')).toBeVisible()
  await button(page, 'Back').click()
  await expect(button(page, 'You are registered')).toBeVisible()
})

test('Eve joins by the code, once, although both answers are lost', async ({
  page,
  services,
  start,
}) => {
  await start({ consent: { braze: true }, member: 'plain', path: pageOf(FRIENDS) })
  await button(page, 'Join the challenge').click()
  await button(page, 'Join a team').click()
  await page.getByLabel('Team code').fill('NOPE')
  await button(page, 'Find team').click()
  await expect(text(page, /could not find a team with this code/)).toBeVisible()
  await page.getByLabel('Team code').fill('TEAM01')
  await button(page, 'Find team').click()
  await services.arm(`/groups/users/${idOf('a', EVE)}/groups`, { method: 'POST', cut: true })
  await services.arm(registrationOf(EVE).path, { method: 'POST', cut: true })
  await button(page, 'Join the team').dblclick()

  await expect(heading(page, 'Early Birds')).toBeVisible()
  await expect(text(page, 'Eve Stone')).toHaveCount(1)
  await expect(button(page, /^Copy the code|Team settings/)).toHaveCount(0)
  expect([await countOf(services, JOINS), await countOf(services, REGISTRATIONS)]).toEqual([1, 1])
  await expect.poll(() => entries(services)).toBe(1)
  await button(page, 'See the challenge').click()
  await expect(button(page, 'You are registered')).toBeVisible()
})

test('an invitation over another challenge joins its own, and a second press only registers', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'plain', path: pageOf(COMING) })
  await expect(button(page, 'All teams')).toBeVisible()
  await openLink(page, invitation('TEAM03'))
  await expect(text(page, /Slow but Sure is full/)).toBeVisible()
  await expect(button(page, 'Join the team')).toHaveCount(0)

  await openLink(page, invitation('TEAM02'))
  await expect(text(page, /Join The Stairmasters and take on Four friends/)).toBeVisible()
  await services.arm(registrationOf(EVE).path, { method: 'POST', status: 500 })
  await button(page, 'Join the team').click()
  await expect(text(page, FAILURE)).toBeVisible()
  await button(page, 'Join the team').click()
  await expect(heading(page, 'The Stairmasters')).toBeVisible()
  await expect(text(page, 'Eve Stone')).toBeVisible()
  expect([
    await countOf(services, JOINS),
    await countOf(services, `GET ${teamsOf(FRIENDS)}$`),
  ]).toEqual([1, 2])
})

test('an invitation waits for the sign-in', async ({ members, page, start }) => {
  await start({ path: invitation('TEAM01') })
  await expect(page).toHaveURL(/loginStack/)
  await openLink(page, `?id=${members.ready?.id}&token=${members.ready?.token}`)
  await button(page, 'Join the team').click()
  await expect(heading(page, 'Early Birds')).toBeVisible()
})

test('every way out of an invitation ends on the tabs, with the list in the challenges tab', async ({
  page,
  services,
  start,
}) => {
  const expectTabs = async () => {
    await expect(home(page)).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toHaveCount(1)
    await page.getByRole('tab', { name: 'Challenges' }).click()
    await expect(page).toHaveURL(/challengesListScreen/)
  }
  await withoutTooltip(services)
  await start({ member: 'ready', path: invitation('TEAM01') })
  await button(page, 'Not now').click()
  await expectTabs()

  await openLink(page, invitation('NOPE'))
  await expect(text(page, /could not find the team of this invitation/)).toBeVisible()
  await expectTabs()

  await fetch(`${services.url}/dev/records/challenges/${idOf('d', FRIENDS)}`, {
    method: 'PATCH',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ userCanRegister: false }),
  })
  await openLink(page, invitation('TEAM01'))
  await expect(text(page, /is not open to you/)).toBeVisible()
  await expect(button(page, 'Join the team')).toHaveCount(0)
  await button(page, 'Close').click()
  await expectTabs()
})

test('a creation that is answered late is registered, and leaves the open challenge alone', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'ready', path: pageOf(FRIENDS) })
  await openForm(page)
  await nameField(page).fill('Latecomers')
  await openLink(page, pageOf(COMING))
  await expect(button(page, 'All teams')).toBeVisible()
  await button(page, 'Back').last().click()
  await expect(nameField(page)).toHaveValue('Latecomers')

  let answer = () => {}
  const isAnswered = new Promise<void>(resolve => (answer = resolve))
  await page.route(`**${teamsOf(FRIENDS)}*`, async route => {
    await isAnswered
    await route.continue()
  })
  await button(page, 'Create my team').click()
  await openLink(page, pageOf(BAY))
  await expect(text(page, /^Swim the width of the bay/).first()).toBeVisible()
  const loads = await countOf(services, `GET /v3/challenges/${idOf('d', FRIENDS)}$`)
  const registered = page.waitForResponse(
    response => response.request().method() === 'POST' && /\/challenges\?/.test(response.url()),
  )
  answer()
  expect((await registered).ok()).toBe(true)
  await expect(button(page, 'Join the challenge')).toBeVisible()
  expect(await countOf(services, `GET /v3/challenges/${idOf('d', FRIENDS)}$`)).toBe(loads)

  await openLink(page, pageOf(FRIENDS))
  await expect(button(page, /^Latecomers/)).toBeVisible()
  await expect(button(page, 'You are registered')).toBeVisible()
})

test('the teams are listed page by page, and a preview shows only the team that is selected', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'ready', path: pageOf(COMING) })
  await services.arm(`${teamsOf(COMING)}?`, { status: 500 })
  await button(page, 'All teams').click()
  await button(page, 'Try again').click()
  await button(page, /^Blister Sisters/).scrollIntoViewIfNeeded()
  await expect(button(page, /\d members?$/)).toHaveCount(23)
  expect(await countOf(services, `GET ${teamsOf(COMING)}$`)).toBe(3)

  const preview = page.getByTestId('modal-content')
  await button(page, /^Early Birds/).click()
  await expect(preview).toContainText('Ann Lee')
  await button(page, 'Close').click()
  await services.arm(`${teamsOf(COMING)}/${idOf('bb', 33)}`, { status: 500, delay: 500 })
  await button(page, /^Slow but Sure/).click()
  await expect(preview).not.toContainText('Early Birds')
  await expect(preview).toContainText('Slow but Sure1 member')
})

test('without a challenge the screens give way to the list', async ({ page, start }) => {
  for (const screen of ['MyTeam', 'TeamList', 'CreateTeam', 'JoinTeamByCode', 'JoinTeamInfo']) {
    await start({ member: 'ready', path: `${TAB}/challenge${screen}Screen` })
    await expect(page).toHaveURL(/challengesListScreen/)
  }
})
