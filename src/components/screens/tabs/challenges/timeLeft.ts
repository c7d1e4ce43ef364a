import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import type { Translate } from '@/engine/utils/translate'

/** How long it is to a challenge's start or end at this moment, or that it is over. */
export const getTimeLeftText = (timeframe: Challenge['timeframe'], t: Translate) => {
  if (!timeframe?.end) return '-'
  return challengeUtils.getChallengeTimeframeStatus(timeframe) === 'past'
    ? t('ds-challenges.timeframe.past')
    : challengeUtils.getChallengeTimeframeLiteral({ ...timeframe, t })
}
