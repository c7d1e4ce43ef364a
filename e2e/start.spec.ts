import type { Page } from '@playwright/test'
import type * as Core from '../src/core'
import { countLoads, expect, home, openLink, test } from './members'
import { unreadableTexts } from './unreadableTexts'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core

const offlineTitle = (page: Page) => page.getByRole('heading', { name: 'No internet access' })

/** Only pretends to be offline, because the page could not load without a network. */
const startOffline = (page: Page) =>
  page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { configurable: true, value: false })
  })
const connect = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(navigator, 'onLine', { configurable: true, value: true })
    window.dispatchEvent(new Event('online'))
    // NetInfo listens to `navigator.connection` in browsers that have it.
    const { connection } = navigator as { connection?: EventTarget }
    connection?.dispatchEvent(new Event('change'))
  })

for (const member of ['full', undefined]) {
  test(`a start without network goes on when it comes, ${member ? 'signed in' : 'at a first start'}`, async ({
    page,
    start,
  }) => {
    await startOffline(page)
    await start({ member })
    await expect(offlineTitle(page)).toBeVisible()
    await expect(page.getByRole('button', { name: 'Retry' })).toHaveCount(0)
    await connect(page)
    await expect(member ? home(page) : page.getByText('Join now')).toBeVisible()
  })
}

test('the page follows a new language, and the offline banner comes and goes in it', async ({
  context,
  page,
  start,
}) => {
  await start({ member: 'full' })
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => core.i18n.changeLanguage({ language: 'fr' }))
  await expect(page.getByRole('tab', { name: 'Accueil' })).toBeVisible()
  // Screen readers choose their language by this attribute.
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr')
  const network = await context.newCDPSession(page)
  const setOffline = (offline: boolean) =>
    network.send('Network.emulateNetworkConditions', {
      offline,
      latency: 400,
      downloadThroughput: 90_000,
      uploadThroughput: 40_000,
    })
  const banner = page.getByRole('alert')
  await setOffline(false)
  await expect(banner).toHaveCount(0)
  for (let loss = 1; loss <= 2; loss++) {
    await setOffline(true)
    await expect(banner).toHaveText('Pas de connexion internet')
    await expect(banner).toHaveCSS('opacity', '1')
    await setOffline(false)
    await expect(banner).toHaveCount(0)
  }
})

test('a member stays signed in while the server fails, and the screen waits steadily', async ({
  page,
  services,
  start,
}) => {
  await services.arm('/users/users/', { method: 'GET', status: 500, times: 2 })
  await start({ member: 'full' })
  await expect(offlineTitle(page)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()
  await page.evaluate(() => {
    const title = document.querySelector('[role=heading]')!
    Object.assign(window, { isSteady: () => title.isConnected })
  })
  await expect.poll(async () => (await countLoads(services)).member).toBe(2)
  expect(await page.evaluate(() => (window as unknown as Steady).isSteady())).toBe(true)
  await expect(home(page)).toBeVisible()
})

interface Steady {
  isSteady: () => boolean
}

test('without the client no screen opens, and a refused token leads to the landing', async ({
  page,
  services,
  start,
}) => {
  await services.arm('/core/v3/clients/', { drop: true })
  await services.arm('/users/users/', { method: 'GET', status: 401 })
  await start({ member: 'full' })
  await expect(offlineTitle(page)).toBeVisible()
  await expect(page.getByText('Join now')).toBeVisible()
  expect(await page.evaluate(() => localStorage.getItem('CREDENTIALS'))).toBeNull()
})

test('a browser that blocks site data can be used until the page is closed', async ({
  application,
  members,
  page,
}) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('Access is denied for this document.', 'SecurityError')
      },
    })
  })
  await page.goto(application)
  await page.getByRole('button', { name: 'Accept all' }).click()
  await expect(page.getByText('Join now')).toBeVisible()
  const { id, token } = members.full!
  await openLink(page, `?id=${id}&token=${token}`)
  await expect(home(page)).toBeVisible()
})

test('without texts no screen opens', async ({ page, services, start }) => {
  // Two requests for each of the two languages.
  await services.arm('/catalogue/', { status: 503, times: 4 })
  await start()
  await expect(offlineTitle(page)).toBeVisible()
  await expect(page.getByText('Join now')).toBeVisible()
})

test('a slow start shows that something is under way, and in the end a way on', async ({
  page,
  services,
  start,
}) => {
  await services.arm('/users/users/', { method: 'GET', delay: 'forever' })
  await page.clock.install()
  await start({ member: 'full' })
  await expect(page.getByRole('progressbar')).toBeVisible()
  await page.clock.fastForward(20_000)
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(home(page)).toBeVisible()
})

test('a screen that fails gives way to the crash screen, from which a fresh start leads on', async ({
  page,
  services,
  start,
}) => {
  const id = 'a00000000000000000000001'
  await services.send('PATCH', `/dev/records/users/${id}`, {
    membership: { settings: { language: 'fr' } },
  })
  // Setting the source of this image throws, whichever component renders it.
  await page.addInitScript(() => {
    const { set } = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src')!
    Object.defineProperty(HTMLImageElement.prototype, 'src', {
      configurable: true,
      set(this: HTMLImageElement, address: string) {
        if (address.includes('broken')) throw new Error('This picture cannot be drawn')
        set!.call(this, address)
      },
    })
  })
  await start({
    member: 'full',
    // On Android, and with this consent, the attribution service returns an advertising id.
    path: 'imagePreviewScreen?imageSource=broken.png&os=android',
    consent: { adjust: true },
  })
  await expect(page.getByRole('heading', { name: "Une erreur s'est produite" })).toBeVisible()
  expect(await page.evaluate(unreadableTexts)).toEqual([])

  const getReports = async () =>
    (await services.get<{ crashReports: { tags: object }[] }>('/received.json')).crashReports
  await expect.poll(getReports).toHaveLength(1)
  expect((await getReports())[0]?.tags).toMatchObject({
    clientId: 'c00000000000000000000001',
    'os.name': 'android',
    'device.family': 'android',
    'app.device': expect.stringMatching(/./),
    version: '6.27.0',
    qelAppVersion: '6.27.0',
  })
  await page.getByRole('button', { name: 'Relancer' }).click()
  await expect(page.getByRole('tab', { name: 'Accueil' })).toBeVisible()
  expect(await getReports()).toHaveLength(1)
})

test('a further start from the no-network screen keeps the link', async ({ page, start }) => {
  // The application also retries by itself. Only requests after the new start may succeed.
  let hasRestarted = false
  await page.route('**/users/users/**', route => (hasRestarted ? route.continue() : route.abort()))
  await start({ member: 'full', path: 'profileScreen' })
  page.on('request', request => (hasRestarted ||= request.isNavigationRequest()))
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByRole('heading', { name: 'Ann Lee' })).toBeVisible()
})

const CLIENT = 'clients/c00000000000000000000001'
const COMPANY = 'groups/b00000000000000000000001'
const withPicture = (name: string) => ({
  display: { customSplashscreenUrl: `http://localhost:4400/assets/splash/${name}.png` },
})
const forced = {
  features: { app: { contexts: { AppContext: { forceDefaultSplashScreen: true } } } },
}

/** Changed records on the server, the signed-in member, and the splash pictures to expect. */
const splashes: [
  name: string,
  records: [string, object][],
  member: string | undefined,
  string[],
][] = [
  ['nothing to play', [], 'full', []],
  ["the group's logo", [[CLIENT, withPicture('client')]], 'private', ['hill-walkers']],
  ["the company's logo", [[COMPANY, withPicture('company')]], 'full', ['company']],
  [
    "the client's picture",
    [[CLIENT, withPicture('client')]],
    undefined,
    ['fennrowSplashLogo', 'client'],
  ],
  ['the logo of the edition alone', [[CLIENT, forced]], 'private', ['fennrowSplashLogo']],
]

/** Returns a function for the splash pictures that have been rendered. */
const watchSplashes = async (page: Page) => {
  await page.addInitScript(() => {
    const seen = new Set<string>()
    Object.assign(window, { seen })
    new MutationObserver(() => {
      for (const { src } of document.images) seen.add(src)
    }).observe(document, { childList: true, subtree: true })
  })
  return async () => {
    const seen = await page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen])
    return seen.flatMap(src => /(?:splash\/|(?=fennrowSplash))([\w-]+)/.exec(src)?.[1] ?? [])
  }
}

for (const [name, records, member, pictures] of splashes) {
  test(`splash: ${name}`, async ({ page, services, start }) => {
    for (const [path, change] of records)
      await services.send('PATCH', `/dev/records/${path}`, change)
    const getPlayed = await watchSplashes(page)
    await start({ member })
    await expect(member ? page.getByRole('tab').first() : page.getByText('Join now')).toBeVisible()
    expect(await getPlayed()).toEqual(pictures)
  })
}

test('a sign-in leads on without a splash, in the language of the member', async ({
  members,
  page,
  start,
}) => {
  const getPlayed = await watchSplashes(page)
  await start()
  await expect(page.getByText('Join now')).toBeVisible()
  const { id, token } = members.private!
  await openLink(page, `?id=${id}&token=${token}`)
  await expect(page.getByRole('tab', { name: 'Accueil' })).toBeVisible()
  expect(await getPlayed()).toEqual([])
})

for (const edition of ['fennrow', 'brask', 'lottel', 'marvo']) {
  test(`the no-network screen of ${edition} is readable in both modes`, async ({ page, start }) => {
    await startOffline(page)
    for (const theme of ['light', 'dark']) {
      await start({ edition, stored: { theme } })
      await expect(offlineTitle(page)).toBeVisible()
      // The registered theme reaches the screens a moment later.
      await page.waitForTimeout(300)
      expect(await page.evaluate(unreadableTexts)).toEqual([])
    }
  })
}
