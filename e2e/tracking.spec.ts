import type { Page } from '@playwright/test'
import type { LocalServices } from '../local-services/testServer'
import type * as Core from '../src/core'
import { expect, test } from './fixtures'

// Global variables that a test build offers in the browser's console.
declare const core: typeof Core

/** Returns the analytics events on the server. The client sends every ten seconds. */
const analytics = async (page: Page, services: LocalServices) => {
  await page.waitForTimeout(12_000)
  return (await services.received()).analytics
}

const open = async (page: Page, address: string) => {
  // Without the client's record the application does not start analytics by itself.
  await page.route('**/core/**', () => {})
  await page.goto(address)
  await page.waitForFunction(() => 'core' in globalThis)
}

test('what is tracked before the start arrives once, in order, with its own time', async ({
  page,
  application,
  services,
}) => {
  await open(page, application)
  const calledAt = await page.evaluate(async () => {
    const { MixpanelService } = core
    MixpanelService.track('Sharing started', { app: 'mail' })
    MixpanelService.pageViews({}, { name: 'profileScreen' }, 'c1')
    MixpanelService.registerSuperPropertiesToTop({ 'client id': 'c1' })
    const time = Math.floor(Date.now() / 1000)
    await new Promise(resolve => setTimeout(resolve, 2000))
    await Promise.all([MixpanelService.init(), MixpanelService.init()])
    await MixpanelService.init()
    MixpanelService.track('Sharing sent')
    return time
  })
  // The first render tracks "Session started", before or after these calls.
  const events = (await analytics(page, services)).filter(
    ({ event }) => event !== 'Session started',
  )
  expect(events.map(({ event }) => event)).toEqual(['Sharing started', 'Page view', 'Sharing sent'])
  expect(events[0]?.properties).toMatchObject({ app: 'mail', 'client id': 'c1' })
  expect(events[1]?.properties).toMatchObject({ pageViewType: 'profileScreen', 'client id': 'c1' })
  for (const { properties } of events.slice(0, 2)) {
    expect(calledAt - Number(properties.time)).toBeLessThanOrEqual(1)
  }
})

test('nothing that is tracked after a refusal leaves', async ({ page, application, services }) => {
  await open(page, application)
  await page.evaluate(async () => {
    await core.MixpanelService.init()
    core.MixpanelService.optOut()
    core.MixpanelService.track('Sharing started')
  })
  expect(await analytics(page, services)).toEqual([])
})

test('an error in the page is reported with edition and version, without queries', async ({
  context,
  page,
  application,
  services,
}) => {
  await page.clock.install()
  await open(page, `${application}/?platform=fennrow`)
  // Offline, the crash-report library cannot be loaded at first.
  await context.setOffline(true)
  const failure = page.waitForEvent('requestfailed', request => request.url().endsWith('.js'))
  await page.clock.fastForward(3000)
  await failure
  await context.setOffline(false)
  await page.evaluate(async () => {
    await fetch('/index.html?token=secret')
    queueMicrotask(() => {
      throw new Error('No answer from https://host.example/path?token=secret')
    })
  })
  await page.clock.fastForward(6000)
  await expect.poll(async () => (await services.received()).crashReports).toHaveLength(1)
  const [report] = (await services.received()).crashReports
  expect(report?.release).toMatch(/^fennrow@\d+\.\d+\.\d+$/)
  expect(JSON.stringify(report)).toContain('No answer from https://host.example/path')
  expect(JSON.stringify(report)).not.toMatch(/secret|\?platform/)
})

test('a build without crash reports sends none', async ({ page, application, services }) => {
  await page.route('**/*.js', async route => {
    const answer = await route.fetch()
    const body = (await answer.text()).replace(/(ENABLE_SENTRY\W+)true/, '$1false')
    await route.fulfill({ response: answer, body })
  })
  await open(page, application)
  expect(await page.evaluate(() => core.getIsSentryEnabled())).toBe('false')
  await page.evaluate(() => void setTimeout(() => Promise.reject(new Error('Unheard'))))
  // The crash-report library is loaded three seconds after the start.
  await page.waitForTimeout(5000)
  expect((await services.received()).crashReports).toEqual([])
})
