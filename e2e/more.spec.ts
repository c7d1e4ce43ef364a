import { idOf } from '../local-services/data/sample'
import { onServer } from './joinSteps'
import { button, press, pick, expectRoute } from './locators'
import { expect, heading, test } from './members'
import { errorMessage, goBack, openMore, toggle, tracked, withoutTooltip } from './moreSteps'
import type { SimulatedDevice } from './simulatedDevice'

declare const device: SimulatedDevice

const ANN = `/users/users/${idOf('a', 1)}`
const SETTINGS = 'app/tabMoreScreen/moreSettingsScreen'

test.beforeEach(({ services }) => withoutTooltip(services))

test('each row opens its screen, with a way back to the menu', async ({ page, start }) => {
  await start({ member: 'full', path: '?os=android' })
  await openMore(page)
  for (const [row, route] of [
    ['Help', 'moreHelpScreen'],
    ['My rewards', 'moreRewardsScreen'],
    ['Change team', 'moreChangeGroup'],
    ['Leaderboard', 'generalLeaderboardScreen'],
  ] as const) {
    await press(page, row)
    await expectRoute(page, route)
    await goBack(page)
    await expectRoute(page, 'moreMenuScreen')
  }
  // This edition reads no steps on Android.
  await expect(toggle(page, 'Count my steps')).toHaveCount(0)
  const [editor] = await Promise.all([page.waitForEvent('popup'), press(page, /Edit my details/)])
  await expect(editor).toHaveURL(/profile\/edit/)

  await press(page, 'Past challenges')
  await expect(page).toHaveURL(/challengesFinishedScreen/)
  await expect(page.getByRole('tab', { name: 'More', includeHidden: true })).toHaveCount(1)
})

for (const [edition, missing, offered] of [
  ['fennrow', 'Team wall', 'Change team'],
  // vasken shows the team's name, but has no screen to choose another team.
  ['vasken', 'Change team', 'Team wall'],
] as const) {
  test(`"${missing}" is no row of ${edition}, which lacks its screen`, async ({ page, start }) => {
    await start({ edition, member: 'full' })
    await openMore(page)
    await expect(button(page, offered)).toBeVisible()
    await expect(button(page, missing)).toHaveCount(0)
  })
}

test('a company with lite features has the shorter menu', async ({ page, start }) => {
  await start({ member: 'lite', edition: 'marvo' })
  await openMore(page)
  await expect(button(page, 'Team wall')).toBeVisible()
  await expect(page.getByRole('button', { name: /Change team|Coaching/ })).toHaveCount(0)
})

test('units, appearance and language show at once and outlast a reload', async ({
  page,
  start,
}) => {
  await start({ member: 'full', path: SETTINGS })
  for (const [row, choice] of [
    [/^Units/, 'Imperial (mi)'],
    [/^Appearance/, 'Dark'],
  ] as const) {
    await press(page, row)
    await page.getByRole('radio', { name: choice }).click()
    await expect(page.getByRole('radio', { name: choice })).toBeChecked()
    await goBack(page)
  }
  await press(page, /^English/)
  await page.getByRole('radio', { name: 'Français' }).click()
  await expect(heading(page, 'Langue')).toBeVisible()
  await expect(page.getByRole('radio', { name: 'Français' })).toBeChecked()

  await page.reload()
  await press(page, 'Retour', /^(Réglages|Paramètres)$/)
  await expect(page.getByRole('button', { name: /Impériales/ })).toBeVisible()
  await expect(page.getByRole('button', { name: /Sombre/ })).toBeVisible()
})

test('the switch for all costs one request, and the rows of the settings follow it', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: SETTINGS })
  await press(page, 'Notifications')
  const all = toggle(page, 'All notifications')
  const wasOn = await all.isChecked()
  await all.click()
  const keys = ['activity', 'challenges', 'news', 'teamMessage']
  await expect
    .poll(async () => (await onServer(services, members.full!)).client?.settings?.push)
    .toEqual(Object.fromEntries(keys.map(key => [key, !wasOn])))
  const saves = (await services.requests()).filter(
    ({ method, path }) => method === 'PUT' && path === `${ANN}/clients/${idOf('c', 1)}`,
  )
  expect(saves).toHaveLength(1)

  await toggle(page, 'Messages from my team').click()
  await goBack(page)
  await expect(toggle(page, 'Team messages')).toBeChecked({ checked: wasOn })
})

test('of quick presses, those on a neighbour and on the next "Back" count, too', async ({
  page,
  start,
}) => {
  await start({ member: 'full' })
  await openMore(page)
  await press(page, 'Settings', 'Notifications')
  await toggle(page, 'Activities').click()
  await toggle(page, 'Challenges').hover()
  // As phones do, this counts the second press as a part of a double one.
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })
  await expect(toggle(page, 'Activities')).not.toBeChecked()
  await expect(toggle(page, 'Challenges')).not.toBeChecked()

  await button(page, 'Back').last().dblclick({ delay: 100 })
  await expectRoute(page, 'moreMenuScreen')
})

test.describe('leaving', () => {
  const LEAVE = 'Leave or delete my account'
  const landing = /loginSignupScreen/

  test("logging out ends on the landing, also for the browser's Back", async ({ page, start }) => {
    await start({ member: 'full' })
    await openMore(page)
    await press(page, 'Settings', 'Log out')
    await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click()
    await expect(page).toHaveURL(landing)
    await page.goBack()
    await expect(page).toHaveURL(landing)
  })

  test('a refusal keeps the member, and the next try leaves the client', async ({
    page,
    services,
    start,
  }) => {
    await start({ member: 'full', path: SETTINGS })
    await services.arm(ANN, { method: 'DELETE', status: 500 })
    await press(page, LEAVE)
    await page.keyboard.press('Escape')
    await press(page, /^Leave \w+$/)
    await expect(errorMessage(page)).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await press(page, LEAVE, /^Leave \w+$/)
    await expect(page).toHaveURL(landing)
  })

  test('deleting the account is one request, told in order', async ({ page, services, start }) => {
    await start({ consent: { mixpanel: true }, member: 'full', path: SETTINGS })
    await press(page, LEAVE)
    await page.getByRole('link', { name: 'delete your whole account' }).click()
    await press(page, 'Delete my account')
    await expect(page).toHaveURL(landing)
    await expect(errorMessage(page)).toHaveCount(0)
    expect((await services.requests()).filter(({ method }) => method === 'DELETE')).toMatchObject([
      { path: ANN },
    ])
    await expect
      .poll(async () => (await tracked(services, /deletion/)).map(({ event }) => event))
      .toEqual([
        'Account deletion requested',
        'QX Account deletion requested',
        'Account deletion modal closed',
        'QX Account deletion confirmed',
      ])
  })

  test('a change of country counts only once the member is signed out', async ({ page, start }) => {
    const stored = () => page.evaluate(() => localStorage.getItem('countryStore'))
    await start({ member: 'full', path: SETTINGS })
    await press(page, /^Country/)
    await pick(page, { Country: 'Brazil' })
    await page.evaluate(() => {
      const { removeItem } = Storage.prototype
      Storage.prototype.removeItem = function (key) {
        if (key !== 'CREDENTIALS') return removeItem.call(this, key)
        Storage.prototype.removeItem = removeItem
        throw new Error('Refused')
      }
    })
    await press(page, 'CONTINUE')
    await expect(errorMessage(page)).toBeVisible()
    expect(await stored()).toBeNull()

    await press(page, 'CONTINUE')
    await expect(page).toHaveURL(landing)
    await expect.poll(stored).toBe('BR')
  })
})

// In morvish, the same page has no back button while it is a step of the onboarding.
for (const edition of ['fennrow', 'morvish']) {
  test(`a member of ${edition} without a group chooses one on the way to the leaderboard`, async ({
    page,
    start,
  }) => {
    await start({ edition, member: 'plain' })
    await openMore(page)
    await press(page, 'Leaderboard')
    await expect(page).toHaveURL(/selectGroup/i)
    await goBack(page)
    await expectRoute(page, 'moreMenuScreen')

    await press(page, 'Leaderboard')
    await pick(page, { 'Company or club': 'Light Club', Team: 'Morning Light' })
    await press(page, 'CONFIRM')
    await expectRoute(page, 'generalLeaderboardScreen')
  })
}

for (const outcome of ['authorized', 'denied', 'closed']) {
  test(`the question about quiet push messages ends as ${outcome}`, async ({
    members,
    page,
    services,
    start,
  }) => {
    await start({
      consent: { mixpanel: true },
      member: 'full',
      path: `app/tabChallengesScreen/challengeDetailsScreen?id=${idOf('d', 1)}&os=ios`,
    })
    await expect
      .poll(
        async () =>
          (await onServer(services, members.full!)).client?.information?.metadata
            ?.iOSPushAuthorization,
      )
      .toBe('authorized')
    await page.evaluate(() => device.setPushPermission(3))
    await press(page, 'Join the challenge', 'Confirm')
    await expect(heading(page, 'Don’t miss a thing')).toBeVisible()
    if (outcome === 'denied') await page.evaluate(() => device.setPushPermission(1))
    else await press(page, outcome === 'closed' ? 'Close' : 'Allow notifications')

    await expect(button(page, 'You are registered')).toBeVisible()
    await expect
      .poll(
        async () =>
          (await onServer(services, members.full!)).client?.information?.metadata
            ?.iOSPushAuthorization,
      )
      .toBe(outcome)
    await expect
      .poll(() => tracked(services, /^Push authorizations (?!viewed)/))
      .toMatchObject([
        { event: `Push authorizations ${outcome}`, properties: { isPaidChallenge: false } },
      ])
  })
}
