import { idOf } from '../local-services/data/sample'
import { enterCode, groupsOnServer, JOIN } from './joinSteps'
import { button, picker, pick, expectRoute } from './locators'
import { expect, heading, test } from './members'
import {
  APPS,
  finish,
  membershipOf,
  METADATA,
  NEWSLETTER,
  requestsTo,
  savesWith,
  skip,
  typeAndPress,
} from './onboardingSteps'

const SLIDER = 'onBoardingPageSliderScreen'
const FORM = 'onBoardingChangeUserSettingsFormScreen'

test.describe('corvid', () => {
  test('a known address passes without a question', async ({ members, page, services, start }) => {
    await start({ edition: 'corvid', member: 'new' })
    for (const title of ['Get moving', 'Gather energy', 'Take up challenges']) {
      await expect(heading(page, title)).toBeVisible()
      await button(page, 'Next').click()
    }
    await skip(page, NEWSLETTER)
    await finish(page)
    expect(await groupsOnServer(services, members.new!)).toEqual(['Demo Company'])
  })

  test('only an address whose join has worked is stored', async ({
    members,
    page,
    services,
    start,
  }) => {
    await services.arm('/federation/whitelisteddomains', { status: 200, body: { status: 'KO' } })
    await start({ edition: 'corvid', member: 'new' })
    const error = page.getByText('We could not confirm this address')
    const check = (address: string) =>
      typeAndPress(page, 'Work e-mail address', address, 'Continue')
    await services.arm(JOIN, { method: 'POST', status: 500 })
    for (const address of ['cleo@else.example', 'cleo@lost.example', 'cleo@demo.example']) {
      await button(page, 'YES').click()
      await expect(button(page, 'Continue')).toBeVisible()
      await expect(error).toBeHidden()
      await check(address)
      await expect(error).toBeVisible()
      await button(page, 'Back').click()
      await expect(error).toBeHidden()
    }
    expect(await savesWith(services, METADATA, '"email"')).toEqual([])

    await button(page, 'YES').click()
    await check('work@demo.example')
    await expectRoute(page, SLIDER)
    await expect(page.getByText('Get moving')).toHaveCount(1)
    await expect(page.getByRole('progressbar', { includeHidden: true })).toHaveCount(0)
    await expect
      .poll(async () => (await membershipOf(services, members.new!, 7)).metadata)
      .toMatchObject({ email: 'work@demo.example' })
  })

  test('a join that takes too long does not hold the member up', async ({
    page,
    services,
    start,
  }) => {
    await services.arm(JOIN, { method: 'POST', delay: 'forever' })
    await page.clock.install()
    await start({ edition: 'corvid', member: 'new' })
    await expect.poll(() => requestsTo(services, 'POST', JOIN)).toHaveLength(1)
    await page.clock.runFor(30_000)
    await expect(button(page, 'NO')).toBeVisible()
    await button(page, 'NO').click()
    await expect(heading(page, 'Get moving')).toBeVisible()
  })

  test('where a group is required, the end without one is the first step', async ({
    members,
    page,
    services,
    start,
  }) => {
    await services.arm('/federation/whitelisteddomains', { status: 500, times: 9 })
    await page.route(`**/v3/clients/${idOf('c', 7)}*`, async route => {
      const { pathname, search } = new URL(route.request().url())
      const response = await route.fetch({ url: services.url + pathname + search })
      const body = (await response.text()).replace(
        '"groupRestriction":false',
        '"groupRestriction":true',
      )
      await route.fulfill({ response, body })
    })
    await start({ edition: 'corvid', member: 'new' })
    await button(page, 'NO').click()
    for (let slide = 0; slide < 3; slide++) await button(page, 'Next').click()
    await skip(page, NEWSLETTER)
    await skip(page, APPS)
    await expectRoute(page, 'onBoardingUserTypeCheckingScreen')
    await button(page, 'NO').click()
    await expect(heading(page, 'Get moving')).toBeVisible()
    await expect
      .poll(async () => (await membershipOf(services, members.new!, 7)).metadata?.onboardedAtApp)
      .toBeTruthy()
  })
})

for (const [reload, fault] of [
  ['slow', { delay: 1000 }],
  ['failing', { status: 500 }],
] as const) {
  test(`vasken keeps boxes, group and card with a ${reload} reload`, async ({
    members,
    page,
    services,
    start,
  }) => {
    const cleo = members.new!
    await start({ edition: 'vasken', member: 'new' })
    await expect(page.getByRole('checkbox', { name: 'News' })).toBeChecked()
    await expect(page.getByRole('checkbox', { name: 'partners' })).not.toBeChecked()
    await button(page, 'Accept').click()

    const join = (card: string) => typeAndPress(page, 'Card number', card, 'JOIN MY TEAM')
    await join('9000000000000')
    await expect(page.getByText('We could not confirm this card')).toBeVisible()
    await expect(button(page, 'JOIN MY TEAM')).toBeDisabled()
    await join('2000000000000')
    await expect(page.getByText('has no team yet')).toBeVisible()
    expect(await requestsTo(services, 'POST', JOIN)).toEqual([])

    await services.arm(`/users/users/${cleo.id}`, { method: 'GET', ...fault })
    await join('1000000000000')
    await finish(page)
    await expect
      .poll(() => membershipOf(services, cleo))
      .toMatchObject({
        metadata: { cardNumber: '1000000000000', onboardedAtApp: expect.any(String) },
        settings: { email: { challenges: true, newsletter: true, partners: false } },
      })
    expect(await groupsOnServer(services, cleo)).toEqual(['Swim Club'])
  })
}

test('pembly asks the questions of its client once', async ({ members, page, services, start }) => {
  await start({ edition: 'pembly', member: 'new' })
  await page.getByRole('checkbox', { name: 'News' }).click()
  await page.getByRole('checkbox', { name: 'partners' }).click()
  await skip(page, 'onBoardingCustomNewslettersScreen')
  await expectRoute(page, 'onBoardingSelectGroupScreen')
  await expect
    .poll(async () => (await membershipOf(services, members.new!, 6)).settings?.email)
    .toEqual({ challenges: false, monthlyCalculation: false, newsletter: false, partners: true })

  const openForm = () =>
    start({ edition: 'pembly', member: 'new', path: `onBoardingStack/${FORM}` })
  await openForm()
  await expect(button(page, 'CONFIRM')).toBeDisabled()
  await pick(page, { 'Your office': 'Leeds' })
  await button(page, 'CONFIRM').click()
  await expectRoute(page, APPS)
  await expect
    .poll(async () => (await membershipOf(services, members.new!, 6)).metadata)
    .toMatchObject({ office: 'LBA' })
  expect(await savesWith(services, METADATA, '"office"')).toHaveLength(1)
  await openForm()
  await expectRoute(page, APPS)
})

test('ostrel writes division and site together', async ({ members, page, services, start }) => {
  await start({ edition: 'ostrel', member: 'new' })
  await enterCode(page, 'DEMO')
  await button(page, 'YES').click()
  await pick(page, { 'Your division': 'Hotel&Spa' })
  await expect(button(page, 'CONFIRM')).toBeDisabled()
  await picker(page, 'Your site or country').selectOption({ index: 1 })
  await button(page, 'CONFIRM').click()
  await expect(page.getByText('You will take part for Hotel&Spa.')).toBeVisible()
  await button(page, 'Confirm').click()
  await expectRoute(page, 'onBoardingAndroidTrackerScreen')
  await expect
    .poll(async () => (await membershipOf(services, members.new!, 4)).metadata)
    .toMatchObject({ country: 'VLB', entity: 'Hotel&Spa' })
  expect(await savesWith(services, METADATA, '"entity"')).toHaveLength(1)
})
