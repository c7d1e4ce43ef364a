import { markLogin, takeLoginMark } from './loginMark'

test('a web login is awaited once, and not for ever', async () => {
  expect(await takeLoginMark()).toBe(false)

  await markLogin()
  expect(await takeLoginMark()).toBe(true)
  expect(await takeLoginMark()).toBe(false)

  await markLogin()
  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(now + 2 * 3_600_000)
  expect(await takeLoginMark()).toBe(false)
})
