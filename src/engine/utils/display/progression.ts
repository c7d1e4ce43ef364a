import { getDurationParts } from '../durations'
import { formatNumberWithThousandSeparators } from '../numbers'
import type { CalculationState, ChallengeConditions } from '../records'
import type { LabelledValue, Translate } from '../translate'
import { extractTargetUnit, formatDistanceWithMeasurementSystem } from './distance'

interface ProgressionInput {
  conditions: ChallengeConditions | null | undefined
  calculationState: CalculationState | null | undefined
  measurementSystem?: string
  t: Translate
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
}: ProgressionInput & { separatedValues?: boolean }): string | LabelledValue {
  if (!conditions || !calculationState) return ''
  const totals = calculationState.successActivities?.[0] ?? {}
  const figures = UNITS.filter(
    ({ unit, minimum }) => conditions[minimum] || conditions.unit === unit,
  ).map(({ unit }) => describe[unit](totals[unit] ?? 0, t, measurementSystem))

  const [first] = figures
  if (separatedValues && first) return { label: first.label, value: first.value }
  const start = conditions.repeat ? `${calculationState.repeat ?? 0} x ` : ''
  return start + figures.map(({ text }) => text).join(', ')
}

const UNITS = [
  { unit: 'points', minimum: 'minPoints' },
  { unit: 'distance', minimum: 'minDistance' },
  { unit: 'climb', minimum: 'minClimb' },
  { unit: 'descent', minimum: 'minDescent' },
  { unit: 'duration', minimum: 'minDuration' },
] as const

type Describe = (
  value: number,
  t: Translate,
  measurementSystem?: string,
) => LabelledValue & { text: string }

const describeDistance =
  (unit: 'distance' | 'climb' | 'descent'): Describe =>
  (distance, t, measurementSystem) => {
    const value = formatDistanceWithMeasurementSystem({ distance, unit, measurementSystem })
    const word = t(`ds-leaderboard.unit.${extractTargetUnit({ unit, measurementSystem })}`)
    const text = `${formatNumberWithThousandSeparators(value)} ${word}`
    return {
      label: `${word} ${t('ds-challenges.progression.cumulated')}`,
      value,
      text: unit === 'distance' ? text : `${text} ${t(`ds-challenges.objective.${unit}`)}`,
    }
  }

const describe: Record<(typeof UNITS)[number]['unit'], Describe> = {
  points: (points, t) => ({
    label: `${t('ds-challenges.progression.point')} ${t('ds-challenges.progression.cumulated')}`,
    value: points,
    text: `${points} ${t('ds-challenges.progression.point', { count: points })}`,
  }),
  distance: describeDistance('distance'),
  climb: describeDistance('climb'),
  descent: describeDistance('descent'),
  duration: (seconds, t) => ({
    label: `${t('generic.hour_plural')} ${t('ds-challenges.progression.cumulated_feminine')}`,
    value: String(Math.floor(seconds / 3600)),
    text: t('ds-challenges.timeframe.remainingtime', { ...getDurationParts(seconds * 1000) }),
  }),
}
