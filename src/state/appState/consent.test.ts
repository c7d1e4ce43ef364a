import { storage } from '@/device/storage'
import { checkForCookies, getQelStore, getShouldSeeCookiesScreen } from '..'

const now = Math.floor(Date.now() / 1000)
const day = 86_400

test.each([
  { stored: null, isDue: true, isKept: false },
  { stored: '{damaged', isDue: true, isKept: false },
  { stored: `{"validationDate":${now},"cookies":{}}`, isDue: false, isKept: true },
  { stored: `{"validationDate":${now}}`, isDue: true, isKept: true },
  { stored: `{"validationDate":${now - 190 * day},"cookies":{}}`, isDue: true, isKept: false },
  { stored: '{"cookies":{"braze":true}}', isDue: false, isKept: true },
])('after the answer $stored the consent form is due: $isDue', async answer => {
  jest.spyOn(console, 'error').mockImplementation()
  await storage.removeItem('cookiesPrivacy')
  if (answer.stored) await storage.setItem('cookiesPrivacy', answer.stored)
  const store = getQelStore()
  expect(getShouldSeeCookiesScreen(store.getState())).toBeNull()
  await store.dispatch(checkForCookies())
  expect(getShouldSeeCookiesScreen(store.getState())).toBe(answer.isDue)
  expect((await storage.getItem('cookiesPrivacy')) !== null).toBe(answer.isKept)
})
