import { describeDistance, extractTargetUnit, type Wording } from '../display/distance'
import { formatStringWithMeasurementSystem } from '../display/measures'
import { formatNumber } from '../numbers'
import type { ChallengeConditions } from '../records'
import type { LabelledValue, Translate } from '../translate'

interface ObjectiveInput {
  conditions: ChallengeConditions | null | undefined
  /** The organiser's own text or its translation key, in place of one built from `conditions`. */
  objective?: string | null
  measurementSystem?: string
  t: Translate
  locale?: string
}

/** What members have to do, in one sentence. With `separatedValues`, one figure and its label. */
export function getLiteralObjective(input: ObjectiveInput & { separatedValues?: false }): string
export function getLiteralObjective(
  input: ObjectiveInput & { separatedValues?: boolean },
): string | LabelledValue<number>
export function getLiteralObjective({
  conditions,
  objective,
  measurementSystem = 'metric',
  separatedValues = false,
  t,
  locale = 'en',
}: ObjectiveInput & { separatedValues?: boolean }): string | LabelledValue<number> {
  if (objective && !separatedValues) {
    return formatStringWithMeasurementSystem({
      objective: t(objective),
      measurementSystem,
      locale,
    })
  }
  if (!conditions) return ''
  if (conditions.noObjective && separatedValues) {
    return { label: getAccumulationLabel(conditions.unit, t, measurementSystem), value: 0 }
  }

  const figures = getFigures(conditions, { t, locale, measurementSystem })
  const [first] = figures
  if (separatedValues && first) {
    const label = `${first.word} ${t('ds-challenges.objective.to-cumulate')}`
    return { label, value: first.value }
  }
  return joinObjective(
    figures.map(({ text }) => text),
    conditions,
    t,
  )
}

/** The repetitions stand directly before the first part, the attempts at the end. */
export function joinObjective(
  parts: string[],
  { repeat, attempt }: ChallengeConditions,
  t: Translate,
) {
  const start = repeat ? `${repeat} x ` : ''
  const hasAttempts = attempt && !(repeat && attempt === 1)
  const end = hasAttempts ? ` ${t('ds-challenges.objective.attempt', { count: attempt })}` : ''
  return start + parts.filter(Boolean).join(', ') + end
}

/** Label of the running total in a challenge without a target. */
function getAccumulationLabel(
  unit: ChallengeConditions['unit'],
  t: Translate,
  measurementSystem: string,
) {
  if (unit === 'duration') {
    return `${t('generic.hour')} ${t('ds-challenges.progression.cumulated_feminine')}`
  }
  const word =
    unit === 'points'
      ? t('ds-challenges.objective.point')
      : t(`ds-leaderboard.unit.${extractTargetUnit({ unit, measurementSystem })}`)
  return `${word} ${t('ds-challenges.progression.cumulated')}`
}

interface Figure {
  word: string
  value: number
  text: string
}

function getFigures(conditions: ChallengeConditions, wording: Wording): Figure[] {
  const { minPoints, minDistance, minClimb, minDescent, minDuration } = conditions
  return [
    minPoints && describePoints(minPoints, wording),
    minDistance && describeDistance(minDistance, 'distance', wording),
    minClimb && describeDistance(minClimb, 'climb', wording),
    minDescent && describeDistance(minDescent, 'descent', wording),
    minDuration && describeDuration(minDuration, wording),
  ].filter(figure => !!figure)
}

export function describePoints(points: number, { t, locale }: Wording): Figure {
  const text = `${formatNumber(points, { locale })} ${t('ds-challenges.objective.point', { count: points })}`
  return { word: t('ds-challenges.objective.point'), value: points, text }
}

/** Rounds to whole minutes before splitting them, so that no text says "60 minutes". */
export function describeDuration(seconds: number, { t }: Wording): Figure {
  const total = Math.round(seconds / 60)
  const hours = Math.floor(total / 60)
  const minutes = total % 60
  const hoursText = hours ? `${hours} ${t('generic.hour', { count: hours })} ` : ''
  const minutesText =
    minutes || !hours ? `${minutes} ${t('generic.minute', { count: minutes })}` : ''
  return { word: t('generic.hour'), value: hours, text: hoursText + minutesText }
}
