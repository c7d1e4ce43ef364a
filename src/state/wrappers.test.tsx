import type { ComponentType } from 'react'
import { Text } from 'react-native'
import { app, idOf, services } from './shared/testStart'

let testing: typeof import('@testing-library/react-native/pure')

beforeEach(async () => {
  // Each start resets the modules, so it needs its own copy of the library.
  testing = require('@testing-library/react-native/pure')
  await app.dispatch(app.state.setStore())
  await app.dispatch(app.state.setClient())
  await app.until(({ language }) => language.isI18nLoaded)
})
afterEach(() => testing.cleanup())

const draw = (...Screens: ComponentType[]) => {
  const { renderScreen } =
    require('@/start/testing/renderScreen') as typeof import('@/start/testing/renderScreen')
  const screens = Screens.map((Screen, position) => <Screen key={position} />)
  renderScreen(<>{screens}</>, { store: app as never })
  return testing.screen
}
const dispatch = (action: unknown) =>
  testing.act(async () => {
    await app.dispatch(action as never)
  })

test('a bound screen is drawn again only for what it reads', async () => {
  const { injectClient, injectUser, withI18n, withSnackBar } = app.state
  const Screen = jest.fn(({ t }: { t: (key: string) => string }) => <Text>{t('generic.km')}</Text>)
  draw(injectUser(injectClient(withI18n(Screen))) as ComponentType)
  expect(Screen).toHaveBeenCalledTimes(1)
  await dispatch({ type: 'UNKNOWN' })
  await dispatch({ type: 'LOAD_FEED_ERROR' })
  await dispatch(app.state.showSnackBar({ title: 'Saved' }))
  expect(Screen).toHaveBeenCalledTimes(1)

  const Host = jest.fn(() => null)
  draw(withSnackBar(Host) as ComponentType)
  await dispatch(app.state.showSnackBar({ title: 'Lost' }))
  expect(Host).toHaveBeenCalledTimes(2)
  expect(Host).toHaveBeenLastCalledWith(
    {
      snackbarConfig: expect.objectContaining({ title: 'Lost' }),
      showSnackBar: expect.any(Function),
      hideSnackBar: expect.any(Function),
    },
    undefined,
  )
})

test('a new language shows at once', async () => {
  const { changeLanguage } = require('@/i18n') as typeof import('@/i18n')
  const { Translate } = app.state
  const screen = draw(() => <Translate tKey="offline.connection.title" />)
  screen.getByText('No internet connection')
  await dispatch(changeLanguage({ language: 'fr' }))
  screen.getByText('Pas de connexion internet')
})

test('actions win over the state, and the state over what the parent gives', async () => {
  const { createInjector } = app.state
  const inject = createInjector({
    state: () => ({ a: 'state', b: 'state' }),
    actions: { a: (word: string) => async () => `${word} dispatched` },
  })
  const Screen = jest.fn(
    (_: { a: (word: string) => Promise<string>; b: string; c: string }) => null,
  )
  const Bound = inject(Screen) as ComponentType<object>
  draw(() => <Bound {...{ a: 'own', b: 'own', c: 'own' }} />)
  const [inputs] = Screen.mock.lastCall!
  expect(inputs).toEqual({ a: expect.any(Function), b: 'state', c: 'own' })
  expect(await inputs.a('was')).toBe('was dispatched')
})

test('a missing language is sent once, however many rows mount', async () => {
  // Older accounts have their language in the metadata only.
  const membership = {
    settings: { language: null },
    information: { metadata: { language: 'fr' } },
  }
  await services.send('PATCH', `/dev/records/members/${idOf('a', 6)}`, { membership })
  await app.dispatch(app.state.login(services.member(6)))
  await services.forgetRequests()
  const Row = app.state.injectUser(() => null) as ComponentType
  draw(Row, Row, Row)
  await testing.waitFor(() => expect(app.state.getUserLanguage(app.getState())).toBe('fr'))
  const saves = (await services.memberRequests()).filter(({ path }) => path.endsWith('/settings'))
  expect(saves).toMatchObject([{ body: { settings: { language: 'fr', measurement: 'imperial' } } }])
})

test('the member loads as soon as the client is known, unless somebody is signed in', async () => {
  await app.credentials.setCredentials(services.member(3))
  const Screen = app.state.loadUser(() => null) as ComponentType
  draw(Screen)
  await testing.waitFor(() => expect(app.getState().users.connected._id).toBe(idOf('a', 3)))
  draw(Screen)
  expect(app.types().filter(type => type === 'LOAD_USER_REQUEST')).toHaveLength(1)
})

test('distances are written in the units of the member', () => {
  const { AsDistance, formatNumber } = app.state
  expect([
    AsDistance(1500),
    AsDistance(999, { unit: undefined }),
    AsDistance(999, { unit: 'km' }),
    AsDistance(1000, { measurementSystem: 'imperial' }),
    AsDistance(250, { type: 'climb' }),
    AsDistance(250, { type: 'climb', asObject: true }),
    formatNumber(1234.5, { unit: 'km', lang: 'de' }),
  ]).toEqual(['1.5 km', '999 m', '0.999 km', '1,093.613 yards', '250', { value: '250' }, '1.234,5'])
})

test('a screen has the text of a distance in place of the metres', () => {
  const cases: [metres: number, format: object | undefined, text: unknown][] = [
    [5000, { value: '{value} {label}' }, '5 km'],
    [5000, undefined, '5'],
    [0, undefined, undefined],
    [0, { asObject: true }, { value: '0', label: 'm' }],
  ]
  for (const [metres, format, text] of cases) {
    const Screen = jest.fn((_: { length: unknown }) => null)
    const Measured = app.state.withDistance({ prop: { name: 'length', format } })(Screen)
    draw(() => <Measured {...{ length: metres }} />)
    expect(Screen.mock.lastCall![0].length).toEqual(text)
  }
})
