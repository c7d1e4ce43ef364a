import { memo } from 'react'
import { View } from 'react-native'
import { dayjs } from '@/config/dates'
import { Text } from '@/theme'
import { useCardLook } from './useCardLook'

interface FeedDayHeaderProps {
  /** "YYYY-MM-DD" */
  date: string
  /** Today's date as "YYYY-MM-DD". Lists that stay open past midnight have to pass it. */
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
