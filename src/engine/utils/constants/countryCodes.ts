import english from 'i18n-iso-countries/langs/en.json'
import { appendListMethod } from './appendListMethod'

// The package's table also contains Kosovo, whose code is not part of ISO 3166-1.
const { XK: _notInStandard, ...countries } = english.countries as Record<string, string | string[]>

/** Short names for countries that the package lists under a formal name first. */
const shortNames: Partial<Record<string, string>> = {
  BN: 'Brunei',
  CD: 'Congo (Democratic Republic)',
  CG: 'Congo (Republic)',
  CN: 'China',
  CZ: 'Czechia',
  FM: 'Micronesia',
  GM: 'Gambia',
  IR: 'Iran',
  LA: 'Laos',
  MD: 'Moldova',
  MK: 'North Macedonia',
  PS: 'Palestine',
  RU: 'Russia',
  SY: 'Syria',
  TW: 'Taiwan',
  TZ: 'Tanzania',
  US: 'United States',
  VA: 'Vatican City',
}

/** Removes accents, so that Å sorts as A. */
const withoutAccents = (name: string) => name.normalize('NFD').replace(/[\u0300-\u036F]/g, '')

/** English short names of the countries of ISO 3166-1 by two-letter code, in order of name. */
export const COUNTRY_CODES = appendListMethod<Record<string, string>>(
  Object.fromEntries(
    Object.entries(countries)
      .map(([code, names]): [string, string] => [
        code,
        shortNames[code] ?? [names].flat()[0] ?? code,
      ])
      .sort(([, name], [, other]) => (withoutAccents(name) < withoutAccents(other) ? -1 : 1)),
  ),
)
