import { View } from 'react-native'
import { dayjs } from '@/config/dates'
import { charUtils } from '@/engine/utils'
import type { RatedReward, Reward } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { makeStyles, Text, useRegisteredTheme } from '@/theme'
import { CoinIcon } from './CoinIcon'

interface ValueProps {
  reward: RatedReward
  appLanguage?: string | null
}

/** The price in coins, or why the reward cannot be had. */
export const Value = ({ appLanguage, reward }: ValueProps) => {
  const styles = useStyles()
  const { colors } = useRegisteredTheme()
  const t = useTranslation()
  const { keyList, label } = reward.status
  const hasPrice = !withoutPrice.includes(label)
  const isTooDear = label === 'NOT_ENOUGH_POINTS'
  return (
    <View style={styles.line}>
      <Text style={[styles.text, hasPrice && styles.price, hasPrice && !isTooDear && styles.dark]}>
        {t(keyList, getStatusValues(reward, appLanguage))}
      </Text>
      {hasPrice &&
        (isTooDear ? (
          <CoinIcon color={colors.disabled} />
        ) : (
          <CoinIcon color={colors.coin} scale={1.2} />
        ))}
    </View>
  )
}

/** Values for the placeholders in the texts of the statuses. */
export const getStatusValues = (
  { start_date: start, value }: Reward,
  language?: string | null,
) => ({
  value: charUtils.formatNumber(value, { locale: language ?? undefined }),
  date: dayjs(start).format('DD/MM'),
  hour: dayjs(start).format('hA'),
})

const withoutPrice = ['OUT_OF_STOCK', 'OLD', 'REDEEMED', 'SOON']

const useStyles = makeStyles(({ colors, fontBold, fontColor, rewardValue }) => ({
  line: { alignItems: 'center', flexDirection: 'row', maxWidth: '100%' },
  text: {
    ...fontBold,
    color: fontColor.secondary,
    flexShrink: 1,
    fontSize: 13,
    textAlign: 'center',
  },
  price: rewardValue,
  dark: { color: colors.black },
}))
