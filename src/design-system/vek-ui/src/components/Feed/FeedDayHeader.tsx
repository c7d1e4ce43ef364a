import { memo } from 'react'
import { View } from 'react-native'
import { dayjs } from '@/config/dates'
import { Text } from '@/theme'
import { useCardLook } from './useCardLook'

interface FeedDayHeaderProps {
  /** "YYYY-MM-DD" */
  date: string
  /** In the same form. Given by a list that stays open over midnight. */
  today?: string
}

export const FeedDayHeader = memo(function FeedDayHeader({ date, today }: FeedDayHeaderProps) {
  const { own, styles, t } = useCardLook()
  const day = dayjs(date)
  if (!day.isValid()) return null
  const now = dayjs(today)
  const label = day.isSame(now, 'day')
    ? t('feeds.today')
    : day.isSame(now.subtract(1, 'day'), 'day')
      ? t('feeds.yesterday')
      : day.format('dddd D MMMM')
  return (
    <View style={styles.container}>
      <Text role="heading" style={[styles.sectionTitle, own.sectionTitle, capitals]}>
        {label}
      </Text>
    </View>
  )
})

const capitals = { textTransform: 'capitalize' } as const
