import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import type { Translate } from '@/engine/utils/translate'

/** Returns the time left until a challenge starts or ends, or a text that says that it is over. */
export const getTimeLeftText = (timeframe: Challenge['timeframe'], t: Translate) => {
  if (!timeframe?.end) return '-'
  return challengeUtils.getChallengeTimeframeStatus(timeframe) === 'past'
    ? t('ds-challenges.timeframe.past')
    : challengeUtils.getChallengeTimeframeLiteral({ ...timeframe, t })
}
