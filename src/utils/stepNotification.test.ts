import { getStepsForegroundNotificationWording, startForegroundService } from './stepNotification'

jest.mock('@/config/platform', () => ({ isAndroid: true }))
// Uses the browser's simulated service, since there is no Android service under Jest.
jest.mock('@/device/foregroundService', () => jest.requireActual('@/device/foregroundService.web'))

test.each([
  [4999, 'lessThan5000'],
  [5000, 'default'],
  [5001, 'moreThan5000'],
  [9999, 'moreThan5000'],
  [10000, 'default'],
  [10001, 'moreThan10000'],
  [undefined, 'default'],
])('%p steps take the wording %s', (steps, wording) => {
  expect(getStepsForegroundNotificationWording(steps)).toBe(
    `foreground.notification.steps.${wording}`,
  )
})

test('the notification appears once its channel exists, then follows the steps', async () => {
  jest.spyOn(console, 'info').mockImplementation()
  const { ForegroundService } = require('@/device/foregroundService')
  const { device } = globalThis as unknown as {
    device: { getStickyNotification: () => { title: string; message: string } | undefined }
  }
  let createChannel = () => {}
  jest
    .spyOn(ForegroundService, 'createNotificationChannel')
    .mockReturnValueOnce(new Promise<void>(resolve => (createChannel = resolve)))

  await startForegroundService({ steps: 10, hasAndroidStepTracker: false })
  const shown = startForegroundService({ hasAndroidStepTracker: true })
  await new Promise(setImmediate)
  expect(device.getStickyNotification()).toBeUndefined()
  createChannel()
  await shown
  expect(device.getStickyNotification()?.message).toBe('Start Service')
  await startForegroundService({ steps: 6000, hasAndroidStepTracker: true })
  expect(device.getStickyNotification()).toMatchObject({
    title: 'foreground.notification.steps.moreThan5000',
    message: 'Update notification',
  })
})
