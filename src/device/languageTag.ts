import { getLocales } from 'expo-localization'

/** Such as "fr-FR". */
export const getLanguageTag = (): string | undefined => getLocales()[0]?.languageTag

/** Tells screen readers in which language to speak. A phone's go by the phone's own. */
export const setPageLanguage = (_tag: string): void => {}
