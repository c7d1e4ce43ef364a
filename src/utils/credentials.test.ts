// Credentials from an earlier version are moved once per start, so each test loads the modules
// anew.
const start = () => {
  jest.resetModules()
  return {
    ...(require('./credentials') as typeof import('./credentials')),
    plain: (require('@/device/storage') as typeof import('@/device/storage')).storage,
    secure: require('expo-secure-store') as typeof import('expo-secure-store'),
  }
}

test('signing in and out counts from the next request', async () => {
  const { getToken, removeCredentials, setCredentials } = start()
  expect(await getToken()).toBeUndefined()
  await setCredentials({ id: 'a1', token: 'first' })
  await setCredentials({ id: 'a2', token: 'second' })
  expect(await getToken()).toBe('second')
  await removeCredentials()
  expect(await getToken()).toBeUndefined()
})

test('a refused write rejects and leaves nothing of the previous member', async () => {
  const { getToken, secure, setCredentials } = start()
  await setCredentials({ id: 'a1', token: 'first' })
  jest.spyOn(secure, 'setItemAsync').mockRejectedValueOnce(new Error('full'))
  await expect(setCredentials({ id: 'a2', token: 'second' })).rejects.toThrow('full')
  expect(await getToken()).toBeUndefined()
})

test('credentials of an earlier version move into the secure store', async () => {
  const { getCredentials, plain, removeCredentials, secure } = start()
  await plain.setItem('CREDENTIALS', '{"id":"a1","token":"old"}')
  expect(await getCredentials()).toEqual({ id: 'a1', token: 'old' })
  expect(await plain.getItem('CREDENTIALS')).toBeNull()
  expect(await secure.getItemAsync('CREDENTIALS')).toBe('{"id":"a1","token":"old"}')
  await removeCredentials()
  expect(await getCredentials()).toBeUndefined()
})

test('a member who signs out at once does not come back with the move', async () => {
  const { getToken, plain, removeCredentials } = start()
  await plain.setItem('CREDENTIALS', '{"id":"a1","token":"old"}')
  await Promise.all([getToken(), removeCredentials()])
  expect(await getToken()).toBeUndefined()
})

test('a session outlasts the start, but on iOS not the application', async () => {
  const { getToken, plain, secure, setCredentials } = start()
  await secure.setItemAsync('CREDENTIALS', '{"id":"a1","token":"of a deleted application"}')
  expect(await getToken()).toBeUndefined()
  await setCredentials({ id: 'a2', token: 'second' })

  jest.doMock('expo-secure-store', () => secure)
  jest.doMock('@/device/storage', () => ({ storage: plain }))
  expect(await start().getToken()).toBe('second')
})
