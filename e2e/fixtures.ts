import { chromium, expect, test as base, type Browser, type Page } from '@playwright/test'
import { createReadStream, existsSync, statSync } from 'node:fs'
import http from 'node:http'
import type { AddressInfo } from 'node:net'
import path from 'node:path'
import { startLocalServices, type LocalServices } from '../local-services/testServer'
import { MISSING_KEY } from '../src/i18n/missingKeys'

/** The origin of the local services in the values of a local build. */
export const SERVICES_ORIGIN = 'http://localhost:4400'

type WorkerFixtures = {
  services: LocalServices
  /** The folder of the export under test. */
  build: string
  /** The URL of the application under test. */
  application: string
  browser: Browser
}

/**
 * Every worker has its own local services, so that tests can run in parallel. Its browser maps the
 * URL in the build values to them.
 */
export const test = base.extend<{ freshServices: void }, WorkerFixtures>({
  services: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const services = await startLocalServices()
      await use(services)
      await services.stop()
    },
    { scope: 'worker' },
  ],
  build: ['dist/test-build', { option: true, scope: 'worker' }],
  application: [
    async ({ build }, use) => {
      const server = http.createServer(serveBuild.bind(null, path.resolve(build)))
      await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
      await use(`http://localhost:${(server.address() as AddressInfo).port}`)
      server.closeAllConnections()
      server.close()
    },
    { scope: 'worker' },
  ],
  browser: [
    async ({ services }, use) => {
      const port = new URL(services.url).port
      const browser = await chromium.launch({
        executablePath: process.env.CHROMIUM_PATH,
        args: [
          `--host-resolver-rules=MAP localhost:4400 127.0.0.1:${port}`,
          '--disable-quic',
          '--no-first-run',
          '--disable-background-networking',
          '--disable-component-update',
          '--disable-sync',
        ],
      })
      await use(browser)
      await browser.close()
    },
    { scope: 'worker' },
  ],
  // Many keys are computed, so that only a running application shows which of them have no text.
  context: async ({ context }, use) => {
    const missing = new Set<string>()
    context.on('console', message => {
      if (message.text().startsWith(MISSING_KEY)) missing.add(message.text())
    })
    await use(context)
    expect([...missing]).toEqual([])
  },
  freshServices: [
    async ({ services }, use) => {
      await services.post('/dev/reset')
      await use()
    },
    { auto: true },
  ],
})

export { expect }

/** Holds back requests until the returned function is called. A fixed delay could end too early. */
export const holdRequests = async (page: Page, address: RegExp) => {
  let release = () => {}
  const released = new Promise<void>(resolve => (release = resolve))
  await page.route(address, async route => {
    await released
    await route.continue()
  })
  return release
}

/** Returns a list to which every warning and error of the page is added. */
export const complaintsOf = (page: Page) => {
  const complaints: string[] = []
  page.on('console', message => {
    if (['warning', 'error'].includes(message.type())) complaints.push(message.text())
  })
  page.on('pageerror', error => complaints.push(error.message))
  return complaints
}

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp4': 'video/mp4',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
}

// Paths without a file are routes of the application.
function serveBuild(folder: string, request: http.IncomingMessage, response: http.ServerResponse) {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost')
  const wanted = path.join(folder, path.normalize(decodeURIComponent(pathname)))
  const isFile = wanted.startsWith(folder) && existsSync(wanted) && statSync(wanted).isFile()
  const file = isFile ? wanted : path.join(folder, 'index.html')
  response.setHeader('Content-Type', TYPES[path.extname(file)] ?? 'application/octet-stream')
  createReadStream(file).pipe(response)
}
