import type { Page } from '@playwright/test'
import { idOf } from '../local-services/data/sample'
import type { LocalServices } from '../local-services/testServer'
import { complaintsOf, holdRequests } from './fixtures'
import { buttonWith } from './locators'
import { expect, heading, home, openLink, test } from './members'

const SHOES = idOf('e', 1)
const MINE = '/core/v3/rewards/users'
const pageOf = (number: number) => `app/rewardDetailsScreen?id=${idOf('e', number)}`
const dialog = (page: Page) => page.getByRole('dialog')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const balance = async (page: Page) =>
  Number((await page.getByTestId('coins-balance').innerText()).replace(/\D/g, ''))
const count = async (services: LocalServices, part: string) =>
  (await services.requests()).filter(({ path }) => path.includes(part)).length

const confirm = async (page: Page) => {
  // The second click neither presses the dialog that comes up under it, nor selects its text.
  await buttonWith(page, /^GET IT FOR/).dblclick()
  expect(await page.evaluate(() => String(getSelection()))).toBe('')
  await buttonWith(page, 'CONFIRM').dblclick()
}

test('Ann redeems the shoes, copies the code and finds it again', async ({
  context,
  page,
  services,
  start,
}) => {
  const complaints = complaintsOf(page)
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await start({ member: 'full' })
  await tab(page, 'Rewards').click()
  await expect(
    page.getByTestId('rewards-all').getByRole('button').filter({ hasText: /./ }),
  ).toContainText([
    /running shoes100$/,
    /Massage after a race/,
    /Two rowing lessons at the café pier/,
    /gogglesNo longer/,
    /Trail race entryNo longer/,
    /city bikeYou need 100,000/,
    /cereal barsRedeemed/,
    /Early entryFrom \d\d\/\d\d/,
    /yoga30$/,
  ])
  await expect(page.getByText('For the organisers')).toHaveCount(0)
  expect(await count(services, '/search/')).toBe(1)
  const before = await balance(page)

  await buttonWith(page, /running shoes/).click()
  await confirm(page)
  await buttonWith(page, 'NORTH-1003').click()
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('NORTH-1003')
  // The dialog handles keys only once it has opened.
  await expect(dialog(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await buttonWith(page, /^REDEEMED/).click()
  const website = context.waitForEvent('page')
  await dialog(page).getByRole('button', { name: 'Visit website' }).click()
  await expect(await website).toHaveURL(/partners\/northwind/)
  await (await website).close()

  await buttonWith(page, 'Back').click()
  await expect(buttonWith(page, /running shoes/)).toContainText('Redeemed')
  await expect(page.getByTestId('coins-balance')).toHaveCount(1)
  await expect.poll(() => balance(page)).toBe(before - 100)
  await tab(page, 'My rewards').click()
  await buttonWith(page, 'VIEW CODE').first().click()
  await expect(dialog(page)).toContainText('NORTH-1003')
  expect(await count(services, '/redeem')).toBe(1)
  expect(complaints).toEqual([])
})

test('a redemption that the browser repeats ends on the voucher', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full', path: pageOf(1) })
  await services.arm(`/core/rewards/${SHOES}/redeem`, { lost: true })
  await confirm(page)
  await expect(dialog(page)).toContainText('NORTH-1003')
})

test('a code that was paid for in vain comes with the next confirmation', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await tab(page, 'Rewards').click()
  await buttonWith(page, /running shoes/).click()
  await expect.poll(() => count(services, MINE)).toBe(2)
  await services.arm(`/core/rewards/${SHOES}/redeem`, { cut: true })
  await services.arm(MINE, { status: 500 })
  await confirm(page)
  await expect(heading(page, 'Reward unavailable')).toBeVisible()
  await buttonWith(page, 'OK').click()

  // Neither the coins nor the reward can be read again, and the dialog is closed meanwhile.
  const release = await holdRequests(page, new RegExp(MINE))
  await services.arm('/stats', { delay: 'forever' })
  await services.arm(`/core/rewards/${SHOES}`, { status: 500 })
  await confirm(page)
  // The dialog handles keys only once it has opened.
  await expect(dialog(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(dialog(page)).toHaveCount(0)
  release()
  await buttonWith(page, /^(GET IT FOR|REDEEMED)/).click()
  await expect(dialog(page)).toContainText('NORTH-1003')
  expect(await count(services, '/redeem')).toBe(1)
})

test('links change the reward; the last code stays in reach; a ticket opens its PDF', async ({
  context,
  page,
  start,
}) => {
  await start({ member: 'full', path: pageOf(17) })
  await confirm(page)
  await buttonWith(page, 'Close').click()
  await buttonWith(page, /^REDEEMED/).click()
  await expect(dialog(page)).toContainText('LASTL-1003')

  await openLink(page, pageOf(9))
  await expect(heading(page, 'Ticket for two')).toBeVisible()
  await expect(dialog(page)).toHaveCount(0)
  await confirm(page)
  const pdf = context.waitForEvent('request', request => request.url().endsWith('.pdf'))
  await buttonWith(page, 'Download the PDF').click()
  expect((await pdf).url()).toContain(`/core/rewards/${idOf('e', 9)}/pdf/MUSEU-1004.pdf`)

  await openLink(page, pageOf(999))
  await expect(buttonWith(page, 'Try again')).toBeVisible()
  await buttonWith(page, 'Back').click()
  await expect(heading(page, 'Rewards')).toBeVisible()
})

test('a failed search can be tried again, a slow one arrives, a later failure keeps the grid', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await expect(home(page)).toBeVisible()
  await services.arm('/search', { status: 500 })
  await tab(page, 'Rewards').click()
  await expect(buttonWith(page, 'Try again')).toBeVisible()
  await services.arm('/search', { delay: 2500 })
  await buttonWith(page, 'Try again').click()
  await expect(buttonWith(page, /running shoes/)).toBeVisible()
  await services.arm('/search', { status: 500 })
  await buttonWith(page, 'Refresh').click()
  await expect.poll(() => count(services, '/search/')).toBe(3)
  await expect(buttonWith(page, /running shoes/)).toBeVisible()

  const hits = Array.from({ length: 1000 }, (_, id) => ({
    _id: `r${id}`,
    title: `Tile ${id}`,
    value: 5,
  }))
  await services.arm('/search', { body: { results: [{ hits }] } })
  await tab(page, 'Gear').click()
  await expect(buttonWith(page, /^Tile 12 /)).toBeAttached()
  expect(await buttonWith(page, /^Tile/).count()).toBeLessThan(60)
})
