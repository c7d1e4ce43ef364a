import { startEngagementClient } from '@/device/engagementClient'
import { reportError } from './crashReports'
import { engagement } from './engagement'
import { brazePageViews } from './pageViews'

jest.mock('@/device/engagementClient', () => ({ startEngagementClient: jest.fn() }))
jest.mock('./crashReports')

const client = { changeUser: jest.fn(), logCustomEvent: jest.fn(), stop: jest.fn() }
const start = jest.mocked(startEngagementClient)

const settle = () => new Promise(setImmediate)
const open = (name: string, id?: string) =>
  brazePageViews({ currentScreen: { name, params: { id } }, clientId: 'c1' })

beforeEach(() => {
  jest.clearAllMocks()
  start.mockResolvedValue(client)
})

test('events count from the first member on, and until the stop', async () => {
  open('challengesListScreen')
  expect(start).not.toHaveBeenCalled()
  engagement.changeUser('a1')
  open('rewardsListScreen')
  open('profileScreen')
  open('challengeDetailsScreen', 'd1')
  await settle()
  engagement.stop()
  open('teamFeedScreen')
  await settle()
  expect(client.changeUser.mock.calls).toEqual([['a1']])
  expect(client.stop).toHaveBeenCalledTimes(1)
  expect(client.logCustomEvent.mock.calls).toEqual([
    ['Page view', { pageName: 'Rewards list', clientId: 'c1' }],
    ['Page view', { pageName: 'Challenge', clientId: 'c1', challengeId: 'd1' }],
  ])
})

test('a refusal cancels a start that still waits, with all that was asked of it', async () => {
  engagement.changeUser('a1')
  open('rewardsListScreen')
  const { isWanted } = start.mock.lastCall![0]
  expect(isWanted()).toBe(true)
  engagement.stop()
  await settle()
  expect(isWanted()).toBe(false)
  expect(client.changeUser).not.toHaveBeenCalled()
  expect(client.logCustomEvent).not.toHaveBeenCalled()
})

test('a start that failed is tried again for the next member', async () => {
  start.mockRejectedValueOnce(new Error('No network'))
  engagement.changeUser('a1')
  await settle()
  expect(reportError).toHaveBeenCalledTimes(1)
  engagement.changeUser('a2')
  await settle()
  expect(client.changeUser.mock.calls).toEqual([['a2']])
})
