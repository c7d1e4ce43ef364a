import {
  capitalize,
  convertHexToRgba,
  convertLocaleToCountry,
  countryCodeToUnicode,
  findAndformatLowestPrice,
  formatPriceCurrency,
  isObjectId,
} from './chars'
import { stripHTML } from './charUtils'

test('writes the lowest price in the currency of its own product', () => {
  const products = [
    { price: 1500, currency: 'usd' },
    { price: 900, currency: 'eur' },
    { price: 900, currency: 'gbp' },
  ]
  expect(findAndformatLowestPrice({ products, locale: 'en' })).toBe('€9.00')
  expect(formatPriceCurrency(123450, 'eur', 'fr')).toMatch(/^1\s234,50\s€$/)
  expect(formatPriceCurrency(123450, null, 'en')).toBe('1,234.50')
})

test.each([
  [undefined, '-'],
  [null, '-'],
  [0, '€0.00'],
  ['900', '€9.00'],
])('the price %p reads %s, also as the lowest', (price, text) => {
  const product = { currency: 'eur', price: price as number }
  expect(formatPriceCurrency(product.price, 'eur', 'en')).toBe(text)
  expect(findAndformatLowestPrice({ products: [{}, product, {}], locale: 'en' })).toBe(text)
})

test('strips markup across lines and decodes what remains', () => {
  expect(stripHTML('<p\nclass="x">Salt <b>&amp;</b> pepper&nbsp;&#233;&eacute;</p>')).toBe(
    'Salt & pepper\u00a0éé',
  )
  expect(stripHTML(undefined)).toBe('')
})

test.each([
  ['#FF8000', 50, 'rgba(255,128,0,0.5)'],
  ['#ff8000', undefined, 'rgba(255,128,0,1)'],
  ['#F80', 50, undefined],
  ['FF8000', 50, undefined],
  [undefined, 50, undefined],
])('%s at %s %% is %s', (color, opacity, rgba) => {
  expect(convertHexToRgba(color, opacity)).toBe(rgba)
})

test('reads countries, ids and names', () => {
  expect(countryCodeToUnicode('fr')).toBe('🇫🇷')
  expect(['en', 'uk', 'de'].map(convertLocaleToCountry)).toEqual(['GB', 'GB', 'DE'])
  expect(isObjectId('5f0c1A2b3c4d5e6f7a8b9c0d')).toBe(true)
  expect(isObjectId('5f0c1a2b3c4d5e6f7a8b9c0d0')).toBe(false)
  expect(capitalize('hELLO wORLD')).toBe('Hello world')
  expect(capitalize(5)).toBe('')
})
