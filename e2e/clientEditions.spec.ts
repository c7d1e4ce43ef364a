import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import type * as Engine from '../src/engine/store'
import type { QelStore } from '../src/state'
import { complaintsOf } from './fixtures'
import { enterCode } from './joinSteps'
import { button, pick, expectRoute } from './locators'
import { expect, heading, home, test } from './members'
import { finish, membershipOf, skip } from './onboardingSteps'
import type { SimulatedDevice } from './simulatedDevice'

// Global variables that a test build offers in the browser's console.
declare const engine: typeof Engine
declare const store: QelStore
declare const device: SimulatedDevice

const tab = (page: Page, name: string) => page.getByRole('tab', { name })

const follow = (page: Page, link: string) => page.evaluate(each => device.openLink(each), link)

const editions = [
  ['dellin', 'ios', 'Home, Challenges, Articles, More'],
  ['pembly', 'android', 'Challenges, Home, Team, More'],
  ['corvid', 'ios', 'Home, Challenges, News, More'],
  ['yelk', 'android', 'Articles, Challenges, Home, Teams, More'],
  ['morvish', 'ios', 'Articles, Challenges, Home, Team, More'],
  ['ostrel', 'android', 'Articles, Challenges, Home, Teams, More'],
  ['jundle', 'ios', 'Rewards, Challenges, Home, Tips, More'],
  ['vasken', 'android', 'Articles, Challenges, Home, Team, More'],
  ['gallivo', 'ios', 'Challenges, Teams, Home, Articles, More'],
] as const

for (const [edition, system, captions] of editions) {
  test(`every tab of ${edition} opens`, async ({ page, start }) => {
    const complaints = complaintsOf(page)
    await start({ edition, member: 'full', path: `?os=${system}` })
    await expect(page.getByRole('tab')).toHaveText(captions.split(', '))
    await expect(home(page)).toHaveAttribute('aria-selected', 'true')
    for (const name of captions.split(', ')) {
      await tab(page, name).last().click()
      await expect(tab(page, name).last()).toHaveAttribute('aria-selected', 'true')
    }
    expect(complaints).toEqual([])
  })
}

test("yelk's form writes the entity", async ({ members, page, services, start }) => {
  await start({ edition: 'yelk', member: 'new' })
  await page.getByRole('combobox').selectOption({ label: 'Caldrin' })
  await button(page, 'CONFIRM').click()
  await button(page, 'Confirm').click()
  await expectRoute(page, 'onBoardingSelectGroupScreen')
  await expect
    .poll(async () => (await membershipOf(services, members.new!, 4)).metadata)
    .toMatchObject({ yelkEntity: 'Caldrin' })
})

test('jundle shows four pages and two boxes', async ({ page, start }) => {
  await start({ edition: 'jundle', member: 'new', path: '?os=ios' })
  for (const words of ['Run alone', 'Your watch', 'climb the podium', 'Swap your coins']) {
    await expect(page.getByText(words)).toBeVisible()
    await button(page, 'Next').click()
  }
  await expect(page.getByRole('checkbox')).toHaveCount(2)
  await button(page, 'Accept').click()
  await skip(page, 'onBoardingHealthScreen')
  await finish(page)
})

for (const who of ['a visitor', 'Ann']) {
  test(`${who} gets through gallivo's company code to the tabs`, async ({ page, start }) => {
    await start({ edition: 'gallivo', path: '?os=ios' })
    await button(page, 'Sign up').click()
    await enterCode(page, who === 'Ann' ? 'DEMO' : 'ALDER')
    const opening = page.waitForEvent('popup')
    await button(page, 'YES').click()
    const web = await opening
    if (who === 'Ann') {
      await web.getByRole('link', { name: 'I have an account' }).click()
      await web.getByRole('button', { name: /Ann Lee full/ }).click()
      return expect(home(page)).toBeVisible()
    }
    await web.getByLabel('First name').fill('Una')
    await web.getByLabel('Last name').fill('Hart')
    await web.getByLabel('E-mail').fill('una@alder.example')
    await web.getByRole('button', { name: 'Create the account' }).click()
    await pick(page, { Country: 'Alder France', Office: 'Nantes Office' })
    await button(page, 'CONTINUE').click()
    await button(page, 'CONFIRM').click()
    await skip(page, 'onBoardingHealthScreen')
    await finish(page)
  })
}

const rootStacks = [
  ['pembly', 'Articles', 'explorerScreen'],
  ['jundle', 'Team wall', 'teamFeedScreen'],
] as const

for (const [edition, entry, route] of rootStacks) {
  test(`${entry} of ${edition} opens over the tabs`, async ({ page, start }) => {
    await start({ edition, member: 'full' })
    await tab(page, 'More').click()
    const ways = [() => button(page, entry).click(), () => follow(page, `${edition}://${route}`)]
    for (const open of ways) {
      await open()
      await expectRoute(page, route)
      await button(page, 'Back').last().click()
      await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true')
      await expect(page.getByRole('tab', { name: 'More', includeHidden: true })).toHaveCount(1)
    }
  })
}

test('in vasken an answered consent closes, and can be changed', async ({ page, start }) => {
  await start({ edition: 'vasken', isConsentDue: true, member: 'full' })
  await button(page, 'Refuse all').click()
  await expect(home(page)).toBeVisible()
  await follow(page, 'vasken://cookiesPrivacyScreen')
  await expect(heading(page, 'Change your choice')).toBeVisible()
  await page.getByRole('switch', { name: 'Measurement' }).click()
  await button(page, 'Confirm').click()
  await expect(home(page)).toBeVisible()
})

test.describe("corvid's counter", () => {
  const clientId = idOf('c', 7)
  const TOTAL = `/rankings/clients/${clientId}/clients/leaderboard`
  const card = (page: Page) => page.getByTestId('global-counter')
  const answerWith = (services: LocalServices, score: number) =>
    services.arm(TOTAL, { method: 'GET', status: 200, body: { data: [{ points: { score } }] } })

  test('is asked for once, outlives a failure, and is loaded again on return', async ({
    page,
    services,
    start,
  }) => {
    await answerWith(services, 2_500_000)
    await start({ edition: 'corvid', member: 'full' })
    await expect(card(page)).toContainText('+ 2 millions')
    const asked = (await services.requests()).filter(
      ({ method, path }) => method === 'GET' && path.startsWith(TOTAL),
    )
    expect(asked).toHaveLength(1)

    await services.arm(TOTAL, { method: 'GET', status: 500 })
    await button(page, 'Refresh').click()
    await expect
      .poll(() => page.evaluate(() => store.getState().rankings.clientTotalError))
      .toBe(true)
    await expect(card(page)).toContainText('+ 2 millions')

    await answerWith(services, 3_000_000)
    await tab(page, 'More').click()
    await home(page).click()
    await expect(card(page)).toContainText('+ 3 millions')
  })

  test('neither ends another ranking load nor shows its rows', async ({
    page,
    services,
    start,
  }) => {
    await start({ edition: 'corvid', member: 'full' })
    await expect(card(page)).toBeVisible()
    for (const order of [
      ['clients', 'users'],
      ['users', 'clients'],
    ]) {
      const total = order[0] === 'users' ? 40 : 50
      await answerWith(services, total * 1000)
      await page.evaluate(
        ([id, types]) => {
          const { loadRanking, resetRanking } = engine.rankingsActions
          store.dispatch(resetRanking())
          for (const rankingType of types)
            store.dispatch(loadRanking({ clientId: id, rankingType }))
        },
        [clientId, order] as const,
      )
      await expect
        .poll(() => page.evaluate(() => store.getState().rankings.ranking.data?.[0]?.user))
        .toBeTruthy()
      await expect(card(page)).toContainText(`+ ${total} mille`)
    }
  })
})
