import type { Page } from '@playwright/test'
import { button, press, expectRoute } from './locators'
import { expect, heading, test } from './members'
import { errorMessage, goBack, openMore, toggle, tracked, withoutTooltip } from './moreSteps'
import type { SimulatedDevice } from './simulatedDevice'

declare const device: SimulatedDevice

const answer = (page: Page, name: string) =>
  page.frameLocator('iframe').getByRole('button', { name }).click()

test.beforeEach(({ services }) => withoutTooltip(services))

test('a broken connection is refused, then paired again', async ({ page, services, start }) => {
  await start({ consent: { mixpanel: true }, member: 'plain' })
  await openMore(page)
  await press(page, 'Connected apps', /Tracker Two.*Disconnected/)
  await answer(page, 'Refuse')
  await expect(errorMessage(page)).toBeVisible()
  await expectRoute(page, 'moreConnectAppsScreen')
  await expect(page.locator('iframe')).toHaveCount(0)

  await press(page, /Tracker Two.*Disconnected/)
  await answer(page, 'Allow')
  await expect(heading(page, 'Tracker Two')).toBeVisible()
  await expect(page.getByText('Connected', { exact: true }).last()).toBeVisible()
  await goBack(page)
  // The pairing pages have left entries in the browser's history, which Back must skip.
  await expectRoute(page, 'moreMenuScreen')
  await expect
    .poll(() => tracked(services, /connection finished/))
    .toMatchObject([{ properties: { action: 'fail' } }, { properties: { action: 'success' } }])
})

test('a removal whose answer is lost stays with an error, and the second try works', async ({
  page,
  services,
  start,
}) => {
  await start({ member: 'full' })
  await openMore(page)
  await press(page, 'Connected apps', /Tracker Two.*Connected/)
  await services.arm('/apps/users/', { method: 'DELETE', cut: true })
  await press(page, 'Remove the connection')
  await expect(errorMessage(page)).toBeVisible()
  await press(page, 'Remove the connection')
  await expectRoute(page, 'moreConnectAppsScreen')
  await expect(button(page, 'Tracker Two')).toBeVisible()
})

test('the steps stop only once the server has let go of them, and flow again', async ({
  page,
  services,
  start,
}) => {
  const running = () =>
    page.evaluate(() => [device.getSchedule(), device.getStickyNotification()].map(Boolean))
  const allow = (permission: string) =>
    page.evaluate(
      given => device.setAndroidPermission('android.permission.ACTIVITY_RECOGNITION', given),
      permission,
    )
  const steps = toggle(page, 'Count my steps')
  await start({ member: 'ready', edition: 'marvo', path: '?os=android' })
  await expect.poll(running).toEqual([true, true])
  await openMore(page)

  await services.arm('/apps/users/', { method: 'DELETE', status: 500 })
  await steps.click()
  await expect(errorMessage(page)).toBeVisible()
  await expect(steps).toBeChecked()
  expect(await running()).toEqual([true, true])

  await steps.click()
  await expect(steps).not.toBeChecked()
  await expect.poll(running).toEqual([false, false])

  // Waits for this message to disappear: a new one would only be shown for the rest of its time.
  await expect(errorMessage(page)).toHaveCount(0)
  await allow('denied')
  await steps.click()
  await expect(button(page, 'TURN ON')).toBeVisible()
  await expect(steps).not.toBeChecked()

  await allow('granted')
  await steps.click()
  await expect(steps).toBeChecked()
  await expect.poll(running).toEqual([true, true])
})
