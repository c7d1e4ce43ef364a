import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { getCookiesFromStorage, getHasCookiesPrivacyExpired } from './privacyConsent'

afterEach(() => jest.useRealTimers())

test.each([
  ['2025-08-31T10:00:00', '2026-02-28T10:00:00', false],
  ['2025-08-31T10:00:00', '2026-02-28T10:00:01', true],
  [undefined, '2036-01-01T00:00:00', false],
])('an answer of %s, read at %s, has expired: %p', (answered, now, hasExpired) => {
  jest.useFakeTimers({ now: new Date(now) })
  const validationDate = answered ? new Date(answered).getTime() / 1000 : undefined
  expect(getHasCookiesPrivacyExpired({ validationDate })).toBe(hasExpired)
})

test('an answer that cannot be read is no answer, not an empty one', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  expect(await getCookiesFromStorage()).toEqual({})
  await storage.setItem(AsyncStorageConstants.COOKIES, '{"cookies":{"adjust":true}}')
  expect(await getCookiesFromStorage()).toEqual({ cookies: { adjust: true } })
  await storage.setItem(AsyncStorageConstants.COOKIES, '{')
  expect(await getCookiesFromStorage()).toBeUndefined()
  expect(log).toHaveBeenCalledWith('Error on getCookies', expect.any(Error))
})
