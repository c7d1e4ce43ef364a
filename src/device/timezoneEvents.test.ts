import { reloadAppAsync } from 'expo'
import { AppState, type AppStateStatus } from 'react-native'
import { followTimezone } from './timezoneEvents'

let mockTimezone = 'Europe/Paris'
jest.mock('expo-localization', () => ({ getCalendars: () => [{ timeZone: mockTimezone }] }))
jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }))

test('the application loads anew for who comes back to it in another time zone', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  followTimezone()
  const tell = listen.mock.calls[0]![1] as (state: AppStateStatus) => void
  const pass = async (...states: AppStateStatus[]) => {
    states.forEach(tell)
    await new Promise(setImmediate)
  }

  await pass('inactive', 'background', 'active')
  mockTimezone = 'America/New_York'
  // After a mere look at the control centre, a reload could empty a half-filled form.
  await pass('inactive', 'active')
  expect(reloadAppAsync).not.toHaveBeenCalled()
  await pass('inactive', 'background', 'active')
  expect(reloadAppAsync).toHaveBeenCalledTimes(1)
})

test('an application that was started without a screen loads anew when it first shows in another zone', async () => {
  jest.mocked(reloadAppAsync).mockClear()
  AppState.currentState = 'background'
  const listen = jest.spyOn(AppState, 'addEventListener')
  followTimezone()
  mockTimezone = 'Asia/Tokyo'
  listen.mock.calls.at(-1)![1]('active')
  await new Promise(setImmediate)
  expect(reloadAppAsync).toHaveBeenCalledTimes(1)
})
