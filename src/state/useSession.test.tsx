import { app, idOf, pause, services } from './shared/testStart'

const mockNetwork = {
  state: { isConnected: true, type: 'wifi' },
  listeners: new Set<() => void>(),
  subscribe: (listener: () => void) => {
    mockNetwork.listeners.add(listener)
    return () => mockNetwork.listeners.delete(listener)
  },
}
jest.mock('@react-native-community/netinfo', () => ({
  ...jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
  useNetInfo: () => {
    const { useSyncExternalStore } = require('react') as typeof import('react')
    return useSyncExternalStore(mockNetwork.subscribe, () => mockNetwork.state)
  },
}))

let testing: typeof import('@testing-library/react-native/pure')

beforeEach(async () => {
  // Each start resets the modules, so it needs its own copy of the library.
  testing = require('@testing-library/react-native/pure')
  await app.credentials.setCredentials(services.member(1))
})
afterEach(() => testing.cleanup())

const open = () => {
  const { renderScreen } =
    require('@/start/testing/renderScreen') as typeof import('@/start/testing/renderScreen')
  const Gate = () => {
    app.state.useSession()
    return null
  }
  renderScreen(<Gate />, { store: app as never })
}
const connect = (isConnected: boolean, type = isConnected ? 'wifi' : 'none') =>
  testing.act(async () => {
    mockNetwork.state = { isConnected, type }
    mockNetwork.listeners.forEach(listener => listener())
  })
const isComplete = () =>
  app.until(({ clientApp, users }) => clientApp._id && users.connected._id === idOf('a', 1))
const countLoads = () => app.types().filter(type => type === 'LOAD_USER_REQUEST').length

test('a start while the servers are down comes right by itself', async () => {
  await services.arm('/core/v3/clients', { drop: true })
  await services.arm('/users/users', { status: 503 })
  open()
  await app.until(({ clientApp, users }) => clientApp.isInit && users.isUnsettled)
  await isComplete()
  expect(countLoads()).toBe(2)
})

test('a sign-in while the member could not be loaded is the only load', async () => {
  await services.arm('/users/users', { status: 503 })
  open()
  await app.until(({ users }) => users.isUnsettled)
  await app.dispatch(app.state.login(services.member(2)))
  expect(app.getState().users.connected._id).toBe(idOf('a', 2))
  // Waits longer than the pause before the first load would be repeated.
  await pause(2500)
  expect(countLoads()).toBe(1)
})

test('texts that did not come at first come later', async () => {
  await services.arm('/catalogue', { status: 500, times: 2 })
  open()
  await app.until(({ language }) => language.isI18nLoaded)
  const { i18n } = require('@/i18n') as typeof import('@/i18n')
  expect(i18n.t('global.button.toConnect')).toBe('global.button.toConnect')
  await app.until(() => i18n.hasTexts())
  expect(i18n.t('global.button.toConnect')).not.toBe('global.button.toConnect')
})

test('a start without network waits for it', async () => {
  await connect(false)
  open()
  await app.until(({ appStore }) => appStore.clientId)
  expect(countLoads()).toBe(0)
  await connect(true)
  await isComplete()
  await connect(false)
  await connect(true)
  expect(countLoads()).toBe(1)
})

test("a start goes on before Android's first report of the network", async () => {
  await connect(false, 'unknown')
  open()
  await isComplete()
  await connect(true)
  expect(countLoads()).toBe(1)
})

test('another country brings its client once its server answers, and nobody back', async () => {
  open()
  await isComplete()
  await services.arm(`/core/v3/clients/${idOf('c', 2)}`, { status: 500, times: 2 })
  await app.dispatch(app.state.updateStore('BR'))
  await app.until(({ clientApp }) => clientApp._id === idOf('c', 2))
  expect(app.getState().users.connected).toEqual({})
  expect(await app.credentials.getToken()).toBeUndefined()
})
