import type { Page } from '@playwright/test'
import { expect, SERVICES_ORIGIN, test } from './fixtures'

const ANN = 'a00000000000000000000001'

// Like the application, this page has another origin than the pages of the services that it opens.
test.beforeEach(async ({ page, services }) => {
  await page.goto(`${services.url.replace('localhost', '127.0.0.1')}/sample-members`)
  await page.evaluate(() => {
    const messages: Message[] = []
    Object.assign(window, { messages })
    window.onmessage = ({ origin, data }) => messages.push({ origin, data })
  })
})

test('the login window hands its link to the page that opened it, and closes', async ({ page }) => {
  const opening = page.waitForEvent('popup')
  await page.evaluate(
    address => void open(address, '_blank'),
    `${SERVICES_ORIGIN}/account/login?callback_success=demo://`,
  )
  const login = await opening
  const closing = login.waitForEvent('close')
  await login.getByRole('button', { name: 'Ann Lee full' }).click()
  await closing
  expect(await messagesOf(page)).toEqual([
    {
      origin: SERVICES_ORIGIN,
      data: { url: `demo://?id=${ANN}&token=tok-${ANN}-1==` },
    },
  ])
})

test('a page in a frame tells where it is, and goes back no further than its first address', async ({
  page,
}) => {
  const pairing = `${SERVICES_ORIGIN}/apps//apps/trackerone/auth?authorization=tok-${ANN}-0%3D%3D&callbackError=info%3DappConnectionError`
  await page.evaluate(address => {
    const frame = document.createElement('iframe')
    frame.src = address
    document.body.append(frame)
  }, pairing)
  const frame = page.frameLocator('iframe')
  const newAddresses = async () =>
    (await messagesOf(page)).flatMap(({ data }) => (typeof data === 'string' ? [] : data.url))
  const goBack = () => page.evaluate(() => frames[0]?.postMessage('back', '*'))

  await frame.getByRole('button', { name: 'Allow' }).click()
  await frame.getByRole('button', { name: 'Change the address' }).click()
  const paired = expect.stringMatching(/info=appConnectionSuccess$/)
  await expect.poll(newAddresses).toEqual([pairing, paired, expect.stringMatching('step=1')])
  expect((await messagesOf(page)).at(-1)?.data).toBe('navigationUrlChanged')

  await goBack()
  await expect.poll(newAddresses).toHaveLength(4)
  await goBack()
  await expect.poll(newAddresses).toHaveLength(5)
  await goBack()
  await expect(frame.getByRole('button', { name: 'Allow' })).toBeVisible()
  expect((await newAddresses()).slice(3)).toEqual([paired, pairing])
  expect(page.url()).toMatch('/sample-members')
})

interface Message {
  origin: string
  data: string | { url: string }
}

const messagesOf = (page: Page) =>
  page.evaluate(() => (window as unknown as { messages: Message[] }).messages)
