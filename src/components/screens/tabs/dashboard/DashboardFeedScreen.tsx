import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import {
  CreateActivityModal,
  withHealthImport,
  withStepTracker,
} from '@/components/screens/activities'
import { ScreenNames } from '@/config/routes'
import { withAppContext } from '@/shell/contexts'
import { useRefreshHome } from '@/shell/kit/homeTab/useRefreshHome'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { readParams, useOpenScreen, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { compose, injectMember, withI18n, type InputsOf } from '@/state'
import type { FormattedFeedItem } from '@/utils/feed'
import { useLatestGuard } from '@/utils/hooks'
import { withDashboardContext } from './contextWrappers'
import { DashboardFeed } from './DashboardFeed'
import { DashboardLoads } from './DashboardLoads'
import { CreateActivityButton } from './header/CreateActivityButton'
import { DashboardTitle } from './header/DashboardTitle'
import { DashboardLinkActions } from './links/DashboardLinkActions'
import { TouchedActivity } from './TouchedActivity'

const wrap = compose(
  injectMember,
  withAppContext,
  withDashboardContext,
  withI18n,
  withStepTracker,
  withHealthImport,
)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.TAB_DASHBOARD>

const Screen = ({ route, t, user, ...inputs }: Props) => {
  const openScreen = useOpenScreen()
  useFocusEffect(
    useCallback(() => {
      if (!user._id) openScreen(ScreenNames.LOGIN)
    }, [openScreen, user._id]),
  )
  const { refresh, refreshing } = useRefresh()

  // `item` stays set while the activity's sheet slides out.
  const [touched, setTouched] = useState<{
    item: FormattedFeedItem<'activity'>
    isVisible: boolean
  }>()
  const showActivity = useCallback(
    (item: FormattedFeedItem<'activity'>) => setTouched({ item, isVisible: true }),
    [],
  )
  const links = readParams(route, {
    hasPositiveRating: 'text',
    subscribeNewsletter: 'text',
    openSettings: 'text',
  })
  return (
    <ScreenContainer>
      {user._id ? <DashboardLoads key={user._id} /> : null}
      <ScreenHeader
        customTitle={<DashboardTitle onRefresh={refresh} />}
        leftComponent={<CreateActivityButton />}
        title={t('dashboard.title')}
        withProfile
      />
      <DashboardFeed
        onRefresh={refresh}
        onTouchActivity={showActivity}
        refreshing={refreshing}
        withHeader={Boolean(user._id)}
      />
      <DashboardLinkActions {...links} />
      {inputs.hasCreateActivityFeature && <CreateActivityModal />}
      {touched && (
        <TouchedActivity
          {...touched}
          onClose={() => setTouched({ ...touched, isVisible: false })}
        />
      )}
    </ScreenContainer>
  )
}

/** The home tab, with the member's figures, challenges and feed. */
export const DashboardFeedScreen = wrap(Screen)

const useRefresh = () => {
  const refreshHome = useRefreshHome()
  const [refreshing, setRefreshing] = useState(false)
  const pulls = useLatestGuard()
  const refresh = useCallback(async () => {
    const isLatest = pulls.begin()
    setRefreshing(true)
    await refreshHome()
    if (isLatest()) setRefreshing(false)
  }, [pulls, refreshHome])
  return { refresh, refreshing }
}
