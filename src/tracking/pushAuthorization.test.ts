import { MixpanelService } from './mixpanelService'
import { getAuthorizationStatus, shouldDisplayPushAuthorizations } from './pushAuthorization'

const { device } = globalThis as unknown as {
  device: { setPushPermission: (permission: number) => void }
}
const navigate = jest.fn(() => 'opened')
const track = jest.spyOn(MixpanelService, 'track').mockImplementation()

beforeEach(() => jest.clearAllMocks())

const ask = (iOSPushAuthorization?: string) =>
  shouldDisplayPushAuthorizations({ navigation: { navigate }, iOSPushAuthorization })

test('a provisional permission opens the page that asks for the full one', async () => {
  device.setPushPermission(3)
  expect(await ask('authorized')).toBe('opened')
  expect(navigate.mock.calls).toEqual([['pushAuthorizationsScreen']])
  expect(track.mock.calls).toEqual([['Push authorizations viewed']])
})

test.each([
  [0, 'notDetermined'],
  [1, 'denied'],
  [2, 'authorized'],
  [4, 'ephemeral'],
  [5, false],
])('the permission %i is %p and opens nothing', async (permission, status) => {
  device.setPushPermission(permission)
  expect(await getAuthorizationStatus()).toBe(status)
  expect(await ask()).toBe(false)
  expect(navigate).not.toHaveBeenCalled()
})

test('a member who closed the page is not asked again', async () => {
  device.setPushPermission(3)
  expect(await ask('closed')).toBe(false)
  expect(track).not.toHaveBeenCalled()
})
