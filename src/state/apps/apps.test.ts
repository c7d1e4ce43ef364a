import { app, idOf, services } from '../shared/testStart'

const CONNECTIONS = `/apps/users/${idOf('a', 1)}/apps`

let actions: typeof import('./actions')
const names = () => app.getState().apps.connected.map(held => held.app)

beforeEach(async () => {
  actions = require('./actions')
  await app.dispatch(app.state.setStore())
  await app.dispatch(app.state.login(services.member(1)))
  await app.dispatch(actions.getUserApps())
  await app.dispatch(actions.createUserApp('old'))
})

test('a removal keeps the connection that was made while it was under way', async () => {
  await services.arm(`${CONNECTIONS}/old`, { method: 'DELETE', delay: 500 })
  const removal = app.dispatch(actions.deleteUserApp('old'))
  await app.dispatch(actions.createUserApp('new'))
  expect(await removal).toBe(true)
  expect(names()).toContain('new')
  expect(names()).not.toContain('old')
})

test('a removal without an answer has failed, and its second try succeeds', async () => {
  await services.arm(`${CONNECTIONS}/old`, { method: 'DELETE', lost: true })
  expect(await app.dispatch(actions.deleteUserApp('old'))).toBe(false)
  expect(names()).toContain('old')
  expect(await app.dispatch(actions.deleteUserApp('old'))).toBe(true)
  expect(names()).not.toContain('old')
})

test('the pairing page leads back to an address that counts as a success', async () => {
  const { getAppConnectPage, handleConnectionToApp } = app.state
  const page = new URL((await getAppConnectPage({ app: { name: 'other' } }))!)
  const follow = (name: string) => handleConnectionToApp({ url: page.searchParams.get(name)! })
  await expect(follow('callbackSuccess')).resolves.toBe(true)
  await expect(follow('callbackError')).rejects.toBeUndefined()
  // The URL of the pairing page contains both callbacks, but encoded.
  const own = handleConnectionToApp({ url: page.href })
  expect(await Promise.race([own, Promise.resolve('pending')])).toBe('pending')
})
