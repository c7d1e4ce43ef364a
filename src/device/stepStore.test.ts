import * as library from 'react-native-health-connect'
import { askInTurn } from './askInTurn'
import { stepStore } from './stepStore'

jest.mock('./appState', () => ({ isInFront: () => true }))
jest.mock('react-native-health-connect', () => {
  let granted: object[] = []
  return {
    SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
    getSdkStatus: async () => 3,
    initialize: async () => true,
    getGrantedPermissions: async () => granted,
    requestPermission: jest.fn(async (asked: object[]) => (granted = asked)),
  }
})

test('the question about steps waits for one that is open, also when that fails', async () => {
  let close = () => {}
  const open = askInTurn(() => new Promise((_, reject) => (close = reject)))
  const authorization = stepStore.authorize()
  await new Promise(resolve => setImmediate(resolve))
  expect(library.requestPermission).not.toHaveBeenCalled()
  close()
  await expect(open).rejects.toBeUndefined()
  expect(await authorization).toEqual({ success: true })
})
