// Separate from `chars.ts`: `html-entities` brings a large table that the start does not need.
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

/** Decoding entities can bring back "<" characters: show the result as text, never as HTML. */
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
