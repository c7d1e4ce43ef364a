import { languageReducer } from '@/i18n'
import { clientAppReducer } from './clientApp/reducer'

/** The application's own keys of the one store. */
export const appReducers = {
  language: languageReducer,
  clientApp: clientAppReducer,
}
