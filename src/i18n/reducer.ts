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

export const languageReducer = (state = initialState, untyped: Action): LanguageState => {
  const action = untyped as LanguageAction
  switch (action.type) {
    case I18N_LOADED_SUCCESS:
      return { ...state, isI18nLoaded: true }
    case INIT_LANGUAGE_SUCCESS:
      return { ...state, appLanguage: action.language ?? null, isAppLanguageInit: true }
    case CHANGE_LANGUAGE_SUCCESS:
      return { ...state, appLanguage: action.language }
    default:
      return state
  }
}
