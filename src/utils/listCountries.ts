import { charUtils } from '@/engine/utils'
import { COUNTRY_CODES } from '@/engine/utils/constants'

/** Returns the options of a country picker, each with the country's flag and English name. */
export const listCountries = () =>
  Object.entries(COUNTRY_CODES).map(([value, name]) => ({
    label: `${charUtils.countryCodeToUnicode(value)} ${name}`,
    value,
  }))
