export { setClient } from './clientApp/actions'
export { getQelStore, type QelStore, type RootState } from './getQelStore'
export { injectLanguage, withI18n, type WithI18n, type WithLanguage } from './language'
