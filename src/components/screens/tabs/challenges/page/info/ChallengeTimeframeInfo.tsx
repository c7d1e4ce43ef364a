import { useReducer, useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { dayjs } from '@/config/dates'
import { Info } from '@/design-system/vek-ui'
import { challengeSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useSecondsInView } from '@/shell/navigation'
import { useTheme } from '@/theme'
import { withCapital } from '@/utils/text'
import { getTimeLeftText } from '../../timeLeft'

/** Counts down to the start or the end of the challenge in the store, while its screen is in view. */
export const ChallengeTimeframeInfo = () => {
  const t = useTranslation()
  const { colors } = useTheme()
  const timeframe = useSelector(challengeSelectors.getChallengeDetailsDataSelector)?.timeframe
  const [, tick] = useReducer((count: number) => count + 1, 0)
  useSecondsInView(tick)
  // The countdown needs now one line, now two. Its greatest height is kept, so that nothing below it
  // moves.
  const [minHeight, setMinHeight] = useState(0)

  const status = challengeUtils.getChallengeTimeframeStatus(timeframe)
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setMinHeight(height => Math.max(height, layout.height))
      }
      style={{ minHeight }}
    >
      <Info
        title={t(`ds-challenges.timeframe.title_${status}`)}
        value={getTimeLeftText(timeframe, t)}
        valueColor={status === 'current' ? undefined : colors.grey80}
      />
    </View>
  )
}

export const ChallengeStartDateInfo = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const start = challenge.timeframe?.start
  const value = start ? withCapital(dayjs(start).format('ddd D MMMM')) : '-'
  return <Info title={t('ds-challenges.date')} value={value} />
}
