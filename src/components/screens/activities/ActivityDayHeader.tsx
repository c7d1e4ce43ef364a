import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { getFeedDay, toInstant } from '@/engine/utils/dates'
import { useTranslation } from '@/i18n'
import { RegularText } from '@/shell/ui'
import { useTheme } from '@/theme'

/** `date` is "YYYY-MM-DD". Activities without a date stand under no header. */
export const ActivityDayHeader = memo(function ActivityDayHeader({ date }: { date: string }) {
  const t = useTranslation()
  const { colors } = useTheme()
  if (Number.isNaN(toInstant(date))) return null
  const day = getFeedDay(date)
  return (
    <RegularText color={colors.grey80} role="heading" size={12} style={styles.day}>
      {day.startsWith('ds-feed.') ? t(day) : day}
    </RegularText>
  )
})

const styles = StyleSheet.create({
  day: { lineHeight: 16, marginBottom: 14, textTransform: 'capitalize' },
})
