import { State } from '../constants/challenge'
import {
  convertMetres,
  decimalNumber,
  describeDistance,
  extractTargetUnit,
  type Wording,
} from '../display/distance'
import { UNITS } from '../display/progression'
import { formatNumber } from '../numbers'
import type { ActivityTotals, Challenge, ChallengeUnit } from '../records'
import type { Translate } from '../translate'
import { getSingleCondition } from './conditions'
import { numberFormat, type CurrentLanguage } from './distance'
import { describeDuration, describePoints } from './objective'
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

/**
 * What a member has added to their team's result: bare numbers in `gross`, and in `literal` a text
 * that is written like the objective.
 */
export function getUserLiteralProgression({
  challenge,
  userGroupChallengeContribution: contribution,
  measurementSystem,
  t,
  i18n,
}: {
  challenge: Pick<Challenge, 'conditions'> | null | undefined
  userGroupChallengeContribution: Contribution | null | undefined
  measurementSystem?: string
  t: Translate
  i18n?: CurrentLanguage
}) {
  const conditions = challenge?.conditions
  if (!conditions || !contribution) return { gross: '', literal: '' }

  const totals = { ...contribution, points: contribution.points ?? contribution.point ?? 0 }
  const wording = { t, locale: i18n?.instance?.language || 'en', measurementSystem }
  const minimums = UNITS.filter(({ minimum }) => conditions[minimum]).map(({ unit }) => unit)
  // An objective in the organiser's own words can do without a minimum.
  const units =
    minimums.length || conditions.noObjective ? minimums : [getSingleCondition(conditions)]
  const parts = units.map(unit => describeShare(unit, totals, wording))
  if (conditions.noObjective && (conditions.unit || !parts.length)) {
    const sums = formatSuccessActivities({ activities: totals })
    parts.unshift(inBoth(describeTotal(conditions.unit ?? 'distance', sums, t, i18n)))
  }

  const repetitions = contribution.activities ?? 0
  const gross = parts.map(part => part.gross).join(', ')
  const literal = parts.map(part => part.literal).join(', ')
  return conditions.repeat
    ? { gross: `${repetitions}${gross}`, literal: `${repetitions} x ${literal}` }
    : { gross, literal }
}

function describeShare(unit: string, totals: ActivityTotals, wording: Wording) {
  const { t, locale, measurementSystem } = wording
  const write = (value: number) =>
    formatNumber(value, { locale, maximumFractionDigits: decimalNumber })
  const amount = totals[unit as ChallengeUnit] ?? 0
  switch (unit) {
    case 'points':
      return { gross: String(amount), literal: describePoints(amount, wording).text }
    case 'distance': {
      // An objective has whole kilometres, but one member's part of it can be less than one.
      const target = extractTargetUnit({ measurementSystem })
      const word = t(`ds-leaderboard.unit.${target}`)
      return {
        gross: write(amount / 1000),
        literal: `${write(convertMetres(amount, target))} ${word}`,
      }
    }
    case 'climb':
    case 'descent':
      return { gross: write(amount), literal: describeDistance(amount, unit, wording).text }
    case 'duration':
      return inBoth(describeDuration(amount, wording).text.trim())
    case 'steps':
      return inBoth(t('ds-challenges.accumulate.steps', { acc: write(amount) }))
    default:
      return inBoth('')
  }
}

const inBoth = (text: string) => ({ gross: text, literal: text })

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
