import { formatNumber } from '../numbers'
import type { Translate } from '../translate'

/** Decimals of a distance in miles, yards or feet. */
export const decimalNumber = 2

/** The last part of the translation key "ds-leaderboard.unit.". */
export type TargetUnit = 'km' | 'miles' | 'meters' | 'yards' | 'feet'

interface Measured {
  measurementSystem?: string
  /** What is measured: "distance", "climb", "descent". */
  unit?: string
  /** The sport type: swimming is measured in metres or yards. */
  sport?: string
}

export function extractTargetUnit({
  measurementSystem = 'metric',
  unit = '',
  sport = '',
}: Measured): TargetUnit {
  const isImperial = measurementSystem === 'imperial'
  if (sport === 'Swimming') return isImperial ? 'yards' : 'meters'
  if (unit === 'climb' || unit === 'descent') return isImperial ? 'feet' : 'meters'
  return isImperial ? 'miles' : 'km'
}

/** Rounds kilometres to whole numbers, for rankings and objectives. */
export function formatDistanceWithMeasurementSystem({
  distance,
  unit = 'distance',
  ...measured
}: Measured & {
  /** metres */
  distance: number
}): number {
  const target = extractTargetUnit({ ...measured, unit })
  const value = convertMetres(distance, target)
  if (target === 'meters') return value
  return target === 'km' ? Math.round(value) : round(value)
}

/** What figures are written with: the member's texts, language and units. */
export interface Wording {
  t: Translate
  locale?: string
  measurementSystem?: string
}

/** A distance with its unit: "12 km", "250 m of climb". */
export function describeDistance(
  distance: number,
  unit: 'distance' | 'climb' | 'descent',
  { t, locale, measurementSystem }: Wording,
) {
  const value = formatDistanceWithMeasurementSystem({ distance, unit, measurementSystem })
  const word = t(`ds-leaderboard.unit.${extractTargetUnit({ unit, measurementSystem })}`)
  const text = `${formatNumber(value, { locale, maximumFractionDigits: decimalNumber })} ${word}`
  return {
    word,
    value,
    text: unit === 'distance' ? text : `${text} ${t(`ds-challenges.objective.${unit}`)}`,
  }
}

export const round = (value: number) => Number(value.toFixed(decimalNumber))

export const convertMetres = (metres: number, target: TargetUnit): number =>
  ({
    km: metres / 1000,
    meters: metres,
    miles: (metres / 1000) * 0.621371,
    yards: metres * 1.094,
    feet: metres * 3.281,
  })[target]
