import { getDurationParts } from '../durations'
import { formatNumber } from '../numbers'
import type { CalculationState, ChallengeConditions } from '../records'
import type { LabelledValue } from '../translate'
import { describeDistance, type Wording } from './distance'

interface ProgressionInput extends Wording {
  conditions: ChallengeConditions | null | undefined
  calculationState: CalculationState | null | undefined
}

/** What a participation has collected so far, in the units that its challenge counts. */
export function getLiteralProgression(input: ProgressionInput & { separatedValues?: false }): string
export function getLiteralProgression(
  input: ProgressionInput & { separatedValues?: boolean },
): string | LabelledValue
export function getLiteralProgression({
  conditions,
  calculationState,
  measurementSystem,
  separatedValues = false,
  t,
  locale = 'en',
}: ProgressionInput & { separatedValues?: boolean }): string | LabelledValue {
  if (!conditions || !calculationState) return ''
  const totals = calculationState.successActivities?.[0] ?? {}
  const figures = UNITS.filter(
    ({ unit, minimum }) => conditions[minimum] || conditions.unit === unit,
  ).map(({ unit }) => describe[unit](totals[unit] ?? 0, { t, locale, measurementSystem }))

  const [first] = figures
  if (separatedValues && first) return { label: first.label, value: first.value }
  const start = conditions.repeat ? `${calculationState.repeat ?? 0} x ` : ''
  return start + figures.map(({ text }) => text).join(', ')
}

/** The units with a minimum of their own, in the order in which texts name them. */
export const UNITS = [
  { unit: 'points', minimum: 'minPoints' },
  { unit: 'distance', minimum: 'minDistance' },
  { unit: 'climb', minimum: 'minClimb' },
  { unit: 'descent', minimum: 'minDescent' },
  { unit: 'duration', minimum: 'minDuration' },
] as const

type Describe = (value: number, wording: Wording) => LabelledValue & { text: string }

const describeLength =
  (unit: 'distance' | 'climb' | 'descent'): Describe =>
  (metres, wording) => {
    const { text, value, word } = describeDistance(metres, unit, wording)
    return { label: `${word} ${wording.t('ds-challenges.progression.cumulated')}`, value, text }
  }

const describe: Record<(typeof UNITS)[number]['unit'], Describe> = {
  points: (points, { t, locale }) => ({
    label: `${t('ds-challenges.progression.point')} ${t('ds-challenges.progression.cumulated')}`,
    value: points,
    text: `${formatNumber(points, { locale })} ${t('ds-challenges.progression.point', { count: points })}`,
  }),
  distance: describeLength('distance'),
  climb: describeLength('climb'),
  descent: describeLength('descent'),
  duration: (seconds, { t }) => ({
    label: `${t('generic.hour_plural')} ${t('ds-challenges.progression.cumulated_feminine')}`,
    value: String(Math.floor(seconds / 3600)),
    text: t('ds-challenges.timeframe.remainingtime', { ...getDurationParts(seconds * 1000) }),
  }),
}
