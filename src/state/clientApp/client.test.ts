import { app, idOf, pause, restart, services } from '../shared/testStart'

beforeEach(() => app.dispatch(app.state.setStore()))

const DEMO = idOf('c', 1)
const PLAIN = idOf('c', 2)
const clientPath = (client: string) => `/core/v3/clients/${client}`
const name = () => app.getState().clientApp.display.name

test('the stored client serves at once and the server brings the newer one', async () => {
  await app.dispatch(app.state.setClient())
  await restart()
  await app.dispatch(app.state.setStore())
  await services.send('PATCH', `/dev/records/clients/${DEMO}`, { display: { name: 'Newer' } })
  app.actions.length = 0
  await app.dispatch(app.state.setClient())
  expect(app.types().filter(type => type !== 'I18N_LOADED_SUCCESS')).toEqual([
    'RETRIEVE_CLIENT',
    'RETRIEVE_CLIENT_SUCCESS',
    'INIT_LANGUAGE_SUCCESS',
    'SET_CLIENT_REQUEST',
    'SET_CLIENT_SUCCESS',
  ])
  expect(name()).toBe('Newer')
  expect(JSON.parse((await app.storage.getItem('client'))!).display.name).toBe('Newer')
})

test.each([`{"_id":"${PLAIN}"}`, '{damaged', 'null'])(
  'the stored text %s counts as nothing stored',
  async stored => {
    await app.storage.setItem('client', stored)
    await services.arm(clientPath(DEMO), { status: 500 })
    await app.dispatch(app.state.setClient())
    expect(app.getState().clientApp).toEqual({ ...app.client.initialState, isInit: true })
    expect(await app.storage.getItem('client')).toBe(stored)
  },
)

test('of several failures in a row the first alone is reported', async () => {
  const report = jest.spyOn(app.crashReports, 'reportError').mockImplementation()
  await services.arm(clientPath(DEMO), { status: 500, times: 2 })
  await app.dispatch(app.state.setClient())
  await app.dispatch(app.state.setClient())
  expect(report).toHaveBeenCalledTimes(1)
  expect(report.mock.lastCall![0]).toHaveProperty('message', 'Error fetching client')
  await app.dispatch(app.state.setClient())
  await services.arm(clientPath(DEMO), { drop: true })
  await app.dispatch(app.state.setClient())
  expect(report).toHaveBeenCalledTimes(2)
  expect(name()).toBe('Demo')
})

test('a client that arrives after the sign-out serves, and is not kept', async () => {
  await services.arm(clientPath(DEMO), { delay: 200 })
  const late = app.dispatch(app.state.setClient())
  await pause(50)
  await app.dispatch(app.state.logout())
  await late
  expect(name()).toBe('Demo')
  expect(await app.storage.getItem('client')).toBeNull()
})

test('an empty answer is no client', async () => {
  await services.arm(clientPath(DEMO), { status: 200, body: '' })
  await app.dispatch(app.state.setClient())
  expect(app.getState().clientApp).toEqual({ ...app.client.initialState, isInit: true })
  expect(await app.storage.getItem('client')).toBeNull()
  expect(app.types()).not.toContain('INIT_LANGUAGE_SUCCESS')
})

test.each(['<html>Log in to this network</html>', {}, { _id: DEMO, activitiesType: 'all' }])(
  'the answer %j replaces neither the held client nor the stored one',
  async body => {
    await app.dispatch(app.state.setClient())
    const stored = await app.storage.getItem('client')
    await services.arm(clientPath(DEMO), { body })
    await app.dispatch(app.state.setClient())
    // Actions for the translations may follow this one.
    expect(app.types().findLast(type => type.startsWith('SET_CLIENT'))).toBe('SET_CLIENT_ERROR')
    expect(name()).toBe('Demo')
    expect(await app.storage.getItem('client')).toBe(stored)
  },
)

test('a stored client that cannot be applied counts as none', async () => {
  await app.storage.setItem('client', JSON.stringify({ _id: DEMO, activitiesType: [null] }))
  await app.dispatch(app.state.setClient())
  expect(name()).toBe('Demo')
  expect(app.types()).toContain('INIT_LANGUAGE_SUCCESS')
})

test('a refusal counts for a start that has read the consent before it', async () => {
  const starting = app.dispatch(app.state.configureServices({ _id: DEMO }))
  const tracking = require('@/tracking') as typeof import('@/tracking')
  const init = jest.spyOn(tracking.MixpanelService, 'init')
  tracking.stopRefusedTrackers({ mixpanel: false })
  await starting
  expect(init).not.toHaveBeenCalled()
})

describe('another country', () => {
  test('brings its client and signs out, and a late answer for the first changes nothing', async () => {
    await app.dispatch(app.state.login(services.member(1)))
    await services.arm(clientPath(DEMO), { delay: 300 })
    const late = app.dispatch(app.state.setClient())
    await pause(50)
    expect(await app.dispatch(app.state.updateStore('BR'))).toBe(true)
    expect(app.getState().users.connected).toEqual({})
    await app.until(({ clientApp }) => clientApp._id === PLAIN)
    await late
    expect(app.getState().appStore).toEqual({ country: 'BR', clientId: PLAIN })
    expect(name()).toBe('Plain')
  })

  test('is not kept when the phone refuses to sign out', async () => {
    jest
      .spyOn(app.storage, 'removeItem')
      .mockResolvedValueOnce()
      .mockRejectedValueOnce(new Error('refused'))
    expect(await app.dispatch(app.state.updateStore('BR'))).toBe(false)
    expect(app.types()).toContain('UPDATE_STORE_ERROR')
    expect(app.getState().appStore).toEqual({ country: 'GB', clientId: DEMO })
  })
})

test('a country that cannot be read counts as none stored', async () => {
  jest.spyOn(app.storage, 'getItem').mockRejectedValueOnce(new Error('locked'))
  await app.dispatch(app.state.setStore())
  expect(app.getState().appStore).toEqual({ country: 'GB', clientId: DEMO })
})

test('the phone keeps its name while records come and go', async () => {
  const device = { type: 'gps_adid', id: 'phone-1' }
  app.dispatch({ type: 'SET_DEVICE_ID_SUCCESS', device } as never)
  for (const clientId of [DEMO, PLAIN]) {
    await app.dispatch(app.state.setClient({ clientId }))
    expect(app.state.getDevice(app.getState())).toEqual(device)
    expect(app.state.getAppToken(app.getState())).toBe(clientId === DEMO ? 'demo' : undefined)
  }
})
