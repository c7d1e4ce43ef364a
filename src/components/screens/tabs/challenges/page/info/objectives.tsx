import { Info } from '@/design-system/vek-ui'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import type { Translate } from '@/engine/utils/translate'
import { i18n, useTranslation } from '@/i18n'
import { useWording } from '@/state'
import { useInMembersUnits } from '../useInMembersUnits'

export const ChallengeObjectiveInfo = ({ challenge }: { challenge: Challenge }) => {
  const wording = useWording()
  const objective = challengeUtils.getLiteralObjective({
    conditions: challenge.conditions,
    objective: challenge.display?.objective,
    ...wording,
  })
  return <Info title={wording.t('ds-challenges.objective.title')} value={objective} />
}

/** Shows what all participants of an open-ended challenge have done together. */
export const ChallengeAccumulateInfo = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const total = useInMembersUnits(describeTotal(challenge, t))
  const isToCome = challengeUtils.getChallengeTimeframeStatus(challenge.timeframe) === 'future'
  return <Info title={t('ds-challenges.accumulate.title')} value={isToCome ? '0' : total} />
}

const describeTotal = ({ conditions, groupChallenge }: Challenge, t: Translate) => {
  const unit = conditions?.unit ?? 'distance'
  const activities = groupChallenge?.calculationState?.successActivities?.[0]
  if (unit === 'duration') {
    const totals = challengeUtils.formatSuccessActivities({ activities: activities ?? {} })
    return t('ds-challenges.timeframe.remainingtime', { ...totals?.duration })
  }
  const amount = challengeUtils.formatSuccessActivities({ activities })?.[unit] ?? 0
  // `useInMembersUnits` parses the number in this text again, so both have to use the same
  // language: "1.234 km" means thousands in German.
  const acc = typeof amount === 'number' ? challengeUtils.numberFormat(amount, {}, i18n) : amount
  return t(`ds-challenges.accumulate.${unit}`, { acc })
}
