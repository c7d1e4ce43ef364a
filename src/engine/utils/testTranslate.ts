import i18next from 'i18next'
import { readCatalogue } from '../../../local-services/catalogue'
import type { Translate } from './translate'

/** For tests: the application's texts in one language, read as the application reads them. */
export function translateInto(language: string): Translate {
  const instance = i18next.createInstance()
  void instance.init({
    lng: language,
    resources: { [language]: { translation: readCatalogue(language) } },
    compatibilityJSON: 'v3',
    nsSeparator: false,
    keySeparator: false,
    interpolation: { escapeValue: false },
    initImmediate: false,
  })
  return instance.t
}
