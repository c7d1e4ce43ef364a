import type { Locator } from '@playwright/test'
import { buttonWith, expectRoute } from './locators'
import { expect, test } from './members'

test.use({ viewport: { width: 1280, height: 800 } })

const edgesOf = (element: Locator) =>
  expect.poll(async () => {
    const box = await element.boundingBox()
    return box && [box.x, box.x + box.width].map(Math.round)
  })

const COLUMN = [425, 855]

test('the tabs stand in a centred column, and fill a narrow window', async ({ page, start }) => {
  await start({ member: 'full' })
  await edgesOf(page.getByRole('tablist')).toEqual(COLUMN)
  await page.setViewportSize({ width: 460, height: 800 })
  await edgesOf(page.getByRole('tablist')).toEqual([0, 460])
})

test('a pop-up and a short message keep to the column', async ({ application, page }) => {
  await page.goto(`${application}/?gallery=modals`)
  await page.getByRole('button', { name: 'Bottom' }).click()
  await edgesOf(page.getByTestId('modal-backdrop')).toEqual(COLUMN)
  // The modal's content is nine tenths as wide as the column.
  await edgesOf(page.getByTestId('modal-content')).toEqual([447, 834])

  await page.goto(`${application}/?gallery=short-messages`)
  await page.getByRole('button', { name: 'Show one' }).click()
  await edgesOf(page.getByRole('status')).toEqual(COLUMN)
})

test('the tooltip marks the tab that it speaks of', async ({ page, start }) => {
  await start({ edition: 'brask', member: 'ready' })
  const mark = await page
    .getByRole('button', { name: /Begin here/ })
    .last()
    .boundingBox()
  const tab = await page.getByRole('tab', { name: 'Challenges' }).boundingBox()
  expect(mark!.x + mark!.width / 2).toBeCloseTo(tab!.x + tab!.width / 2, -1)
})

/** Drags sideways, from the middle of the element. */
const drag = async (grabbed: Locator, distance: number) => {
  const { height, width, x, y } = (await grabbed.boundingBox())!
  const { mouse } = grabbed.page()
  await mouse.move(x + width / 2, y + height / 2)
  await mouse.down()
  await mouse.move(x + width / 2 + distance, y + height / 2 + 3, { steps: 5 })
  await mouse.up()
}

test('the mouse turns the pages of the landing, by a drag and by their dots', async ({
  page,
  start,
}) => {
  await start({ edition: 'brask' })
  const first = page.getByText('Take up challenges, alone or together')
  const second = page.getByText('Turn your efforts into rewards')
  await drag(first, -120)
  await expect(second).toBeInViewport({ ratio: 1 })
  // Too short a drag leaves the page where it is.
  await drag(second, 30)
  await expect(second).toBeInViewport({ ratio: 1 })
  await drag(second, 120)
  await expect(first).toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: '6/6' }).click()
  await expect(page.getByText('Ready? Your first steps await')).toBeInViewport({ ratio: 1 })
})

test('a drag moves a list of cards and opens none, and a press still does', async ({
  page,
  start,
}) => {
  await start({ member: 'full' })
  const next = buttonWith(page, /^Three hundred points/)
  await expect(next).not.toBeInViewport({ ratio: 0.1 })
  await drag(buttonWith(page, /^Cross the bay/), -300)
  await expect(next).toBeInViewport({ ratio: 0.8 })
  await expectRoute(page, 'tabDashboardScreen')
  await next.click()
  await expectRoute(page, 'challengeDetailsScreen')

  await start({ member: 'full', path: 'app/tabRewardsScreen' })
  const reward = buttonWith(page, /running shoes/)
  await drag(reward, 60)
  await expectRoute(page, 'rewardsListScreen')
  await reward.click()
  await expectRoute(page, 'rewardDetailsScreen')
})
