import type { Locator } from '@playwright/test'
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
  // Nine tenths of the width that it reads.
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
