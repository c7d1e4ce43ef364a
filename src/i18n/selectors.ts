import { createSelector } from 'reselect'
import { getDeviceLocale } from '@/device/locale'
import type { Client } from '@/engine/utils/records'
import type { LanguageState } from './reducer'
import { i18n } from './translations'

/** The part of the store that the language state reads. */
export interface LanguageRootState {
  language: LanguageState
  clientApp: Pick<Client, 'supportedLanguages'>
  users?: {
    connected?: {
      _id?: string
      client?: { settings?: { language?: string | null } | null } | null
    } | null
  }
  /** The member's client membership, held by the engine. */
  client?: unknown
}

const getLanguage = (state: LanguageRootState) => state.language
const getLanguages = (state: LanguageRootState) => state.clientApp.supportedLanguages

export const getAppLanguage = createSelector([getLanguage], ({ appLanguage }) => appLanguage)

export const getIsAppLanguageInit = createSelector(
  [getLanguage],
  ({ isAppLanguageInit }) => isAppLanguageInit,
)

export const getIsI18nLoaded = createSelector([getLanguage], ({ isI18nLoaded }) => isI18nLoaded)

/** Whether loading has ended without any texts, so that screens would show translation keys. */
export const getAreTextsMissing = (state: LanguageRootState) =>
  getIsI18nLoaded(state) && !i18n.hasTexts()

export const getClientState = (state: LanguageRootState) => state.client

export const getSupportedLanguagesDefault = createSelector(
  [getLanguages],
  languages => languages?.defaultLanguage,
)

export const getSupportedLanguagesList = createSelector(
  [getLanguages],
  languages => languages?.available ?? [languages?.defaultLanguage],
)

/** The language in the signed-in member's settings. */
export const getUserLanguage = createSelector(
  [(state: LanguageRootState) => state.users?.connected],
  user => (user?._id && user.client?.settings?.language) || null,
)

/** The device's language where the client offers it, else the client's default. */
export const getCompatibleDeviceLanguage = createSelector(
  [getSupportedLanguagesList, getSupportedLanguagesDefault],
  (supported, defaultLanguage) => {
    const deviceLanguage = getDeviceLocale('lang').toLowerCase()
    return supported.includes(deviceLanguage) ? deviceLanguage : defaultLanguage
  },
)
