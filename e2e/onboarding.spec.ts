import { complaintsOf } from './fixtures'
import { groupsOnServer, JOIN, joinError } from './joinSteps'
import { button, expectRoute } from './locators'
import { expect, heading, home, test } from './members'
import {
  APPS,
  finish,
  membershipOf,
  METADATA,
  NEWSLETTER,
  requestsTo,
  savesWith,
  SETTINGS,
  skip,
  typeAndPress,
} from './onboardingSteps'

const HEALTH = 'onBoardingHealthScreen'
const allEmails = { challenges: true, monthlyCalculation: true, newsletter: true, partners: true }

for (const [edition, os, steps] of [
  ['fennrow', 'android', [NEWSLETTER]],
  ['lottel', 'ios', [NEWSLETTER, HEALTH]],
] as const) {
  test(`skipping leads through ${edition} on ${os}, for good`, async ({
    members,
    page,
    services,
    start,
  }) => {
    await start({ edition, member: 'new', path: `?os=${os}` })
    for (const step of steps) await skip(page, step)
    await finish(page)
    await expect
      .poll(async () => (await membershipOf(services, members.new!)).metadata?.onboardedAtApp)
      .toMatch(/\.\d{3}Z$/)
    const { settings } = await membershipOf(services, members.new!)
    expect(settings?.email).toMatchObject({ newsletter: false, partners: false })
    await page.reload()
    await expect(home(page)).toBeVisible()
  })
}

for (const hasLoaded of [true, false]) {
  test(`accepting switches every e-mail on, with settings that ${hasLoaded ? 'have' : 'have not'} loaded`, async ({
    members,
    page,
    services,
    start,
  }) => {
    const cleo = members.new!
    const before = await membershipOf(services, cleo)
    if (!hasLoaded)
      await services.arm(`${SETTINGS}/${cleo.id}/clients/`, { method: 'GET', status: 500 })
    await start({ edition: 'brask', member: 'new' })
    await expect(button(page, 'Accept')).toBeVisible()
    const countLoads = async () =>
      (await requestsTo(services, 'GET', `/apps/users/${cleo.id}/apps`)).length
    const earlier = await countLoads()
    await button(page, 'Accept').dblclick()
    await expect.poll(countLoads).toBe(earlier + 1)
    await finish(page)
    await expect
      .poll(() => membershipOf(services, cleo))
      .toMatchObject({
        metadata: { onboardedAtApp: expect.any(String) },
        settings: { ...before.settings, email: allEmails },
      })
    expect(await savesWith(services, SETTINGS, '"partners":true')).toHaveLength(1)
    expect(await savesWith(services, METADATA, 'onboardedAtApp')).toHaveLength(1)
  })
}

test('as the last step the newsletter opens the tabs, whatever the server says', async ({
  members,
  page,
  services,
  start,
}) => {
  await start({ edition: 'dellin', member: 'new' })
  await skip(page, APPS)
  await expectRoute(page, NEWSLETTER)
  await services.arm(SETTINGS, { method: 'PUT', delay: 1000 })
  await services.arm(METADATA, { method: 'PUT', status: 500 })
  await button(page, 'Accept').click()
  await expect(home(page)).toBeVisible()
  await expect
    .poll(async () => (await requestsTo(services, 'PUT', METADATA)).at(-1)?.status)
    .toBe(500)
  expect((await membershipOf(services, members.new!, 5)).settings?.email).toEqual(allEmails)
  await expect(home(page)).toBeVisible()
})

test('a tracker that is allowed leads on; one that is refused does not', async ({
  members,
  page,
  start,
}) => {
  const complaints = complaintsOf(page)
  await start({ edition: 'dellin', member: 'new' })
  const pairingPage = page.frameLocator('iframe')
  await button(page, 'Tracker Two').click()
  await pairingPage.getByRole('button', { name: 'Refuse' }).click()
  await expect.poll(() => complaints).toContain('Error on pairing trackertwo')
  expect(page.url() + complaints.join()).not.toContain(members.new!.token)
  await button(page, 'Close').click()
  await expectRoute(page, APPS)

  await button(page, 'Tracker One').click()
  await pairingPage.getByRole('button', { name: 'Allow' }).click()
  await expectRoute(page, NEWSLETTER)
  await expect(button(page, 'Accept')).toBeVisible()

  await start({ edition: 'dellin', member: 'new' })
  await page.getByRole('button', { name: 'Tracker One Connected' }).click()
  await skip(page, APPS)
  await expectRoute(page, NEWSLETTER)
})

test('an app that cannot be connected names one that can', async ({ page, start }) => {
  await start({ member: 'new', path: `onBoardingStack/${APPS}?os=ios` })
  await expect(page.getByRole('button', { name: /Ring|Watch/ })).toHaveText([
    'New Ring',
    'Old Watch',
  ])
  for (let opening = 0; opening < 2; opening++) {
    await button(page, 'Old Watch').click()
    await expect(page.getByText('Send your activities to Health')).toBeVisible()
    await button(page, 'Keep me informed').click()
    await expect(button(page, 'Keep me informed')).toBeDisabled()
    await button(page, 'Close').last().click()
    await expect(heading(page, 'Old Watch')).toBeHidden()
  }
})

test('a licence leads to its club', async ({ members, page, services, start }) => {
  await start({ edition: 'lottel', member: 'plain', path: 'onBoardingTeamStack' })
  await expect(button(page, 'I HAVE A LICENCE')).toBeVisible()
  await expect(button(page, 'GET AN E-LICENCE')).toBeHidden()
  for (const name of ['I HAVE A LICENCE', 'NEXT', "LET'S GO"]) await button(page, name).click()
  await expect(page.getByRole('textbox', { name: 'First name' })).toHaveValue('Eve')
  const lookUp = (number: string) => typeAndPress(page, 'Licence number', number, 'CONTINUE')

  await lookUp('9')
  await expect(page.getByText('We could not confirm this licence')).toBeVisible()
  await expect(button(page, 'CONTACT US')).toBeHidden()
  await button(page, 'BACK').click()
  await lookUp('2')
  await expect(button(page, 'CONTACT US')).toBeVisible()
  await button(page, 'BACK').click()
  await lookUp('1')

  await services.arm(JOIN, { method: 'POST', status: 500 })
  await button(page, 'JOIN').click()
  await expect(joinError(page)).toBeVisible()
  await expect(heading(page, 'Your club is Swim Club')).toBeVisible()

  await services.arm(`/users/users/${members.plain!.id}`, { method: 'GET', status: 500 })
  await button(page, 'JOIN').click()
  await expectRoute(page, 'generalLeaderboardScreen')
  expect(await groupsOnServer(services, members.plain!)).toEqual(['Swim Club'])
  await button(page, 'Back').click()
  await expect(home(page)).toBeVisible()
})

test('the licence form closes to the More tab', async ({ page, start }) => {
  await start({
    edition: 'lottel',
    member: 'plain',
    path: 'onBoardingTeamStack/onBoardingTeamLottelScreen',
  })
  await button(page, 'Close').click()
  await expect(page.getByRole('tab', { name: 'More', selected: true })).toBeVisible()
})
