import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { ShareRaceButton } from '@/components/screens/share'
import { getValueFromDeviceType } from '@/config/platform'
import { Feed, type FeedInputs } from '@/design-system/vek-ui/feed'
import { getActivityDescription } from '@/engine/utils/activity'
import { formatSuccessActivities } from '@/engine/utils/challenge/totals'
import { getSupportedLanguagesDefault } from '@/i18n'
import { withAppContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { usePaging } from '@/shell/kit/PagedList/usePaging'
import { PointsIcon } from '@/shell/kit/PointsIcon/PointsIcon'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { useHasScreen, useOpenScreen } from '@/shell/navigation'
import { withThemeContext } from '@/shell/theme'
import {
  compose,
  getFirstFeedPageStatus,
  getRewardConfig,
  injectFeed,
  injectFeedRefresh,
  useWording,
  type InputsOf,
  type RootState,
} from '@/state'
import type { FormattedFeedItem } from '@/utils/feed'
import { withNoActivitiesContext } from './contextWrappers'
import { DashboardListHeader } from './DashboardListHeader'

const wrap = compose(
  withAppContext,
  withNoActivitiesContext,
  withThemeContext,
  injectFeed,
  injectFeedRefresh,
)

interface OwnProps {
  onRefresh: () => void
  onTouchActivity: (item: FormattedFeedItem<'activity'>) => void
  refreshing: boolean
  withHeader: boolean
}

const BoundFeed = ({
  feed,
  loading,
  meta,
  onRefresh,
  ...inputs
}: InputsOf<typeof wrap> & OwnProps) => {
  const firstPage = useSelector(getFirstFeedPageStatus)
  const hasPageFailed = useSelector(
    ({ dashboardLoads }: RootState) => dashboardLoads.furtherPage === 'failed',
  )
  const loadMore = () => inputs.getMoreUserFeed(meta.next)
  const rewardConfig = useSelector(getRewardConfig)
  const openScreen = useOpenScreen() as FeedInputs['openScreen']
  const { locale, measurementSystem, t } = useWording()
  const defaultLanguage = useSelector(getSupportedLanguagesDefault)
  const describe = useMemo(
    () => getActivityDescription({ locale, measurementSystem, t }),
    [locale, measurementSystem, t],
  )
  const { listProps } = usePaging({
    count: feed.reduce((count, day) => count + day.data.length, 0),
    hasMore: Boolean(meta.hasNext),
    isLoading: inputs.isFeedRefreshing,
    isLoadingMore: loading,
    lastRow: feed.at(-1)?.data.at(-1),
    onLoadMore: loadMore,
  })
  return (
    <Feed
      {...listProps}
      appLanguage={locale}
      contextIcons={inputs.contextIcons}
      defaultLanguage={defaultLanguage}
      formatSuccessActivities={formatSuccessActivities}
      getActivityDescription={describe}
      hasPointsFeature={inputs.hasPointsFeature ?? true}
      hasRewardsFeature={inputs.hasRewardsFeature}
      hasScreen={useHasScreen()}
      isDark={inputs.isDark}
      ListEmptyComponent={
        firstPage === 'failed' && !loading ? <LoadState hasFailed onRetry={onRefresh} /> : undefined
      }
      ListFooterComponent={
        hasPageFailed && meta.hasNext && !loading ? (
          <LoadState hasFailed onRetry={loadMore} />
        ) : undefined
      }
      ListHeaderComponent={inputs.withHeader ? DashboardListHeader : undefined}
      loading={loading || firstPage === 'awaited'}
      noActivitiesContext={inputs.noActivitiesContext}
      onEndReachedThreshold={getValueFromDeviceType(1, 0)}
      onMomentumScrollBegin={listProps.onScrollBeginDrag}
      onTouchActivity={inputs.onTouchActivity}
      openScreen={openScreen}
      platform={inputs.platformContext}
      pointsIcon={PointsIcon}
      refreshControl={
        <PullToRefresh
          buttonPosition={BESIDE_AVATAR}
          onRefresh={onRefresh}
          refreshing={inputs.refreshing}
        />
      }
      rewardActivatedAt={rewardConfig?.activatedAt}
      sections={feed}
      shareRaceButton={ShareRaceButton}
      testID="feed"
      userLanguage={locale}
      userMeasurementSystem={measurementSystem}
    />
  )
}

export const DashboardFeed = wrap(BoundFeed)

const BESIDE_AVATAR = { right: 54, top: -46 }
