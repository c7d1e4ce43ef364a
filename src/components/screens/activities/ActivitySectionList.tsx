import { useCallback, useMemo, type ReactElement } from 'react'
import {
  ActivityIndicator,
  SectionList,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import type { FeedSection } from '@/utils/feed'
import { useLatest } from '@/utils/hooks'
import { ActivityDayHeader } from './ActivityDayHeader'
import { ActivityListItem, type ActivityItem } from './ActivityListItem'

interface ActivitySectionListProps {
  feed: FeedSection<'activity'>[]
  header?: ReactElement
  footer?: ReactElement
  containerStyle?: StyleProp<ViewStyle>
  /** Shows a spinner while `feed` is empty. */
  isLoading?: boolean
  onPress?: (activity: ActivityItem) => void
  isRaceChallenge?: boolean
}

/** Lists activities by day. The caller loads them, page by page. */
export const ActivitySectionList = ({
  feed,
  header,
  footer,
  containerStyle,
  isLoading,
  onPress,
  isRaceChallenge,
}: ActivitySectionListProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const sections = useMemo(() => feed.map(day => ({ ...day, key: day.date })), [feed])

  // A stable handler: a new `onPress` from the caller must not render every memoised row again.
  const latestOnPress = useLatest(onPress)
  const press = useCallback(
    (activity: ActivityItem) => latestOnPress.current?.(activity),
    [latestOnPress],
  )

  return (
    <SectionList
      keyExtractor={(_, position) => String(position)}
      ListEmptyComponent={
        isLoading ? (
          <ActivityIndicator
            aria-label={t('global.loading')}
            color={colors.primary}
            style={styles.spaced}
          />
        ) : null
      }
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <View style={styles.spaced}>
          <ActivityListItem
            activity={item}
            isRaceChallenge={isRaceChallenge}
            onPressItem={onPress && press}
          />
        </View>
      )}
      renderSectionHeader={({ section }) => <ActivityDayHeader date={section.date} />}
      sections={sections}
      stickySectionHeadersEnabled={false}
      style={containerStyle}
    />
  )
}

const styles = StyleSheet.create({ spaced: { marginBottom: 24 } })
