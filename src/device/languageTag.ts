import { getLocales } from 'expo-localization'

/** Such as "fr-FR". */
export const getLanguageTag = (): string | undefined => getLocales()[0]?.languageTag

/** Such as "FR". On iOS it is a setting of its own: who reads British English may live in France. */
export const getRegion = (): string | null | undefined => getLocales()[0]?.regionCode

/** Sets the language in which screen readers speak. On a phone they use the phone's own. */
export const setPageLanguage = (_tag: string): void => {}
