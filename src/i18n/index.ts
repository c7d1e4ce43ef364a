export {
  changeLanguage,
  initAppLanguage,
  resetAppLanguage,
  updateLanguageFromUserLanguage,
} from './actions'
export { CHANGE_LANGUAGE_SUCCESS, I18N_LOADED_SUCCESS, INIT_LANGUAGE_SUCCESS } from './actionTypes'
export { languageReducer, type LanguageState } from './reducer'
export {
  getAppLanguage,
  getAreTextsMissing,
  getClientState,
  getCompatibleDeviceLanguage,
  getIsAppLanguageInit,
  getIsI18nLoaded,
  getSupportedLanguagesDefault,
  getSupportedLanguagesList,
  getUserLanguage,
  type LanguageRootState,
} from './selectors'
export { i18n } from './translations'
export { useTranslation } from './useTranslation'
