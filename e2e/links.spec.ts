import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import { buttonWith } from './locators'
import { expect, heading, home, openLink, test } from './members'

const CHALLENGE = 'app/tabChallengesScreen/challengeDetailsScreen?id=cross-the-bay'
const LEGACY = 'app/routing?screen=app%2Ftabs%2Fchallenges%2Fdetails&id=cross-the-bay'

/** Expects the challenge's page on top of its tab, where one press on "Back" closes it. */
const expectChallenge = async (page: Page) => {
  await expect(heading(page, 'Cross the bay')).toBeVisible()
  await expect(page).toHaveURL(
    /\/app\/tabChallengesScreen\/challengeDetailsScreen\?id=cross-the-bay$/,
  )
  await expect(page.getByRole('tablist', { includeHidden: true })).toHaveCount(1)
  await page.getByRole('button', { name: 'Back' }).click()
  await page.waitForTimeout(1000)
  await expect(heading(page, 'Cross the bay')).toBeHidden()
}

test.describe('a link to a challenge opens it once, over its tab', () => {
  for (const [form, link] of Object.entries({ plain: CHALLENGE, legacy: LEGACY })) {
    test(`at the launch, ${form}`, async ({ page, start }) => {
      await start({ member: 'full', path: link })
      await expectChallenge(page)
      await expect(heading(page, 'Challenges')).toBeVisible()
    })

    test(`on the tabs, ${form}`, async ({ page, start }) => {
      await start({ member: 'full' })
      await expect(home(page)).toBeVisible()
      await openLink(page, link)
      await expectChallenge(page)
    })
  }

  test('over a root screen', async ({ page, start }) => {
    await start({ member: 'full' })
    await expect(home(page)).toBeVisible()
    await openLink(page, 'profileScreen')
    await expect(heading(page, 'Ann Lee')).toBeVisible()
    await openLink(page, CHALLENGE)
    await expectChallenge(page)
  })

  for (const when of ['at the launch', 'later']) {
    test(`before signing in, ${when}`, async ({ members, page, start }) => {
      await start({ path: when === 'later' ? '' : CHALLENGE })
      await expect(page).toHaveURL(/loginStack/)
      if (when === 'later') await openLink(page, CHALLENGE)
      const { id, token } = members.full!
      await openLink(page, `?id=${id}&token=${token}`)
      await expectChallenge(page)
    })
  }

  test('during the onboarding', async ({ page, start }) => {
    await start({ member: 'new' })
    await expect(page.getByRole('button', { name: 'Accept' })).toBeVisible()
    await openLink(page, CHALLENGE)
    await page.getByRole('button', { name: 'Accept' }).click()
    await expect(page).toHaveURL(/onBoardingConnectAppsScreen/)
    await page.getByRole('button', { name: 'Skip' }).last().click()
    await expectChallenge(page)
  })

  for (const when of ['at the launch', 'later']) {
    test(`while the consent is due, ${when}`, async ({ page, start }) => {
      await start({
        isConsentDue: true,
        member: 'full',
        path: when === 'later' ? '' : CHALLENGE,
      })
      const refuse = page.getByRole('button', { name: 'Refuse all' })
      await expect(refuse).toBeVisible()
      if (when === 'later') await openLink(page, CHALLENGE)
      await refuse.click()
      await expectChallenge(page)
    })
  }
})

test('the browser leads back to the tabs and forth to the challenge', async ({ page, start }) => {
  await start({ member: 'full' })
  await expect(home(page)).toBeVisible()
  await openLink(page, CHALLENGE)
  await expect(heading(page, 'Cross the bay')).toBeVisible()
  await page.goBack()
  await expect(home(page)).toBeVisible()
  await expect(page).toHaveURL(/tabDashboardScreen$/)
  await page.goForward()
  await expect(heading(page, 'Cross the bay')).toBeVisible()
})

for (const [popUp, path, opener, confirm] of [
  ['a registration', `${CHALLENGE.split('?')[0]}?id=${idOf('d', 1)}`, /^Join the/, 'Confirm'],
  ['a redemption', `app/rewardDetailsScreen?id=${idOf('e', 1)}`, /^GET IT FOR/, 'CONFIRM'],
] as const) {
  test(`the pop-up of ${popUp} hides while a link shows another screen`, async ({
    page,
    start,
  }) => {
    await start({ member: 'full', path })
    await buttonWith(page, opener).click()
    await expect(buttonWith(page, confirm)).toBeVisible()
    await openLink(page, 'profileScreen')
    await expect(heading(page, 'Ann Lee')).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await page.getByRole('button', { name: 'Back' }).last().click()
    await expect(buttonWith(page, confirm)).toBeVisible()
  })
}

test('links that lead nowhere do nothing, and the next one still works', async ({
  members,
  page,
  start,
}) => {
  const warnings: string[] = []
  page.on('console', message => message.type() === 'warning' && warnings.push(message.text()))
  await start({ member: 'full' })
  await expect(home(page)).toBeVisible()
  const stored = () => page.evaluate(() => localStorage.getItem('CREDENTIALS'))
  const credentials = await stored()

  await openLink(page, `?id=${members.plain!.id}&token=${members.plain!.token}`)
  await openLink(page, `app/unknownScreen?secret=1&token=${members.plain!.token}`)
  await openLink(page, 'loginStack/loginSignupScreen')
  await openLink(page, 'app/routing?screen=app%2FJOIN')
  await page.waitForTimeout(500)
  await expect(home(page)).toBeVisible()
  expect(await stored()).toBe(credentials)
  expect(warnings).toEqual([
    'No screen for the link fennrow://app/unknownScreen',
    'No screen for the link fennrow://loginStack/loginSignupScreen',
    'No screen for the link fennrow://app/routing',
  ])
  await openLink(page, CHALLENGE)
  await expectChallenge(page)
})
