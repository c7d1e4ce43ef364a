import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { RegularText } from '@/shell/ui'
import {
  compose,
  injectCanCreateActivity,
  injectFeed,
  injectRefreshDashboard,
  injectStats,
  processedActivitiesCount,
  withI18n,
  type InputsOf,
} from '@/state'
import { useTheme } from '@/theme'
import { ActivityDetailsModal } from '../activities/ActivityDetailsModal'
import type { ActivityItem } from '../activities/ActivityListItem'
import { ActivitySectionList } from '../activities/ActivitySectionList'
import { CreateActivityModal } from '../activities/CreateActivityModal'
import { useActivityDetails } from '../activities/useActivityDetails'

const wrap = compose(
  injectCanCreateActivity,
  injectFeed,
  injectRefreshDashboard,
  injectStats,
  withI18n,
)

const Activities = ({ feed, getUserFeed, t, userId, ...props }: InputsOf<typeof wrap>) => {
  useEffect(() => {
    if (userId) getUserFeed()
  }, [getUserFeed, userId])
  const hasNews = useSelector(processedActivitiesCount) > 0
  const [opened, setOpened] = useState<{ item?: ActivityItem; isVisible: boolean }>({
    isVisible: false,
  })
  const details = useActivityDetails(opened.item)
  const days = useMemo(
    () =>
      feed
        .map(({ date, data }) => ({ date, data: data.filter(item => item.type === 'activity') }))
        .filter(({ data }) => data.length),
    [feed],
  )

  const button = (title: string, onPress: () => void) => (
    <RegularText onPress={onPress} role="button">
      {title}
    </RegularText>
  )
  return (
    <View style={[styles.box, { backgroundColor: useTheme().colors.white }]}>
      <RegularText>{`${props.points} points, ${props.coins} coins, ${props.distance} m, ${props.steps} steps`}</RegularText>
      <View style={styles.buttons}>
        {button('Reload', () => props.refreshDashboard())}
        {props.meta.hasNext &&
          !props.loading &&
          button('Next page', () => props.getMoreUserFeed(props.meta.next))}
        {button('Add', () => props.canCreateActivity())}
        {hasNews && button(t('global.button.newActivities'), () => props.refreshDashboard())}
      </View>
      <ActivitySectionList
        feed={days}
        isLoading={props.loading}
        onPress={item => setOpened({ item, isVisible: true })}
      />
      <ActivityDetailsModal
        {...details}
        isVisible={opened.isVisible}
        onClose={() => setOpened(held => ({ ...held, isVisible: false }))}
      />
      <CreateActivityModal />
    </View>
  )
}

/** The member's totals and activities, plainly. */
export const DashboardActivities = wrap(Activities)

const styles = StyleSheet.create({
  box: { flex: 1, gap: 12, paddingHorizontal: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
})
