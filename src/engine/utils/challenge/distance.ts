import { getNumberFormatter } from '../numbers'
import type { LabelledValue, Translate } from '../translate'

/** The part of the translation service that holds the current language. */
export interface CurrentLanguage {
  instance?: { language?: string } | null
}

export type NumberOptions = Intl.NumberFormatOptions & { lang?: string }

/** Formats a number in the member's language. Returns it unformatted if `Intl` throws. */
export function numberFormat(
  value: number | null | undefined,
  { lang, ...options }: NumberOptions = {},
  i18n?: CurrentLanguage,
): string | number {
  const number = value || 0
  try {
    const locale = lang || i18n?.instance?.language || 'en'
    return getNumberFormatter({ locale, ...options }).format(number)
  } catch {
    return number
  }
}

export interface DistanceOptions extends Omit<NumberOptions, 'unit'> {
  measurementSystem?: string
  /** "km" and "mi" force the large unit, however short the distance. */
  unit?: string
  keepUnit?: boolean
  /** "climb" keeps metric values in metres and leaves out the unit. */
  type?: string
  valueOnly?: boolean
  labelOnly?: boolean
  asObject?: boolean
}

export function asDistance(
  metres: number | string,
  options: DistanceOptions & { asObject: true; valueOnly?: false; labelOnly?: false },
  t: Translate,
  i18n?: CurrentLanguage,
): LabelledValue<string>
export function asDistance(
  metres: number | string,
  options: (DistanceOptions & { asObject?: false }) | undefined,
  t: Translate,
  i18n?: CurrentLanguage,
): string
export function asDistance(
  metres: number | string,
  options: DistanceOptions = {},
  t: Translate,
  i18n?: CurrentLanguage,
): string | LabelledValue<string> {
  const {
    measurementSystem = 'metric',
    unit = 'km',
    keepUnit = false,
    type,
    valueOnly,
    labelOnly,
    asObject,
    ...numberOptions
  } = options
  const isBig = keepUnit || unit === 'km' || unit === 'mi'
  const converted =
    measurementSystem === 'metric'
      ? toMetric(Number(metres), isBig, type)
      : toImperial(Number(metres), isBig)

  const value = String(numberFormat(converted.value, numberOptions, i18n))
  const label = converted.labelKey ? t(converted.labelKey) : ''
  if (valueOnly) return value
  if (labelOnly) return label
  if (asObject) return { value, label }
  return label ? `${value} ${label}` : value
}

function toMetric(metres: number, isBig: boolean, type?: string) {
  if (type === 'climb') return { value: metres }
  return isBig || metres >= 1000
    ? { value: metres / 1000, labelKey: 'generic.km' }
    : { value: metres, labelKey: 'generic.m' }
}

function toImperial(metres: number, isBig: boolean) {
  const miles = metres / 1000 / 1.609344
  return isBig || miles >= 1
    ? { value: miles, labelKey: 'generic.mi' }
    : { value: miles * 1760, labelKey: 'generic.yards' }
}
