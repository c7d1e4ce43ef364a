import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { getThemeToken, useTheme } from '@/theme'
import { ROW_HEIGHT } from './RankingRow'

/** Grey rows, shown while a page is loading. */
export const RankingRowPlaceholderList = memo(function RankingRowPlaceholderList({
  paddingHorizontal = 20,
  placeholderAmount = 4,
  withFadeEffect = true,
}: {
  paddingHorizontal?: number
  placeholderAmount?: number
  withFadeEffect?: boolean
}) {
  const t = useTranslation()
  if (!placeholderAmount) return null
  return (
    <View accessible aria-label={t('global.loading')} role="progressbar">
      {Array.from({ length: placeholderAmount }, (_, index) => (
        <View
          key={index}
          style={{
            opacity: withFadeEffect ? Math.min(1, 1 / (index + 0.1)) : 1,
            paddingHorizontal,
          }}
        >
          <RankingRowPlaceholder />
        </View>
      ))}
    </View>
  )
})

export const RankingRowPlaceholder = ({
  elementsColor,
  isProgressionDisplayed = false,
  isScoreDisplayed = true,
}: {
  elementsColor?: string
  isProgressionDisplayed?: boolean
  isScoreDisplayed?: boolean
}) => {
  const theme = useTheme()
  const { grey20, grey40 } = theme.colors
  const colorOf = (path: string, usual: string) =>
    elementsColor || getThemeToken(theme, path, usual)
  const pill = { backgroundColor: colorOf('color.wildSand', grey20), borderRadius: 16 }
  return (
    <View style={[styles.row, { borderBottomColor: colorOf('color.wildSand', grey40) }]}>
      <View style={[pill, styles.rank]} />
      {isProgressionDisplayed && <View style={[pill, styles.progression]} />}
      <View style={[styles.avatar, { backgroundColor: colorOf('color.grey', grey20) }]} />
      <View style={styles.nameBlock}>
        <View style={[pill, styles.name]} />
      </View>
      {isScoreDisplayed && <View style={[pill, styles.score]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    height: ROW_HEIGHT,
  },
  rank: { height: 16, width: 25 },
  progression: { height: 12, width: 25 },
  avatar: { borderRadius: 16, height: 32, width: 32 },
  nameBlock: { flex: 1 },
  name: { height: 16, width: '40%' },
  score: { height: 16, width: 42 },
})
