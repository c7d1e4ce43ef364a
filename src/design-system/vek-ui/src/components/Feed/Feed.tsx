import { useScrollToTop } from '@react-navigation/native'
import { memo, useRef } from 'react'
import {
  ActivityIndicator,
  SectionList,
  StyleSheet,
  View,
  type SectionListProps,
} from 'react-native'
import { stickyHeaders } from '@/device/stickyHeaders'
import { areCoinsDisplayed } from '@/engine/utils/display/coins'
import type { FeedSection, FormattedFeedItem } from '@/utils/feed'
import { ListEmptyComponent } from '../ListEmptyComponent/ListEmptyComponent'
import { AnimatedFeedItem, type AnimatedFeedItemProps } from './AnimatedFeedItem'
import type { FeedSettings } from './FeedContext'
import { FeedDayHeader } from './FeedDayHeader'
import { useCardLook } from './useCardLook'
import { useToday } from './useToday'

interface FeedProps
  extends
    Omit<AnimatedFeedItemProps, 'activity' | 'withCoins'>,
    SectionListProps<FormattedFeedItem, FeedSection> {
  loading?: boolean
  noActivitiesContext?: FeedSettings['noActivities']
  /** The edition's id. */
  platform?: string
  hasRewardsFeature?: boolean
  /** Items before this date have earned no coins. */
  rewardActivatedAt?: string
}

/**
 * A member's feed, grouped by day under sticky headers. Other props are passed to the
 * `SectionList`.
 */
export const Feed = ({
  appLanguage,
  contextIcons,
  defaultLanguage,
  formatSuccessActivities,
  getActivityDescription,
  hasPointsFeature,
  hasRewardsFeature,
  hasScreen,
  isDark,
  loading,
  noActivitiesContext,
  onTouchActivity,
  openScreen,
  platform,
  pointsIcon,
  rewardActivatedAt: activatedAt,
  shareRaceButton,
  userLanguage,
  userMeasurementSystem,
  ...list
}: FeedProps) => {
  const { colors, t } = useCardLook()
  const today = useToday()
  const listRef = useRef<SectionList<FormattedFeedItem, FeedSection>>(null)
  useScrollToTop(listRef)

  const inputs = {
    activatedAt,
    hasRewardsFeature,
    appLanguage,
    contextIcons,
    defaultLanguage,
    formatSuccessActivities,
    getActivityDescription,
    hasPointsFeature,
    hasScreen,
    isDark,
    onTouchActivity,
    openScreen,
    pointsIcon,
    shareRaceButton,
    userLanguage,
    userMeasurementSystem,
  }
  const empty = (
    <ListEmptyComponent
      component="Feed"
      description={t(noActivitiesContext?.subtitle || 'activities.empty.description')}
      hasPlaceHolder
      image={noActivitiesContext?.image}
      loading={loading}
      platform={platform}
      title={t(noActivitiesContext?.title || 'activities.empty.title')}
    />
  )
  return (
    <SectionList
      {...list}
      {...stickyHeaders}
      keyExtractor={getPosition}
      ListEmptyComponent={list.ListEmptyComponent ?? empty}
      ListFooterComponent={
        list.ListFooterComponent ?? (
          <View style={styles.footer}>
            {loading && list.sections.length > 0 && (
              <ActivityIndicator
                aria-label={t('global.loading')}
                color={colors.primary}
                size="small"
              />
            )}
          </View>
        )
      }
      ref={listRef}
      renderItem={({ item }) => <Row inputs={inputs} item={item} />}
      renderSectionHeader={({ section }) => <FeedDayHeader date={section.date} today={today} />}
    />
  )
}

interface RowProps {
  inputs: Omit<AnimatedFeedItemProps, 'activity' | 'withCoins'> & {
    activatedAt?: string
    hasRewardsFeature?: boolean
  }
  item: FormattedFeedItem
}

/** Memoised, since a scrolling list renders every row again and again with the same two props. */
const Row = memo(function Row({
  inputs: { activatedAt, hasRewardsFeature, ...inputs },
  item,
}: RowProps) {
  const withCoins = areCoinsDisplayed({ hasRewardsFeature, activatedAt, date: item.date })
  return <AnimatedFeedItem {...inputs} activity={item} withCoins={withCoins} />
})

const getPosition = (_: unknown, index: number) => String(index)

const styles = StyleSheet.create({ footer: { paddingBottom: 20 } })
