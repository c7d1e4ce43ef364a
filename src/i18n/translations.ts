import { createInstance, type i18n as Instance, type InitOptions } from 'i18next'
import type { Dispatch } from 'redux'
import { getBuildValue, getOneskyId } from '@/config/build'
import { dayjs } from '@/config/dates'
import { fetchJson } from '@/device/fetchJson'
import { setPageLanguage } from '@/device/languageTag'
import { storage } from '@/device/storage'
import { I18N_LOADED_SUCCESS } from './actionTypes'
import { allowMissingKey, reportMissingKey } from './missingKeys'

/** The application's one translation service. Every visible text is a key resolved here. */
export const i18n = {
  /** The instance whose texts are shown. */
  get instance(): Instance | undefined {
    return current
  },

  /**
   * Loads the texts of a client's languages. Returns the new instance before it has loaded; until
   * then the current one stays in use. Every load ends with `I18N_LOADED_SUCCESS`. A client without
   * languages gets English texts.
   */
  configure(
    {
      clientSupportedLanguages,
      locale = 'en',
    }: { clientSupportedLanguages: (string | undefined)[]; locale?: string },
    dispatch: Dispatch,
  ): Instance {
    lastRequest++
    const load = ++lastLoad
    const instance = createInstance()
    instance.on('languageChanged', (...args) => {
      // The listeners render dates, so the language of the dates has to change before they are called.
      if (instance === current) followLanguage(instance)
      emit('languageChanged', ...args)
    })
    storage.setItem('@i18n:config', JSON.stringify({ file: catalogueFile() })).catch(() => {})

    const supported = clientSupportedLanguages.flatMap(language => language || [])
    const start = async () => {
      const resources = await loadCatalogues(
        [locale, ...supported].filter(language => isSupported(language, supported)),
      )
      await instance.init({
        ...fixedOptions,
        lng: locale,
        fallbackLng: supported,
        // i18next finds "pt-BR" only if "pt" is listed too. It adds "cimode" to every list, so an
        // empty one would allow no language.
        supportedLngs: supported.length > 0 && supported.flatMap(hierarchy),
        resources,
      })
      if (!hasTexts(current) || (hasTexts(instance) && load === lastLoad)) {
        current = instance
        followLanguage(instance)
      }
      emit('loaded', instance)
      setTimeout(() => dispatch({ type: I18N_LOADED_SUCCESS, language: locale }))
    }
    loading = start()
    return instance
  },

  /** Returns the text of a key, or the key itself if there is none. */
  t(key?: string, options?: Record<string, unknown>): string {
    if (process.env.EXPO_PUBLIC_TEST_BUILD && key && options?.defaultValue === undefined) {
      if (hasTexts(current) && !current?.exists(key, options)) reportMissingKey(key)
    }
    return current ? current.t(key as string, options) : (key as string)
  },

  exists(key: string, options?: Record<string, unknown>): boolean {
    if (process.env.EXPO_PUBLIC_TEST_BUILD) allowMissingKey(key)
    return current?.exists(key, options) ?? false
  },

  /**
   * Changes the language once a running load has ended. Returns false if another language has been
   * requested meanwhile, which is then shown instead. Rejects if there are no texts at all.
   */
  async changeLanguage({ language }: { language: string }): Promise<boolean> {
    const request = ++lastRequest
    await loading
    if (!current) throw new Error('No texts have been loaded')
    const instance = current
    if (isSupported(language, supportedBy(instance))) {
      Object.assign(instance.store.data, await loadCatalogues([language], { onlyMissing: true }))
    }
    if (request !== lastRequest) return false
    await instance.changeLanguage(language)
    return true
  },

  /** Returns a `t` for one language, for background work. The texts on screen stay as they are. */
  async loadTranslator(language: string) {
    const instance = createInstance()
    const resources = await loadCatalogues([language])
    // Otherwise i18next would wait for a timer, and timers stand still in the background.
    await instance.init({ ...fixedOptions, initImmediate: false, lng: language, resources })
    return (key?: string, options?: Record<string, unknown>): string =>
      instance.t(key as string, options)
  },

  /** Adds a listener, and returns a function that removes it. */
  on(event: I18nEvent, fn: Listener): () => void {
    const registration = { event, fn }
    registrations.push(registration)
    if (event === 'loaded' && current) fn(current as never)
    return () => {
      registrations = registrations.filter(other => other !== registration)
    }
  },

  /** Whether any catalogue has been loaded. */
  hasTexts: () => hasTexts(current),

  i18nLanguages: () => ({ i18n: { file: catalogueFile() } }),
}

type I18nEvent = 'loaded' | 'languageChanged'
type Listener = (...args: never[]) => void
type Texts = Record<string, string>

const NAMESPACE = 'translations'

const fixedOptions: InitOptions = {
  ns: [NAMESPACE],
  defaultNS: NAMESPACE,
  // Plural keys of the catalogues end in "_plural".
  compatibilityJSON: 'v3',
  nonExplicitSupportedLngs: true,
  // Keys are flat: their dots and colons are no separators. `t` also receives texts of server records.
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  parseMissingKeyHandler: (key, defaultText) => defaultText ?? key,
}

let current: Instance | undefined
let loading: Promise<void> | undefined
let registrations: { event: I18nEvent; fn: Listener }[] = []
// These counters ensure that the language requested last is shown, whichever catalogue arrives first.
let lastLoad = 0
let lastRequest = 0

const emit = (event: I18nEvent, ...args: unknown[]) => {
  for (const { event: wanted, fn } of [...registrations]) {
    if (wanted === event) fn(...(args as never[]))
  }
}

const hasTexts = (instance?: Instance) =>
  Object.values(instance?.store.data ?? {}).some(
    texts => Object.keys(texts[NAMESPACE] ?? {}).length > 0,
  )

const followLanguage = ({ language, resolvedLanguage = language }: Instance) => {
  // dayjs keeps its previous locale if it does not know the new one, so English is set first.
  dayjs.locale('en')
  dayjs.locale(resolvedLanguage)
  setPageLanguage(resolvedLanguage)
}

const supportedBy = (instance: Instance) => (instance.options.supportedLngs || []) as string[]

// "fr-CA" is supported if "fr" is, and an empty list supports every language.
const isSupported = (language: string, supported: string[]) =>
  Boolean(language) &&
  (supported.length === 0 || hierarchy(language).some(code => supported.includes(code)))

const hierarchy = (language: string) => [language, language.split('-')[0] as string]

const loadCatalogues = async (
  languages: string[],
  { onlyMissing = false } = {},
): Promise<Record<string, { translations: Texts }>> => {
  const codes = [...new Set(languages.flatMap(hierarchy))]
  const catalogues = await Promise.all(
    codes.map(code => (onlyMissing && lastTexts[code]) || loadCatalogue(code)),
  )
  return Object.fromEntries(
    codes.map((code, position) => [code, { [NAMESPACE]: catalogues[position] ?? {} }]),
  )
}

// Texts loaded before, for a change of language and in case a later load fails.
const lastTexts: Record<string, Texts> = {}

const loadCatalogue = async (language: string): Promise<Texts | undefined> => {
  const address = catalogueFile().replace('{{lng}}', language).replace('{{ns}}', NAMESPACE)
  try {
    const texts = await fetchJson<Texts>(address)
    // Without a prototype, so that the text "constructor" is not mistaken for a key.
    lastTexts[language] = Object.assign(Object.create(null), texts)
  } catch {
    // The application continues with the texts that it has.
  }
  return lastTexts[language]
}

const catalogueFile = () => {
  const ownProject = getOneskyId()
  return (
    `${getBuildValue('CATALOGUE_URL')}/merge/{{lng}}/{{ns}}.json` +
    '?1001=translations.json&1002=translations.json&1003=translations.json&' +
    (ownProject ? `${ownProject}=translations.json` : '')
  )
}
