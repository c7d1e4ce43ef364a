import type { Action } from 'redux'
import {
  CHANGE_LANGUAGE_SUCCESS,
  I18N_LOADED_SUCCESS,
  INIT_LANGUAGE_SUCCESS,
  type LanguageAction,
} from './actionTypes'

export interface LanguageState {
  appLanguage: string | null
  /** A language has been chosen once. */
  isAppLanguageInit: boolean
  /** Texts have been loaded once. */
  isI18nLoaded: boolean
}

const initialState: LanguageState = {
  appLanguage: null,
  isAppLanguageInit: false,
  isI18nLoaded: false,
}

export const languageReducer = (state = initialState, action: Action): LanguageState => {
  const { type, language } = action as LanguageAction
  switch (type) {
    case I18N_LOADED_SUCCESS:
      return { ...state, isI18nLoaded: true }
    case INIT_LANGUAGE_SUCCESS:
      return { ...state, appLanguage: language, isAppLanguageInit: true }
    case CHANGE_LANGUAGE_SUCCESS:
      return { ...state, appLanguage: language }
    default:
      return state
  }
}
