import { getLocales } from 'expo-localization'

/** Such as "fr-FR". */
export const getLanguageTag = (): string | undefined => getLocales()[0]?.languageTag
