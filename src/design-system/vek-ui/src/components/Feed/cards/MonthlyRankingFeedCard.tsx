import { StyleSheet, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { Calendar, Laurel } from '@/icons'
import { Text } from '@/theme'
import { getOrdinals } from '@/utils/ordinals'
import { PointsIconGradient } from '../PointsIconGradient'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'

export const MonthlyRankingFeedCard = ({
  month,
  pointsPerMembersCount,
  userLanguage,
}: CardRecord<'ranking'>) => {
  const { colors, styles, t } = useCardLook()
  const rank = pointsPerMembersCount?.rank
  if (!rank) return null

  const suffix = getOrdinals(rank, userLanguage)
  // Formats the first day of the month, since not every month has today's day.
  const monthName = typeof month === 'number' ? dayjs(new Date(2000, month, 1)).format('MMMM') : ''
  return (
    <View style={styles.container}>
      <PointsIconGradient gradientColors={[colors.primary]} styles={styles}>
        <Calendar color={colors.white} scale={1} />
      </PointsIconGradient>
      <View style={layout.rest}>
        <Text style={styles.rowTitle}>{t('feeds.ranking.title', { month: monthName })}</Text>
        <Text style={styles.rankingActivitySubtitle}>
          {t('feeds.ranking.subtitle', { rank: `${rank}${suffix}` })}
        </Text>
        <View style={[styles.badgeContainer, layout.badge]}>
          <View style={look.wreath}>
            <Laurel />
          </View>
          <View aria-hidden style={look.rank}>
            <Text style={styles.rankingPoints}>{rank}</Text>
            <Text style={[styles.rankingPoints, look.suffix]}>{suffix}</Text>
          </View>
        </View>
      </View>
    </View>
  )
}

const look = StyleSheet.create({
  wreath: { alignItems: 'center', position: 'absolute', width: '100%' },
  rank: { alignItems: 'flex-start', flexDirection: 'row' },
  suffix: { fontSize: 11, lineHeight: 11, marginTop: 6 },
})
