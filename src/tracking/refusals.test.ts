import { AppState } from 'react-native'
import { configureAdjustService } from './attribution'
import { stopRefusedTrackers } from './refusals'

// Like the library, remembers `disable` in later starts, and counts no session for a start during
// which it is disabled.
const mockAdjust = {
  isOn: true,
  sessions: 0,
  disable: () => (mockAdjust.isOn = false),
  enable: () => (mockAdjust.isOn = true),
  getIdfa: (callback: (id: string) => void) => callback('id-1'),
  initSdk: () => (mockAdjust.sessions += mockAdjust.isOn ? 1 : 0),
  isEnabled: (callback: (isEnabled: boolean) => void) => callback(mockAdjust.isOn),
  requestAppTrackingAuthorization: (callback: (status: number) => void) => callback(3),
}
jest.mock('react-native-adjust', () => ({ Adjust: mockAdjust, AdjustConfig: class {} }))

test('a refusal ends install attribution until the next start that the member allows', async () => {
  AppState.currentState = 'active'
  const start = () => configureAdjustService('token')(jest.fn())
  await start()
  stopRefusedTrackers({ adjust: false })
  await new Promise(setImmediate)
  expect(mockAdjust.isOn).toBe(false)
  await start()
  expect(mockAdjust).toMatchObject({ isOn: true, sessions: 2 })
})
