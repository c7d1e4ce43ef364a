import { charUtils } from '@/engine/utils'
import { COUNTRY_CODES } from '@/engine/utils/constants'

/** The entries of a picker: flag and English name for each code. */
export const listCountries = () =>
  Object.entries(COUNTRY_CODES).map(([value, name]) => ({
    label: `${charUtils.countryCodeToUnicode(value)} ${name}`,
    value,
  }))
