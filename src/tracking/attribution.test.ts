import { configureAdjustService, recordDevicesWith } from './attribution'
import { stopRefusedTrackers } from './refusals'

// The attribution client needs native code, so this test uses the browser's simulation.
jest.mock('@/device/attribution', () => jest.requireActual('@/device/attribution.web'))

const { device } = globalThis as unknown as {
  device: { setAttribution: (changes: object) => void }
}
const dispatch = jest.fn()
const phone = { trackingAuthorization: 3, isEnabled: true, advertisingId: 'id-1' }

beforeEach(() => {
  device.setAttribution(phone)
  dispatch.mockClear()
})

test('records the phone with the client and with the member', async () => {
  recordDevicesWith(added => ({ type: 'UPDATE_DEVICES', added }))
  await configureAdjustService('token')(dispatch)
  const recorded = { type: 'idfa', id: 'id-1' }
  expect(dispatch.mock.calls).toEqual([
    [{ type: 'SET_DEVICE_ID_SUCCESS', device: recorded }],
    [{ type: 'UPDATE_DEVICES', added: recorded }],
  ])
})

test('a member who refuses is not followed', async () => {
  device.setAttribution({ trackingAuthorization: 2 })
  await configureAdjustService('token')(dispatch)
  expect(dispatch).not.toHaveBeenCalled()
})

test.each([{ isEnabled: false }, { advertisingId: '' }])('%j records nothing', async changes => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  device.setAttribution(changes)
  await configureAdjustService('token')(dispatch)
  expect(dispatch).not.toHaveBeenCalled()
  expect(log).toHaveBeenCalledWith('Error getting device id', expect.any(Error))
})

test('a refusal cancels a start that still waits', async () => {
  const starting = configureAdjustService('token')(dispatch)
  stopRefusedTrackers({ adjust: false })
  await starting
  expect(dispatch).not.toHaveBeenCalled()
})
