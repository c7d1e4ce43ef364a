export const INIT_LANGUAGE_SUCCESS = 'INIT_LANGUAGE_SUCCESS'
/** The value starts with a space. */
export const CHANGE_LANGUAGE_SUCCESS = ' CHANGE_LANGUAGE_SUCCESS'
export const I18N_LOADED_SUCCESS = 'I18N_LOADED_SUCCESS'

export type LanguageAction =
  /** `language` is absent if the client offers no languages. */
  | { type: typeof INIT_LANGUAGE_SUCCESS; language?: string }
  | { type: typeof CHANGE_LANGUAGE_SUCCESS | typeof I18N_LOADED_SUCCESS; language: string }
