import { useEffect, useMemo, useState } from 'react'
import { ActivityIndicator, ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { withProfileContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { ScreenContainer } from '@/shell/ui'
import { compose, injectGroupMeta, injectProfile, injectUser, type InputsOf } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { isPrivateUser, sortUserStats } from '@/utils/members'
import { getHeaderColor, ProfileHeader } from './header/ProfileHeader'
import { PrivateProfileNotice } from './PrivateProfileNotice'
import { ProfilePeriodFilter } from './ProfilePeriodFilter'
import { ProfilePlaceholder } from './ProfilePlaceholder'
import { ProfileStatsList } from './stats/ProfileStatsList'
import { useProfile } from './useProfile'

const wrap = compose(injectGroupMeta, injectUser, injectProfile, withProfileContext)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.PROFILE>

/** A member's picture, figures, team and badges. Without a `userId`, it shows the signed-in member. */
const Screen = (props: Props) => {
  const userId = readParams(props.route, { userId: 'text' }).userId || props.user._id
  // The key makes sure that no state of one member is left over for the next.
  return userId ? <Profile {...props} key={userId} userId={userId} /> : null
}

const Profile = (props: Props & { userId: string }) => {
  const { statsItems, statsOrder, user, userId } = props
  const styles = useStyles()
  const { colors } = useTheme()
  const { top } = useSafeAreaInsets()
  useStatusBarGround(styles.strip.backgroundColor)
  const [isScrolled, setIsScrolled] = useState(false)
  const isCurrentUser = userId === user._id
  const { member, period, stats, status, load } = useProfile(props)

  useEffect(() => {
    MixpanelService.track(mixpanelEvents.PAGE_VIEW, {
      pageViewType: mixpanelParams.PROFILE,
      ...(!isCurrentUser && { profileId: userId }),
    })
  }, [isCurrentUser, userId])

  const userDatas = useMemo(
    () =>
      stats &&
      sortUserStats({ userStats: stats, statsItems: statsItems ?? [], contextOrder: statsOrder }),
    [stats, statsItems, statsOrder],
  )

  const isPrivate = !isCurrentUser && Boolean(member && isPrivateUser(member))
  const isRefreshing = status === 'refreshing'
  const isUnknown = !member && status === 'idle'
  const retry = () => load('opening')
  const drawBody = () => {
    if (status !== 'idle') return <ProfilePlaceholder />
    if (!member) return <LoadState hasFailed onRetry={retry} />
    if (isPrivate) return <PrivateProfileNotice first_name={member.first_name} />
    return (
      <ProfileStatsList
        failure={!stats && <LoadState hasFailed onRetry={retry} />}
        user={member}
        userDatas={userDatas}
      />
    )
  }

  return (
    <ScreenContainer edges={['left', 'right', 'bottom']}>
      <View style={[styles.strip, { height: top }]} />
      <ScrollView
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 30)}
        refreshControl={
          isCurrentUser ? (
            <PullToRefresh
              buttonPosition={isScrolled ? outOfSight : besideSettings}
              onRefresh={() => load('pull')}
              refreshing={isRefreshing}
            />
          ) : undefined
        }
        scrollEventThrottle={100}
        showsVerticalScrollIndicator={false}
      >
        {isIOS && (
          <View style={styles.abovePage}>
            <ActivityIndicator animating={isRefreshing} color={colors.constWhite} />
          </View>
        )}
        <ProfileHeader
          isCurrentUser={isCurrentUser}
          rank={member?.groups?.[0]?.rank}
          userInfos={member}
        />
        {!isPrivate && !isUnknown && (
          <ProfilePeriodFilter onChange={chosen => load('period', chosen)} selected={period} />
        )}
        {drawBody()}
      </ScrollView>
    </ScreenContainer>
  )
}

// In a browser, the refresh button scrolls away with the header. Further down it would cover a
// badge.
const besideSettings = { right: 64, top: 14 }
const outOfSight = { right: 64, top: -100 }

const useStyles = makeStyles(theme => ({
  strip: { backgroundColor: getHeaderColor(theme) },
  content: { paddingBottom: 20 },
  // The area above the page, which becomes visible when the page is pulled down.
  abovePage: {
    backgroundColor: theme.colors.primary,
    height: 1000,
    justifyContent: 'flex-end',
    paddingBottom: 10,
    position: 'absolute',
    top: -1000,
    width: '100%',
  },
}))

export const ProfileScreen = defineScreen(ScreenNames.PROFILE, wrap(Screen))
