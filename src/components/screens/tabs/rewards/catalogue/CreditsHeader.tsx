import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { CoinsIcon } from '@/design-system/vek-icons'
import { charUtils } from '@/engine/utils'
import {
  compose,
  getAreCoinsMissing,
  injectLanguage,
  injectStats,
  withI18n,
  type InputsOf,
} from '@/state'
import { makeStyles, Text, useRegisteredTheme } from '@/theme'
import { isBelowIphone6 } from '@/utils/screenSize'

const wrap = compose(injectLanguage, injectStats, withI18n)

const Header = ({ appLanguage, coins, t }: InputsOf<typeof wrap>) => {
  const balance = charUtils.formatNumber(Math.floor(coins), { locale: appLanguage ?? undefined })
  const isUnknown = useSelector(getAreCoinsMissing)
  return (
    <View style={{ marginVertical: isBelowIphone6() ? 0 : 10 }}>
      <CoinsBalance coins={isUnknown ? '' : balance} title={`${t('global.credits')} :`} />
    </View>
  )
}

export const CreditsHeader = wrap(Header)

const CoinsBalance = ({ coins, title }: { coins: string; title?: string }) => {
  const styles = useStyles()
  const { coin } = useRegisteredTheme().colors
  return (
    <View style={styles.row}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Text style={styles.coins} testID="coins-balance">
        {coins || '-'}
      </Text>
      <CoinsIcon color={coin} height={17} width={17} />
    </View>
  )
}

const useStyles = makeStyles(({ font, fontBold, fontColor }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: 5, justifyContent: 'center' },
  title: { ...font, color: fontColor.secondary, fontSize: 16 },
  coins: { ...fontBold, color: fontColor.primary, fontSize: 16 },
}))
