import { memo } from 'react'
import { Pressable } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { Listing, NoTeam } from '@/design-system/vek-ui'
import { withAppContext } from '@/shell/contexts'
import { useOpenScreen } from '@/shell/navigation'
import {
  getFeedLoading,
  getFirstFeedPageStatus,
  hasNoActivity,
  userHasGroup,
  type InputsOf,
  type RootState,
} from '@/state'
import { useThemeContext } from '@/theme'
import { DashboardChallenges } from './challenges/DashboardChallenges'
import { FeedNotifications } from './FeedNotifications/FeedNotifications'
import { LeaderboardJoinCard } from './LeaderboardJoinCard'
import { DashboardStats } from './stats/DashboardStats'

const Header = ({ contextGlobalCounter, isLottel }: InputsOf<typeof withAppContext>) => {
  const firstBlock = useSelector(getFirstBlock)
  const hasGroup = useSelector(userHasGroup)
  const { isDark } = useThemeContext()
  const openScreen = useOpenScreen()
  return (
    <>
      {firstBlock === 'notices' && <FeedNotifications />}
      {firstBlock === 'figures' && (
        <Listing>
          {contextGlobalCounter ? (
            contextGlobalCounter({ isDark })
          ) : (
            <DashboardStats group={hasGroup} />
          )}
        </Listing>
      )}
      <LeaderboardJoinCard />
      <DashboardChallenges />
      {isLottel && !hasGroup && (
        <Listing>
          <Pressable onPress={() => openScreen(ScreenNames.ONBOARDING_TEAM)} role="button">
            <NoTeam />
          </Pressable>
        </Listing>
      )}
    </>
  )
}

/** Everything above the feed on the home tab. */
export const DashboardListHeader = memo(withAppContext(Header))

/**
 * Returns what comes first on the tab. Only a loaded first page of the feed can show that the
 * member has no activity.
 */
const getFirstBlock = (state: RootState) => {
  if (!hasNoActivity(state)) return 'figures'
  return getFirstFeedPageStatus(state) === 'arrived' && !getFeedLoading(state) ? 'notices' : 'none'
}
