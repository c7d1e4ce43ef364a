import { combineReducers, legacy_createStore, applyMiddleware } from 'redux'
import { thunk } from 'redux-thunk'
import { storage } from '@/device/storage'
import { runLocalServices } from '../../local-services/testServer'

let mockLocale = 'en-GB'
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: mockLocale }] }))

runLocalServices()

let language: typeof import('.')
beforeAll(() => {
  language = require('.')
})
beforeEach(() => storage.removeItem('appLanguage'))

interface TestStore {
  dispatch: (action: unknown) => Promise<void>
  getState: () => import('.').LanguageRootState
  subscribe: (listener: () => void) => () => void
}

const createStore = ({ available = ['en', 'fr'], user = {} } = {}) => {
  const state = {
    clientApp: { supportedLanguages: { defaultLanguage: 'en', available } },
    users: { connected: user },
  }
  return legacy_createStore(
    combineReducers({
      language: language.languageReducer,
      clientApp: () => state.clientApp,
      users: () => state.users,
    }),
    applyMiddleware(thunk),
  ) as unknown as TestStore
}

const until = (
  store: TestStore,
  isReached: (state: import('.').LanguageState) => unknown,
): Promise<void> =>
  new Promise(resolve => {
    const leave = store.subscribe(() => {
      if (!isReached(store.getState().language)) return
      leave()
      resolve()
    })
  })

const loaded = (store: TestStore) => until(store, ({ isI18nLoaded }) => isI18nLoaded)

test.each([
  { device: 'fr-FR', chosen: 'fr' },
  { device: 'FR_ca', chosen: 'fr' },
  { device: 'es-ES', chosen: 'en' },
  { device: 'fr-FR', stored: 'de', chosen: 'de' },
])('on a device in $device with $stored stored the language is $chosen', async row => {
  mockLocale = row.device
  if (row.stored) await storage.setItem('appLanguage', row.stored)
  const store = createStore()
  const isLoaded = loaded(store)
  await store.dispatch(language.initAppLanguage())
  expect(store.getState().language).toEqual({
    appLanguage: row.chosen,
    isAppLanguageInit: true,
    isI18nLoaded: false,
  })
  await isLoaded
  expect(store.getState().language).toMatchObject({ appLanguage: row.chosen, isI18nLoaded: true })
})

test('the language in the settings is shown and kept for the next start', async () => {
  mockLocale = 'en-GB'
  const store = createStore({ user: { _id: 'a1', client: { settings: { language: 'fr' } } } })
  await store.dispatch(language.initAppLanguage())
  const isFrench = until(store, ({ appLanguage }) => appLanguage === 'fr')
  await store.dispatch(language.updateLanguageFromUserLanguage(store.getState()))
  await isFrench
  expect(await storage.getItem('appLanguage')).toBe('fr')
})

test('a member who is loaded before the client gets its texts in the right language', async () => {
  mockLocale = 'en-GB'
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const store = createStore({ user: { _id: 'a1', client: { settings: { language: 'fr' } } } })
  await store.dispatch(language.updateLanguageFromUserLanguage(store.getState()))
  await store.dispatch(language.initAppLanguage())
  expect(store.getState().language.appLanguage).toBe('fr')
  expect(warn).not.toHaveBeenCalled()
})

test('a change that is asked for during the set-up of a client outlasts it', async () => {
  const store = createStore()
  await store.dispatch(language.initAppLanguage())
  const isLoaded = loaded(store)
  const setUp = store.dispatch(language.initAppLanguage())
  const change = store.dispatch(language.changeLanguage({ language: 'fr' }))
  await Promise.all([setUp, change, isLoaded])
  expect(store.getState().language.appLanguage).toBe('fr')
  expect(language.i18n.t('offline.connection.title')).toBe('Pas de connexion internet')
})
