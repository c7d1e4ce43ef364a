import english from 'i18n-iso-countries/langs/en.json'
import { appendListMethod } from './appendListMethod'

// The published table also has Kosovo, whose code is no part of the standard.
const { XK: _notInStandard, ...countries } = english.countries as Record<string, string | string[]>

/** English short names of the countries of ISO 3166-1 by two-letter code, in order of name. */
export const COUNTRY_CODES = appendListMethod<Record<string, string>>(
  Object.fromEntries(
    Object.entries(countries)
      .map(([code, names]): [string, string] => [code, [names].flat()[0] ?? code])
      .sort(([, name], [, other]) => (name < other ? -1 : 1)),
  ),
)
