import type { Page } from '@playwright/test'
import { countLoads, expect, home, test } from './members'

const logInAs = async (page: Page, name: RegExp) => {
  const opening = page.waitForEvent('popup')
  await page.getByRole('button', { name: /log in/i }).click()
  const login = await opening
  const closing = login.waitForEvent('close')
  await login.getByRole('button', { name }).click()
  await closing
}

/** Returns a function for all console messages of the page, and every URL that it has had. */
const listen = (page: Page) => {
  const said: string[] = []
  page.on('console', message => said.push(message.text()))
  page.on('framenavigated', frame => said.push(frame.url()))
  return async () => [
    ...said,
    ...(await page.evaluate(() =>
      (window as unknown as { navigation: { entries: () => { url: string }[] } }).navigation
        .entries()
        .map(({ url }) => url),
    )),
  ]
}

test('a member signs in on the web, and stays on the same screen after a reload', async ({
  page,
  services,
  start,
}) => {
  const hear = listen(page)
  await start()
  await expect(page).toHaveURL(/loginSignupScreen/)
  await logInAs(page, /Ann Lee full/)
  await page.getByRole('tab', { name: 'More' }).click()
  const settings = page.getByRole('heading', { name: 'Settings' })
  await page.getByRole('button', { name: 'Settings' }).click()
  await expect(settings).toBeVisible()
  expect((await countLoads(services)).member).toBe(1)

  await services.forgetRequests()
  await page.reload()
  await expect(settings).toBeVisible()
  await page.waitForTimeout(1000)
  expect(await countLoads(services)).toEqual({ member: 1, client: 1 })
  expect((await hear()).filter(text => /tok-|token/.test(text))).toEqual([])
})

test('a double press opens one login, and opens another once that is closed', async ({
  context,
  page,
  start,
}) => {
  await start()
  const open = async () => {
    const opening = page.waitForEvent('popup')
    await page.getByRole('button', { name: /log in/i }).dblclick({ delay: 100 })
    return opening
  }
  const login = await open()
  await expect(login.getByRole('heading', { name: 'Log in' })).toBeVisible()
  expect(context.pages()).toEqual([page, login])
  await login.close()
  await open()
})

test.describe('in a browser on a phone', () => {
  test.use({ hasTouch: true, isMobile: true })

  test('another tap opens a new login in place of the last', async ({ context, page, start }) => {
    await start()
    const opening = page.waitForEvent('popup')
    await page.getByRole('button', { name: /log in/i }).tap()
    await opening
    await logInAs(page, /Ann Lee full/)
    await expect(home(page)).toBeVisible()
    expect(context.pages()).toEqual([page])
  })
})

test('a new member lands in the onboarding', async ({ page, start }) => {
  await start()
  await logInAs(page, /new/)
  await expect(page).toHaveURL(/onBoardingStack/)
})

test('a login whose load gets no answer goes on by itself', async ({ page, services, start }) => {
  await start()
  await services.arm('/users/users/', { method: 'GET', status: 503 })
  await logInAs(page, /Ann Lee full/)
  await expect(page.getByText('No internet access')).toBeVisible()
  await expect(home(page)).toBeVisible()
})

test('a refused token leads back to the landing', async ({ page, start }) => {
  await start()
  await logInAs(page, /refuse/)
  await expect(page.getByRole('button', { name: /log in/i })).toBeVisible()
  expect(await page.evaluate(() => localStorage.getItem('CREDENTIALS'))).toBeNull()
})

test('the address that the application begins with signs nobody in, and loses its token', async ({
  members,
  page,
  start,
}) => {
  const hear = listen(page)
  const { id, token } = members.full!
  await start({ path: `profileScreen?id=${id}&token=${token}` })
  await expect(page).toHaveURL(/loginSignupScreen/)
  // The first two entries are the empty page and the URL itself, as the browser requested it.
  expect((await hear()).slice(2).filter(text => /tok-|token/.test(text))).toEqual([])
})
