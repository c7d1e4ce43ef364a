import { expect, home, test } from './members'

const LATER_SCREENS = /\/laterScreens-\w+\.js$/

test('the chunks share next to nothing, since every start would load that', async ({
  application,
  request,
}) => {
  const html = await (await request.get(application)).text()
  const [common] = /[^"]+__common-\w+\.js/.exec(html) ?? []
  const code = common ? await (await request.get(application + common)).text() : ''
  expect(code.length).toBeLessThan(30_000)
})

test('a signed-in start does without the other screens, and fetches them afterwards', async ({
  page,
  start,
}) => {
  await page.route(LATER_SCREENS, () => {})
  const fetchedAhead = page.waitForRequest(LATER_SCREENS)
  await start({ member: 'full' })
  await expect(home(page)).toBeVisible()
  await fetchedAhead
})

test('a tab whose code is refused says so, and its retry opens it', async ({ page, start }) => {
  await page.route(LATER_SCREENS, route => route.fulfill({ status: 503 }))
  await start({ member: 'full' })
  await page.getByRole('tab', { name: 'More' }).click()
  const failure = page.getByText('Something went wrong')
  await expect(failure).toBeVisible()

  let letThrough = () => {}
  const wait = new Promise<void>(resolve => (letThrough = resolve))
  await page.route(LATER_SCREENS, route => wait.then(() => route.continue()))
  await page.getByRole('button', { name: 'Try again' }).click()
  const spinner = page.getByRole('progressbar', { name: 'Loading' })
  await expect(spinner).toBeVisible()
  letThrough()
  await expect(page.getByRole('heading', { name: /more/i })).toBeVisible()
  await expect(failure).toHaveCount(0)
})
