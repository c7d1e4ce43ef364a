import type { Page } from '@playwright/test'
import { SERVICES_ORIGIN } from './fixtures'
import { expect, heading, home, openLink, test } from './members'

const open = async (page: Page, query: string) => {
  await expect(home(page)).toBeVisible()
  await openLink(page, `profileScreen`)
  await openLink(page, `webviewScreen?${query}`)
}

const close = (page: Page) => page.getByRole('button', { name: 'Close' })

test('a signed-in page is shared without the token', async ({ page, start }) => {
  await page.addInitScript(() => {
    Object.assign(navigator, { share: ({ url }: ShareData) => console.log(`shared ${url}`) })
  })
  const shared = page.waitForEvent('console', message => message.text().startsWith('shared'))
  await start({ member: 'full' })
  await open(page, 'path=profile/edit&withShare=1')
  const frame = page.frameLocator('iframe')
  await expect(frame.getByLabel('First name')).toHaveValue('Ann')

  await page.getByRole('button', { name: 'Share' }).click()
  const address = (await shared).text()
  expect(address).toMatch(`shared ${SERVICES_ORIGIN}/account/profile/edit?user-id=a`)
  expect(address).not.toMatch(/tok|authorization/)
  await expect(page).not.toHaveURL(/tok|webview/)

  await close(page).click()
  await expect(heading(page, 'Ann Lee')).toBeVisible()
})

test('a page can be stepped back, and closed when the application began with it', async ({
  page,
  start,
}) => {
  await start({ member: 'full', path: 'webviewScreen?path=help&connect=1&withBackButton=1' })
  const frame = page.frameLocator('iframe')
  await frame.getByRole('button', { name: 'Change the address' }).click()
  await frame.getByRole('button', { name: 'Change the address' }).click()
  await page.getByRole('button', { name: 'Back' }).click()
  const addressOfFrame = () =>
    page
      .frames()
      .at(-1)
      ?.evaluate(() => location.search)
  await expect.poll(addressOfFrame).toBe('?step=1')
  await close(page).click()
  await expect(home(page)).toBeVisible()
})

test('a tracker that has been paired closes the page, and no other screen', async ({
  members,
  page,
  start,
}) => {
  const success = `${SERVICES_ORIGIN}/web/fr/dashboard?info=appConnectionSuccess`
  const query = new URLSearchParams({
    authorization: members.full!.token,
    callbackSuccess: success,
    callbackError: 'info=appConnectionError',
  })
  const pairing = `${SERVICES_ORIGIN}/apps//apps/trackerone/auth?${query}`
  await start({ member: 'full' })
  await open(page, `connect&absolute=1&path=${encodeURIComponent(pairing)}`)
  await page.frameLocator('iframe').getByRole('button', { name: 'Allow' }).click()
  await expect(heading(page, 'Ann Lee')).toBeVisible()
  await page.waitForTimeout(1000)
  await expect(heading(page, 'Ann Lee')).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)
})

test('what is no web address stays empty', async ({ page, start }) => {
  await start({ member: 'full' })
  await open(page, 'connect&absolute=1&path=javascript:alert(1)')
  await expect(close(page)).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)
})

test('a page that is opened without a network waits for it, and closes without one', async ({
  context,
  page,
  start,
}) => {
  const screensCode = page.waitForEvent('requestfinished', each => /laterScreens/.test(each.url()))
  await start({ member: 'full' })
  await screensCode
  const banner = page.getByRole('alert')
  await context.setOffline(true)
  await expect(banner).toBeVisible()
  await open(page, 'path=profile/edit')
  await expect(close(page)).toBeVisible()
  await context.setOffline(false)
  await expect(page.frameLocator('iframe').getByLabel('First name')).toHaveValue('Ann')

  await context.setOffline(true)
  await expect(banner).toHaveCSS('opacity', '1')
  await close(page).click()
  await expect(heading(page, 'Ann Lee')).toBeVisible()
})

test('a page cannot pass for another site in the header', async ({ page, start }) => {
  await page.route('https://foreign.example/', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick="for (const url of ['https://foreign.example/2', 'https://bank.example/'])
        parent.postMessage({ url }, '*'); parent.postMessage('done', '*')">Tell</button>`,
    }),
  )
  await start({ member: 'full' })
  await open(page, 'connect&absolute=1&path=https://foreign.example/')
  await page.frameLocator('iframe').getByRole('button').waitFor()
  await page.evaluate(() =>
    addEventListener('message', ({ data }) => data === 'done' && (document.title = data)),
  )
  await page.frameLocator('iframe').getByRole('button').click()
  await expect(page).toHaveTitle('done')
  await expect(page.getByText('foreign.example/2')).toBeVisible()
})
