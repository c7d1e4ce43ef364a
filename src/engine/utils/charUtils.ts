// Apart from `chars.ts`, since the table of HTML's references is large and a start needs none of it.
import { decode } from 'html-entities'
import {
  capitalize,
  convertHexToRgba,
  convertLocaleToCountry,
  countryCodeToUnicode,
  findAndformatLowestPrice,
  formatPriceCurrency,
  isObjectId,
  stripMarkup,
} from './chars'
import { formatNumber } from './numbers'
import { convertDistance } from './units'

/** The result may hold "<" again, once references are decoded: show it as text, never as HTML. */
export function stripHTML(text?: string | null): string {
  return decode(stripMarkup(text))
}

export const charUtils = {
  countryCodeToUnicode,
  convertLocaleToCountry,
  findAndformatLowestPrice,
  formatPriceCurrency,
  isObjectId,
  formatNumber,
  convertDistance,
  stripHTML,
  convertHexToRgba,
  capitalize,
}
