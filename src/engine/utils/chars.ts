import { getNumberFormatter } from './numbers'
import type { Product } from './records'

/** Distance from a capital letter to its regional indicator. Two of these make a flag emoji. */
const REGIONAL_INDICATOR_OFFSET = 127397

export function countryCodeToUnicode(countryCode: string): string {
  return Array.from(countryCode.toUpperCase(), letter =>
    String.fromCodePoint((letter.codePointAt(0) ?? 0) + REGIONAL_INDICATOR_OFFSET),
  ).join('')
}

export function convertLocaleToCountry(locale: string): string {
  const country = locale.toUpperCase()
  return country === 'EN' || country === 'UK' ? 'GB' : country
}

/** Needs at least one product. Leaves out products without a price. */
export function findAndformatLowestPrice({
  products,
  locale,
}: {
  products: Partial<Pick<Product, 'price' | 'currency'>>[]
  locale?: string
}): string {
  const { price, currency } = products.reduce((lowest, product) =>
    (product.price ?? Infinity) < (lowest.price ?? Infinity) ? product : lowest,
  )
  return formatPriceCurrency(price, currency, locale)
}

/** Without a currency, returns the bare amount. Returns "-" for a missing price. */
export function formatPriceCurrency(
  cents: number | null | undefined,
  currency?: string | null,
  locale?: string,
): string {
  const amount = (cents ?? NaN) / 100
  if (Number.isNaN(amount)) return '-'
  const style = currency
    ? ({ style: 'currency', currency: currency.toUpperCase() } as const)
    : { minimumFractionDigits: 2 }
  return getNumberFormatter({ locale, ...style }).format(amount)
}

export function isObjectId(text: string): boolean {
  return /^[0-9a-f]{24}$/i.test(text)
}

export function stripMarkup(text?: string | null): string {
  return (text ?? '').replace(/<[^>]*>/g, '')
}

export function convertHexToRgba(color: unknown, opacity = 100): string | undefined {
  if (typeof color !== 'string' || !/^#[0-9a-f]{6}$/i.test(color)) return undefined
  const [red, green, blue] = [1, 3, 5].map(start => parseInt(color.slice(start, start + 2), 16))
  return `rgba(${red},${green},${blue},${opacity / 100})`
}

export function capitalize(value: unknown): string {
  return typeof value === 'string'
    ? value.charAt(0).toUpperCase() + value.slice(1).toLowerCase()
    : ''
}
