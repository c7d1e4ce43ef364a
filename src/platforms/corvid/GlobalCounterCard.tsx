import { memo } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { rankingsSelectors } from '@/engine/store'
import { useTranslation } from '@/i18n'
import { RichText } from '@/shell/kit/RichText/RichText'
import { getPoints, getStatsLoading } from '@/state/stats/selectors'
import { makeStyles, useTheme } from '@/theme'
import { getStyles } from '../shared/dashboardStatsStyles'
import { formatFrench, formatGlobalPoints } from './formatGlobalPoints'
import { RoundedThunder } from './icons'

/** What all members have achieved together, and the member's share. The home tab loads both. */
export const GlobalCounterCard = memo(function GlobalCounterCard({ isDark }: { isDark: boolean }) {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  const total = useSelector(rankingsSelectors.clientTotalSelector)
  const points = useSelector(getPoints)
  const isLoading = useSelector(getStatsLoading) !== false
  if (isLoading || total === null) return null

  const grey = { style: styles.grey }
  const strong = { style: [styles.bold, { color: isDark ? colors.constWhite : colors.secondary }] }
  const bolt = { drawing: <RoundedThunder color={colors.primary} height={17} width={17} /> }
  return (
    <View style={styles.card} testID="global-counter">
      <View style={styles.section}>
        <RichText
          spans={[strong, grey]}
          style={styles.line}
          text={t('corvid.global-counter.supported-projects')}
        />
        <RichText
          spans={[{ style: styles.primary }, bolt, grey]}
          style={styles.line}
          text={t('corvid.global-counter.collective-energy', {
            formattedGlobalPoints: formatGlobalPoints(total),
          })}
        />
        <RichText
          spans={[strong, grey]}
          style={styles.line}
          text={t('corvid.global-counter.donation')}
        />
      </View>
      <View style={[styles.section, styles.own]}>
        <RichText
          spans={[{ style: styles.primary }, bolt]}
          style={[styles.line, styles.large]}
          text={t('corvid.global-counter.user-contribution-value', {
            userPoints: formatFrench(points),
          })}
        />
        <RichText
          spans={[grey]}
          style={styles.line}
          text={t('corvid.global-counter.user-contribution-label')}
        />
      </View>
    </View>
  )
})

const useStyles = makeStyles(theme => {
  const { colors, font, fontColor } = theme
  const bold = { fontFamily: font.fontFamily, fontWeight: '700' } as const
  return {
    card: { ...getStyles(theme).card, top: 5 },
    section: { padding: 12 },
    own: { borderTopColor: colors.grey40, borderTopWidth: 1 },
    line: {
      color: fontColor.primary,
      fontFamily: font.fontFamily,
      fontSize: 14,
      fontWeight: '500',
      // With a lower line height, phones would cut off the bolt.
      lineHeight: 18,
      marginVertical: 2,
      textAlign: 'center',
    },
    bold,
    grey: { color: colors.grey80 },
    primary: { ...bold, color: colors.primary },
    large: { fontSize: 20, lineHeight: 25 },
  }
})
