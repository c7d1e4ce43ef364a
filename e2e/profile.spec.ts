import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import { buttonWith } from './locators'
import { expect, heading, home, test } from './members'
import type { SimulatedDevice } from './simulatedDevice'

declare const device: SimulatedDevice

const annsBadges = (page: Page) => heading(page, '41 challenge badges')

test('a new picture shows at once, and a failed upload leaves the old one', async ({
  members,
  page,
  services,
  start,
}) => {
  const choose = async () => {
    const chooser = page.waitForEvent('filechooser')
    await buttonWith(page, 'Choose from my photos').click()
    await (await chooser).setFiles('src/assets/img/laurel.png')
  }
  await start({ member: 'full', path: 'profileScreen' })
  const avatar = page.getByLabel('Change my profile picture')
  const picture = avatar.locator('img')
  await expect(picture).toHaveAttribute('src', /ann/)

  await services.arm(`/core/v3/users/${members.full!.id}/upload`, { status: 500 })
  await avatar.click()
  await choose()
  await expect(page.getByText('Something went wrong').last()).toBeVisible()
  await expect(picture).toHaveAttribute('src', /ann/)
  await choose()
  await expect(picture).toHaveAttribute('src', /avatars\/a0+1-/)

  const editor = page.waitForEvent('popup')
  await buttonWith(page, 'Edit my profile').click()
  await expect((await editor).getByLabel('First name')).toHaveValue('Ann')
})

test('all badges have a screen, and each leads to its challenge', async ({
  page,
  services,
  start,
}) => {
  await start({ edition: 'marvo', member: 'full' })
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => device.openLink('marvo://profileScreen'))
  await expect(annsBadges(page)).toBeVisible()
  await buttonWith(page, 'Show more').last().click()
  const last = buttonWith(page, 'Ten days, round 38')
  await expect(last).toBeVisible()
  const skips = (await services.requests())
    .filter(({ path }) => path.endsWith('/badges'))
    .map(({ query }) => (query as { skip?: string }).skip)
  expect(skips.filter(Number)).toEqual(['16', '32'])

  await last.click()
  await expect(page.getByText('Twenty points in ten days.').first()).toBeVisible()
  await buttonWith(page, 'Back').click()
  await expect(home(page)).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Challenges' }).click()
  await expect(page).toHaveURL(/challengesListScreen/)
  await expect(page.getByText('Twenty points in ten days.')).toHaveCount(0)
})

test("a profile has its own badges again after another member's", async ({
  members,
  page,
  services,
  start,
}) => {
  // Lucie has been active today, so she is ranked even on the first day of a month.
  const lucie = idOf('a', 38)
  await start({ edition: 'marvo', member: 'full', path: 'profileScreen' })
  await expect(annsBadges(page)).toBeVisible()
  await services.arm(`/core/v3/users/${lucie}/challenges/badges`, { delay: 1500, times: 2 })
  await buttonWith(page, /Harbour Runners/).click()
  const asked = page.waitForRequest(new RegExp(`${lucie}/challenges/badges`))
  await page
    .getByText(/^Lucie F/)
    .first()
    .click()
  await asked
  await buttonWith(page, 'Back').click()
  await expect(page).toHaveURL(/generalLeaderboard/)
  await buttonWith(page, 'Back').click()
  await expect(annsBadges(page)).toBeVisible()

  const femi = members.private!.id
  await start({ edition: 'marvo', member: 'full', path: `badgesScreen?userId=${femi}` })
  await expect(page.getByText('Femi keeps this profile private.')).toBeVisible()
})
