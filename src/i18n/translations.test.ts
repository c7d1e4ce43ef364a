import { runLocalServices } from '../../local-services/testServer'

const services = runLocalServices()

let i18n: typeof import('./translations').i18n
let dayjs: typeof import('@/config/dates').dayjs

beforeEach(async () => {
  jest.resetModules()
  await services.post('/dev/reset')
  i18n = require('./translations').i18n
  dayjs = require('@/config/dates').dayjs
})

const KEY = 'offline.connection.title'
const ENGLISH = 'No internet connection'
const FRENCH = 'Pas de connexion internet'

const configure = (
  locale?: string,
  clientSupportedLanguages: (string | undefined)[] = ['en', 'fr'],
) =>
  new Promise<{ type: string; language: string }>(resolve =>
    i18n.configure({ clientSupportedLanguages, locale }, resolve as never),
  )
const armTexts = (language: string, fault: Parameters<typeof services.arm>[1]) =>
  services.arm(`/catalogue/merge/${language}/`, fault)

test('before any load a key is its own text', async () => {
  expect(i18n.t(KEY)).toBe(KEY)
  expect(i18n.t()).toBeUndefined()
  expect(i18n.exists(KEY)).toBe(false)
  await expect(i18n.changeLanguage({ language: 'fr' })).rejects.toThrow()
})

test('texts come in the language, then in the fallback languages', async () => {
  expect(await configure('fr')).toEqual({ type: 'I18N_LOADED_SUCCESS', language: 'fr' })
  expect(i18n.t(KEY)).toBe(FRENCH)
  expect(dayjs.locale()).toBe('fr')
  await configure('de')
  expect(i18n.t(KEY)).toBe(ENGLISH)
  await configure('fr-CA')
  expect(i18n.t(KEY)).toBe(FRENCH)
  await configure('fr-CA', ['en', 'fr-CA'])
  expect(i18n.t(KEY)).toBe(FRENCH)
})

test('a client without languages has English texts', async () => {
  await configure(undefined, [undefined])
  expect(i18n.t(KEY)).toBe(ENGLISH)
})

test('the texts of records show unchanged', async () => {
  await configure('en')
  const texts = ['Race:2026', 'offline', 'constructor', 'Win {{2}} or $t(more)', 'Ready. Go', '']
  expect(texts.map(text => i18n.t(text))).toEqual(texts)
  expect(texts.filter(text => i18n.exists(text))).toEqual([])
})

test('a failing catalogue leaves working texts in place, and the store still hears of the load', async () => {
  await configure('en', ['en'])
  await armTexts('', { status: 500, times: 10 })
  expect(await configure('fr', ['fr'])).toMatchObject({ language: 'fr' })
  expect(i18n.t(KEY)).toBe(ENGLISH)
  expect(dayjs.locale()).toBe('en')
})

test('a language that fails to load again keeps the texts it had', async () => {
  await configure('fr')
  await armTexts('fr', { status: 500 })
  await configure('fr')
  expect(i18n.t(KEY)).toBe(FRENCH)
})

test('an older load that ends later does not become current', async () => {
  await configure('en', ['en'])
  await armTexts('fr', { delay: 400 })
  const older = configure('fr', ['fr'])
  const newer = configure('en', ['en'])
  expect([await older, await newer]).toMatchObject([{ language: 'fr' }, { language: 'en' }])
  expect(i18n.t(KEY)).toBe(ENGLISH)
  expect(dayjs.locale()).toBe('en')
})

test('a change asked for while texts are loading is carried out afterwards', async () => {
  await armTexts('en', { delay: 300 })
  const loaded = configure('en')
  expect(await i18n.changeLanguage({ language: 'fr' })).toBe(true)
  await loaded
  expect(i18n.t(KEY)).toBe(FRENCH)
  expect(dayjs.locale()).toBe('fr')
})

test('of two changes the later one is shown, whichever catalogue arrives first', async () => {
  await armTexts('fr', { status: 500 })
  await configure('en', ['en', 'fr', 'de'])
  await armTexts('fr', { delay: 300 })
  const first = i18n.changeLanguage({ language: 'fr' })
  const second = i18n.changeLanguage({ language: 'en' })
  expect([await first, await second]).toEqual([false, true])
  expect(i18n.t(KEY)).toBe(ENGLISH)
})

test('a change of language fetches the texts only while they are not held', async () => {
  const countRequests = async () =>
    (await services.get<{ path: string }[]>('/dev/requests')).filter(({ path }) =>
      path.includes('/merge/fr/'),
    ).length
  await armTexts('fr', { status: 500 })
  await configure('en')
  for (const language of ['fr', 'en', 'fr']) await i18n.changeLanguage({ language })
  expect(i18n.t(KEY)).toBe(FRENCH)
  expect(await countRequests()).toBe(2)
})

test('dates are in the new language when the listeners hear of it', async () => {
  await configure('en')
  const locales: string[] = []
  i18n.on('languageChanged', () => locales.push(dayjs.locale()))
  await i18n.changeLanguage({ language: 'fr' })
  expect(locales).toEqual(['fr'])
})

test('a listener hears of the current texts at once and of later ones until it leaves', async () => {
  await configure('en')
  const listener = jest.fn()
  const leave = i18n.on('loaded', listener)
  i18n.on('loaded', listener)
  expect(listener).toHaveBeenCalledTimes(2)
  leave()
  leave()
  await configure('fr')
  expect(listener).toHaveBeenCalledTimes(3)
  expect(listener).toHaveBeenLastCalledWith(i18n.instance)
})
