import { Image, StyleSheet, View } from 'react-native'
import { ActivityIcon } from '@/design-system/vek-ui/feed'
import { Thunder } from '@/icons'
import { withI18n, type WithI18n } from '@/state'
import { Text, textOn, useTheme } from '@/theme'
import type { LandingCardProps } from '../LandingSlide'
import { CardFrame, useCardTextColor } from './CardFrame'

const Card = ({ cardParams, cover, t }: LandingCardProps & Pick<WithI18n, 't'>) => {
  const { colors, fontBold, fontRegular } = useTheme()
  const color = useCardTextColor()
  const {
    activityData,
    activityIcon,
    activityTypeTitle,
    points,
    pointsIcon,
    type = '',
  } = cardParams
  const light = { fontFamily: fontRegular.fontFamily }
  return (
    <CardFrame cover={cover}>
      <View style={styles.row}>
        <View style={styles.sport}>
          {activityIcon ? (
            <Image source={{ uri: activityIcon }} style={styles.sport} />
          ) : (
            <ActivityIcon type={type} color={colors.primary} />
          )}
        </View>
        <View style={styles.texts}>
          <Text style={[fontBold, styles.text, { color }]}>{t(activityTypeTitle)}</Text>
          <Text style={[light, styles.text, { color: textOn(colors.constWhite, colors.disabled) }]}>
            {t(activityData)}
          </Text>
        </View>
        <Text style={[fontBold, styles.text, { color }]}>{points}</Text>
        {pointsIcon ? (
          <Image source={{ uri: pointsIcon }} style={styles.points} />
        ) : (
          <Thunder width={8} height={15} color={colors.primary} />
        )}
      </View>
    </CardFrame>
  )
}

export const LandingActivityCard = withI18n(Card)

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  sport: { width: 50, height: 50 },
  texts: { flex: 1, marginLeft: 6 },
  text: { fontSize: 14, lineHeight: 20 },
  points: { width: 16, height: 16 },
})
