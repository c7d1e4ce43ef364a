import { State } from '../constants/challenge'
import type { ActivityTotals, Challenge, ChallengeUnit } from '../records'
import type { Translate } from '../translate'
import { asDistance, numberFormat, type CurrentLanguage } from './distance'
import { formatSuccessActivities, type FormattedTotals } from './totals'

/** The progress of the member, or of the group with which they take part. */
export function getChallengeProgression(
  challenge: Pick<Challenge, 'conditions' | 'userChallenge' | 'groupChallenge'> | null | undefined,
) {
  const participation = challenge?.groupChallenge ?? challenge?.userChallenge
  const repeat = challenge?.conditions?.repeat
  const challengeProgression =
    participation?.status === State.SUCCESS
      ? 100
      : Math.round(Number(participation?.progression)) || 0

  return {
    challengeProgression,
    progression: repeat ? (participation?.calculationState?.repeat ?? 0) : challengeProgression,
    progressValue: (value: number) => Math.round(value),
    progressFormat: (value: number) =>
      repeat ? `${Math.round(value)}/${repeat}` : `${Math.round(value)}%`,
  }
}

/** Some records name the field `point` instead of `points`. */
export type Contribution = ActivityTotals & { point?: number }

/** What a member has added to their team's result: bare numbers in `gross`, a text in `literal`. */
export function getUserLiteralProgression({
  challenge,
  userGroupChallengeContribution: contribution,
  t,
  i18n,
}: {
  challenge: Pick<Challenge, 'conditions'> | null | undefined
  userGroupChallengeContribution: Contribution | null | undefined
  t: Translate
  i18n?: CurrentLanguage
}) {
  const conditions = challenge?.conditions
  if (!conditions || !contribution) return { gross: '', literal: '' }

  const parts: { gross: string; literal: string }[] = []
  const points = contribution.points ?? contribution.point ?? 0

  if (conditions.noObjective && conditions.unit) {
    const totals = formatSuccessActivities({ activities: { ...contribution, points } })
    const text = describeTotal(conditions.unit, totals, t, i18n)
    parts.push({ gross: text, literal: text })
  }
  if (conditions.minPoints) {
    const word = t('ds-challenges.objective.point', { count: points })
    parts.push({ gross: String(points), literal: `${points} ${word}` })
  }
  if (conditions.minDistance) {
    const isSwimming = conditions.types?.length === 1 && conditions.types[0] === 'Swimming'
    const options = { keepUnit: !isSwimming, maximumFractionDigits: 2 }
    const distance = contribution.distance ?? 0
    parts.push({
      gross: asDistance(distance, { ...options, valueOnly: true }, t, i18n),
      literal: asDistance(distance, options, t, i18n),
    })
  }
  if (conditions.minClimb) {
    const options = { type: 'climb', maximumFractionDigits: 2, valueOnly: true }
    const climb = asDistance(contribution.climb ?? 0, options, t, i18n)
    parts.push({ gross: climb, literal: `${climb} ${t('ds-challenges.objective.climb')}` })
  }

  const repetitions = contribution.activities ?? 0
  const gross = parts.map(part => part.gross).join(', ')
  const literal = parts.map(part => part.literal).join(', ')
  return conditions.repeat
    ? { gross: `${repetitions}${gross}`, literal: `${repetitions} x ${literal}` }
    : { gross, literal }
}

function describeTotal(
  unit: ChallengeUnit,
  totals: FormattedTotals | null,
  t: Translate,
  i18n?: CurrentLanguage,
) {
  if (unit === 'duration') {
    return t('ds-challenges.timeframe.remainingtime', { ...totals?.duration })
  }
  const total = totals?.[unit] ?? 0
  // Screens parse this text again to convert its units, so its numbers have to be written in the
  // member's language: in German, "1.234 km" means 1234 km.
  const acc = typeof total === 'number' ? numberFormat(total, {}, i18n) : total
  return t(`ds-challenges.accumulate.${unit}`, { acc })
}
