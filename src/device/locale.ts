import { getLanguageTag } from './languageTag'

/** "region" gives the country of the device's locale ("FR" of "fr-FR"), anything else the language. */
export const getDeviceLocale = (kind?: string): string => {
  const parts = (getLanguageTag() ?? 'en').split(/[-_]/)
  if (kind !== 'region') return parts[0] as string
  // A single letter begins the extensions: "en-GB-u-hc-h23".
  const extensions = parts.findIndex(part => part.length === 1)
  const identifier = extensions < 0 ? parts : parts.slice(0, extensions)
  return identifier.at(-1)?.slice(-2) ?? ''
}
