import { getLanguageTag, getRegion } from './languageTag'

/**
 * Returns the country of the device, such as "FR", for "region", and its language for anything
 * else.
 */
export const getDeviceLocale = (kind?: string): string =>
  kind === 'region' ? (getRegion() ?? '') : ((getLanguageTag() ?? 'en').split(/[-_]/)[0] as string)
