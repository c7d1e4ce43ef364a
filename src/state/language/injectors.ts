import { createSelector } from 'reselect'
import {
  changeLanguage,
  getAppLanguage,
  getIsAppLanguageInit,
  getIsI18nLoaded,
  i18n,
  initAppLanguage,
} from '@/i18n'
import {
  getSupportedLanguages,
  getSupportedLanguagesDefault,
  getSupportedLanguagesList,
} from '../clientApp/selectors'
import type { RootState } from '../getQelStore'
import { createInjector, type InputsOf } from '../shared/createInjector'

export const injectLanguage = createInjector({
  state: (state: RootState) => ({
    appLanguage: getAppLanguage(state),
    isAppLanguageInit: getIsAppLanguageInit(state),
    supportedLanguages: getSupportedLanguages(state),
    supportedLanguagesDefault: getSupportedLanguagesDefault(state),
    supportedLanguagesList: getSupportedLanguagesList(state),
    isI18nLoaded: getIsI18nLoaded(state),
  }),
  actions: { initAppLanguage, changeLanguage },
})

/**
 * Creates new functions whenever the translations change, so that components using them render
 * again.
 */
const getTranslations = createSelector([({ language }: RootState) => language], () => ({
  t: (...args: Parameters<typeof i18n.t>) => i18n.t(...args),
  exists: (...args: Parameters<typeof i18n.exists>) => i18n.exists(...args),
}))

/** Passes `t`, which returns the translation of a key. */
export const withI18n = createInjector({ state: getTranslations })

export type WithI18n = InputsOf<typeof withI18n>
