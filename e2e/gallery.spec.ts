import { complaintsOf, expect, test } from './fixtures'
import { unreadableTexts } from './unreadableTexts'

test('the gallery shows every drawing whole and complains of nothing', async ({
  application,
  page,
}) => {
  const complaints = complaintsOf(page)
  await page.goto(`${application}/?gallery`)
  const drawings = page.getByTestId(/^drawing-/)
  await expect(drawings.first()).toBeVisible()
  expect(await drawings.count()).toBeGreaterThan(130)

  const spilling = await drawings.evaluateAll(elements =>
    elements
      .filter(element =>
        [...element.querySelectorAll('path, circle, rect')].some(shape => {
          const box = shape.closest('svg')!.getBoundingClientRect()
          const { left, top, right, bottom } = shape.getBoundingClientRect()
          return (
            left < box.left - 0.5 ||
            top < box.top - 0.5 ||
            right > box.right + 0.5 ||
            bottom > box.bottom + 0.5
          )
        }),
      )
      .map(element => element.dataset.testid),
  )
  // The white background of this drawing is meant to be larger than its box.
  expect(spilling).toEqual(['drawing-Logout'])
  expect(complaints).toEqual([])
})

test('one section opens alone, and dark mode recolours it at once', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=icons`)
  await expect(page.getByTestId('gallery-section')).toHaveCount(1)

  const heart = page.getByTestId('drawing-Heart').locator('path').first()
  const medal = page.getByTestId('drawing-Gold').locator('path').nth(1)
  const before = [await heart.getAttribute('fill'), await medal.getAttribute('fill')]
  await page.getByRole('switch', { name: 'Dark' }).click()
  await expect(heart).not.toHaveAttribute('fill', before[0]!)
  await expect(medal).toHaveAttribute('fill', before[1]!)
})

test('the texts of an empty list can be read, in light and in dark', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=empty-lists`)
  await expect(page.getByText('Nothing here yet').first()).toBeVisible()
  const unreadable = async () =>
    (await page.evaluate(unreadableTexts)).filter(text => /^(Nothing|New things)/.test(text))
  expect(await unreadable()).toEqual([])
  await page.getByRole('switch', { name: 'Dark' }).click()
  await expect.poll(unreadable).toEqual([])
})

test('a share leaves the link in the clipboard where the browser has no share sheet', async ({
  application,
  context,
  page,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto(`${application}/?gallery=controls`)
  await page.getByRole('button', { name: 'Share' }).first().click()
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toContain('/challenges/details/spring')
})

test('the header turns opaque as its page scrolls, with one button of each kind', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=header`)
  const title = page.getByText('My profile')
  const opacity = () =>
    title.evaluate(text => Number(getComputedStyle(text.parentElement!).opacity))
  await expect.poll(opacity).toBe(0)
  await expect(page.getByRole('button', { name: 'Settings' })).toHaveCount(1)

  await page.getByText('Scroll: the header').last().hover()
  await page.mouse.wheel(0, 80)
  await expect.poll(opacity).toBe(0.5)
  await page.mouse.wheel(0, 200)
  await expect.poll(opacity).toBe(1)
})

test('a switch shows what its caller says, whatever it is moved to', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=controls`)
  const [free, fixed] = ['Notifications', 'Always on'].map(name =>
    page.getByRole('switch', { name }),
  )
  await free!.click()
  await fixed!.click()
  await expect(free!).not.toBeChecked()
  await expect(fixed!).toBeChecked()
})

test('dark mode reaches pieces that draw only when an input changes', async ({
  application,
  page,
}) => {
  await page.goto(`${application}/?gallery=feed-rows`)
  const runner = page.locator('path').first()
  const white = await runner.getAttribute('fill')
  await page.getByRole('switch', { name: 'Dark' }).click()
  await expect(runner).not.toHaveAttribute('fill', white!)
})
