import { Image, StyleSheet, View } from 'react-native'
import { CoinIcon } from '@/design-system/vek-rewards'
import { withI18n, type WithI18n } from '@/state'
import { Text, useTheme } from '@/theme'
import type { LandingCardProps } from '../LandingSlide'
import { CardFrame, useCardTextColor } from './CardFrame'

const WIDTH = 172

const Card = ({ cardParams, cover, t }: LandingCardProps & Pick<WithI18n, 't'>) => {
  const { colors, fontBold, fontRegular } = useTheme()
  const color = useCardTextColor()
  const { brandName, cardTitle, reward, rewardProviderLogo } = cardParams
  const bold = [fontBold, styles.text, { color }]
  return (
    <CardFrame width={WIDTH} cover={cover} coverHeight={WIDTH}>
      <View style={[styles.logoFrame, { backgroundColor: colors.constWhite }]}>
        <Image source={{ uri: rewardProviderLogo }} style={styles.logo} />
      </View>
      <View style={styles.texts}>
        {brandName && <Text style={bold}>{t(brandName)}</Text>}
        <Text
          numberOfLines={2}
          style={[styles.text, { color, fontFamily: fontRegular.fontFamily }]}
        >
          {t(cardTitle)}
        </Text>
        <View style={styles.price}>
          <Text style={bold}>{t(reward)}</Text>
          <CoinIcon width={16} height={16} color={colors.coin} />
        </View>
      </View>
    </CardFrame>
  )
}

export const LandingRewardCard = withI18n(Card)

const styles = StyleSheet.create({
  logoFrame: {
    alignSelf: 'center',
    width: 48,
    height: 48,
    marginTop: -24,
    borderRadius: 24,
    padding: 3,
  },
  logo: { width: 42, height: 42, borderRadius: 21 },
  texts: { alignItems: 'center', paddingHorizontal: 8, gap: 2 },
  text: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
