import { State } from '@/engine/utils/constants/challenge'
import type { ActivityTotals, Challenge } from '@/engine/utils/records'
import type { Translate } from '@/engine/utils/translate'
import { asDistance, type CurrentLanguage } from './distance'
import { formatSuccessActivities } from './totals'

/** How far the member is, or the group that they take part with. */
export function getChallengeProgression(
  challenge: Pick<Challenge, 'conditions' | 'userChallenge' | 'groupChallenge'>,
) {
  const participation = challenge.groupChallenge ?? challenge.userChallenge
  const repeat = challenge.conditions?.repeat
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

/** Some records spell the points in the singular. */
export type Contribution = ActivityTotals & { point?: number }

/** What a member has added to the result of their team: bare numbers, and a text. */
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

  if (conditions.noObjective && conditions.unit) {
    const formatted = formatSuccessActivities({ activities: contribution })
    const text =
      conditions.unit === 'duration'
        ? t('ds-challenges.timeframe.remainingtime', { ...formatted?.duration })
        : t(`ds-challenges.accumulate.${conditions.unit}`, { acc: formatted?.[conditions.unit] })
    parts.push({ gross: text, literal: text })
  }
  if (conditions.minPoints) {
    const points = contribution.points ?? contribution.point ?? 0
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
