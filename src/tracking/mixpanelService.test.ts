import { startAnalyticsClient } from '@/device/analyticsClient'
import { reportError } from './crashReports'
import { MixpanelService } from './mixpanelService'

// Browser tests check what arrives at the service. This mock lets a start and a call fail.
jest.mock('@/device/analyticsClient', () => ({ startAnalyticsClient: jest.fn() }))
jest.mock('./crashReports')

const client = { track: jest.fn(), registerSuperProperties: jest.fn(), optOutTracking: jest.fn() }
const start = jest.mocked(startAnalyticsClient)

beforeEach(() => {
  MixpanelService.optOut()
  jest.resetAllMocks()
  start.mockResolvedValue(client as never)
})

const trackedNames = () => client.track.mock.calls.map(([name]) => name)

test('what waits is kept when the start fails, and goes out with the next one', async () => {
  start.mockRejectedValueOnce(new Error('No storage'))
  MixpanelService.track('Share')
  await MixpanelService.init()
  expect(reportError).toHaveBeenCalledTimes(1)
  expect(await MixpanelService.getDistinctId()).toBeUndefined()
  await MixpanelService.init()
  expect(trackedNames()).toEqual(['Share'])
})

test('a waiting call that fails is reported and holds up none of the others', async () => {
  client.registerSuperProperties.mockImplementation(() => {
    throw new Error('Not a record')
  })
  MixpanelService.track('Share')
  MixpanelService.registerSuperPropertiesToTop({ 'client id': 'c1' })
  MixpanelService.track('Share team code')
  await MixpanelService.init()
  expect(trackedNames()).toEqual(['Share', 'Share team code'])
  expect(reportError).toHaveBeenCalledTimes(1)
})

test('a member who left before the start is forgotten before the next one is identified', async () => {
  const calls: unknown[] = []
  const finishReset = new Promise<void>(resolve => setTimeout(resolve))
  start.mockResolvedValue({
    ...client,
    identify: (id: string) => calls.push(id),
    registerSuperProperties: (properties: object) => calls.push(properties),
    reset: () => finishReset.then(() => calls.push('reset')),
  } as never)
  MixpanelService.identifyUser({ userId: 'ann' })
  MixpanelService.reset()
  MixpanelService.identifyUser({ userId: 'ben' })
  MixpanelService.registerSuperPropertiesToTop({ 'client id': 'c1' })
  await MixpanelService.init()
  await finishReset
  await new Promise(resolve => setTimeout(resolve))
  const ofClient = { 'client id': 'c1' }
  expect(calls).toEqual([ofClient, 'ann', 'reset', ofClient, 'ben'])
})

test('a refusal while the client starts sends nothing', async () => {
  MixpanelService.track('Share')
  const starting = MixpanelService.init()
  MixpanelService.optOut()
  await starting
  expect(start.mock.lastCall![0].isWanted()).toBe(false)
  expect(client.optOutTracking).toHaveBeenCalledTimes(1)
  expect(client.track).not.toHaveBeenCalled()
})

test('two debounced calls send two events', async () => {
  jest.useFakeTimers()
  await MixpanelService.init()
  MixpanelService.trackDebounce('Application connection finished', {}, 800)
  MixpanelService.trackDebounce('Application connection finished', {}, 800)
  jest.advanceTimersByTime(799)
  expect(client.track).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(client.track).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
