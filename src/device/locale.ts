import { getLanguageTag, getRegion } from './languageTag'

/** "region" gives the country that the device is set to, such as "FR", anything else the language. */
export const getDeviceLocale = (kind?: string): string =>
  kind === 'region' ? (getRegion() ?? '') : ((getLanguageTag() ?? 'en').split(/[-_]/)[0] as string)
