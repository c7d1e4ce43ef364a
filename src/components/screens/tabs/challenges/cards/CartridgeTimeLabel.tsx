import { StyleSheet, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { Finisher } from '@/design-system/vek-icons'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import { CartridgeTimeStatus } from './cartridgeTexts'

/** Shows the time left until the start or the end, or that the member has finished the race. */
export const CartridgeTimeLabel = ({ challenge }: { challenge: Challenge }) => {
  const { grey80, primaryText } = useTheme().colors
  const t = useTranslation()

  const isRace = challengeUtils.isRaceChallenge(challenge)
  if (isRace && FINISHER_STATES.includes(challengeUtils.getChallengeState(challenge))) {
    return (
      <View style={styles.finisher}>
        <Finisher color={primaryText} />
        <CartridgeTimeStatus color={primaryText}>
          {t('ds-challenges.race.finisher')}
        </CartridgeTimeStatus>
      </View>
    )
  }

  const { start, end } = challenge.timeframe ?? {}
  if (!end) return null
  const getText = () => {
    const now = dayjs()
    if (now.isAfter(end)) return t('ds-challenges.timeframe.past')
    const [date, key] = start && now.isBefore(start) ? [start, 'start'] : [end, 'left']
    const days = dayjs(date).diff(now, 'day')
    return days >= 1
      ? t(`ds-challenges.${key}_day`, { count: days })
      : t(`ds-challenges.${key}_hour`, { count: dayjs(date).diff(now, 'hour') })
  }
  return <CartridgeTimeStatus color={grey80}>{getText()}</CartridgeTimeStatus>
}

const FINISHER_STATES: string[] = ['started_finisher', 'finished_finisher']

const styles = StyleSheet.create({
  finisher: { alignItems: 'center', flexDirection: 'row', gap: 4 },
})
