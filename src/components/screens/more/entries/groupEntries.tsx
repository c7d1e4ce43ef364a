import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { TeamInteractionIcon } from '@/components/screens/tabs/team'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { treeHolds, useHasScreen, useOpenScreen } from '@/shell/navigation'
import { userHasGroup } from '@/state'
import { getThemeToken, useTheme } from '@/theme'
import { mixpanelParams } from '@/tracking'
import { LeaderboardIcon } from '../drawings/icons'
import { MoreMenuRow } from '../menu/MoreMenuRow'
import { ScreenRow } from './ScreenRow'
import { useEditionIcon } from './useEditionIcon'

// The entries that need a group. A member who has none chooses one first.

export const Leaderboard = () => {
  const t = useTranslation()
  const theme = useTheme()
  const open = useOpenWithGroup(ScreenNames.GENERAL_LEADERBOARD, mixpanelParams.LEADERBOARD)
  const color = getThemeToken(theme, 'moreTab.leaderboard.iconColor', theme.colors.primary)
  const icon = useEditionIcon('contextIcons', 'moreLeaderboard') ?? (
    <LeaderboardIcon color={color} />
  )
  if (!open) return null
  return (
    <MoreMenuRow
      leftIcon={<View style={styles.leaderboard}>{icon}</View>}
      onPress={open}
      title={t('more.leaderboard.title')}
    />
  )
}

export const TeamFeed = () => {
  const t = useTranslation()
  const open = useOpenWithGroup(ScreenNames.TAB_TEAM, mixpanelParams.TEAM_INTERACTION)
  const icon = useEditionIcon('contextIcons', 'moreTeamFeed') ?? <TeamInteractionIcon />
  if (!open || !hasTeamWall()) return null
  return (
    <MoreMenuRow
      leftIcon={<View style={styles.teamFeed}>{icon}</View>}
      onPress={open}
      title={t('more.teamFeed.title')}
    />
  )
}

export const MyClub = () => (
  <ScreenRow
    leftIcon={
      <Image
        resizeMode="contain"
        source={require('@/assets/img/onboarding/wexa.png')}
        style={styles.federation}
      />
    }
    screen={
      useSelector(userHasGroup) ? ScreenNames.GENERAL_LEADERBOARD : ScreenNames.ONBOARDING_TEAM
    }
    titleKey="more.myclub"
  />
)

/** Returns `undefined` if the edition lacks one of the screens. */
const useOpenWithGroup = (nextScreen: ScreenName, pageViewType: string) => {
  const openScreen = useOpenScreen()
  const hasScreen = useHasScreen()
  const hasGroup = useSelector(userHasGroup)
  if (!hasScreen(nextScreen) || !(hasGroup || hasScreen(ScreenNames.ONBOARDING_TEAM))) return
  return () => {
    if (hasGroup) return openScreen(nextScreen, { pageViewType, source: mixpanelParams.MORE })
    const selection = {
      screen: ScreenNames.ONBOARDING_SELECT_GROUP,
      params: { navigateFrom: ScreenNames.TAB_MORE, nextScreen },
    }
    openScreen(
      ScreenNames.ONBOARDING_TEAM,
      treeHolds('ONBOARDING_TEAM', 'SelectGroupScreen') ? selection : undefined,
    )
  }
}

/** The team wall is either a tab or a stack that opens over the tabs. */
const hasTeamWall = () => treeHolds('MAIN', 'TAB_TEAM') || treeHolds('TAB_TEAM', 'TeamFeedScreen')

const styles = StyleSheet.create({
  leaderboard: { height: 22, width: 22 },
  teamFeed: { height: 28, width: 28 },
  federation: { height: 24, width: 16 },
})
