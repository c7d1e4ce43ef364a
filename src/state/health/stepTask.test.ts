import { BEN, credentialsOf, day, device, posts, services } from '@/start/testing/testPhone'
import { stepStore } from '@/device/stepStore'
import { storage } from '@/device/storage'
import { setCredentials } from '@/utils/credentials'
import { claimPhone } from './ranges'
import { googleFitBackgroundTask } from './stepTask'

jest.mock('@/config/platform', () => ({
  ...jest.requireActual('@/config/platform'),
  isAndroid: true,
  isIOS: false,
}))

// This test needs its own file, since no store and no translations may be loaded in its process.
test("without texts the task loads the member's, and shows nothing rather than a key", async () => {
  await setCredentials(credentialsOf(BEN))
  await claimPhone(credentialsOf(BEN).id)
  await storage.setItem('appLanguage', 'fr')
  await stepStore.authorize()
  device.setSteps(day(0), 6200)

  await services.arm('/catalogue', { status: 500 })
  await googleFitBackgroundTask()
  expect(device.getStickyNotification()).toBeUndefined()
  const [post] = await posts()
  expect(post?.query).toEqual({ userId: credentialsOf(BEN).id })
  expect(post?.body.activity).toMatchObject({ date: Date.parse(day(0)), steps: 6200 })

  await googleFitBackgroundTask()
  expect(device.getStickyNotification()?.title).toMatch(/^6200\spas/)
})
