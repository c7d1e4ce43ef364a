import { useNavigation } from '@react-navigation/native'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { Close } from '@/icons'
import { treeHolds, useHasScreen, type ScreenNavigation } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import {
  getClientMetadata,
  getLeaderboardRestrictions,
  updateUserMeta,
  useQelDispatch,
  userHasGroup,
  type RootState,
} from '@/state'
import { textOn, useTheme } from '@/theme'

/**
 * Invites members without a group to choose one, if the leaderboard requires a group. Some editions
 * have no leaderboard, or no screen to choose a group.
 */
export const LeaderboardJoinCard = () => {
  const hasScreen = useHasScreen()
  const isOffered =
    useSelector(isInvited) &&
    hasScreen(ScreenNames.GENERAL_LEADERBOARD) &&
    hasScreen(ScreenNames.ONBOARDING_TEAM)
  return isOffered ? <Card /> : null
}

const isInvited = (state: RootState) =>
  Boolean(getLeaderboardRestrictions(state)?.isGroupRequired) &&
  !userHasGroup(state) &&
  !getClientMetadata(state)?.onboardedAtLeaderboard

const Card = () => {
  const { primary } = useTheme().colors
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const navigation = useNavigation<ScreenNavigation>()
  const color = textOn(primary)

  const join = () =>
    navigation.navigate(
      ScreenNames.ONBOARDING_TEAM,
      treeHolds('ONBOARDING_TEAM', 'SelectGroupScreen') ? groupSelection : undefined,
    )
  // `updateUserMeta` changes the store before it sends the request, so the card disappears at once.
  const close = () => dispatch(updateUserMeta({ onboardedAtLeaderboard: new Date().toISOString() }))
  return (
    <View style={[styles.card, { backgroundColor: primary }]}>
      <Image
        resizeMode="contain"
        source={{ uri: t('ds-leaderboard.join_leaderboard.image') }}
        style={StyleSheet.absoluteFill}
      />
      <Pressable onPress={join} role="button" style={styles.texts}>
        <BoldText color={color} size={16}>
          {t('ds-leaderboard.dashboard-card.title')}
        </BoldText>
        <RegularText color={color}>{t('ds-leaderboard.dashboard-card.subtitle')}</RegularText>
      </Pressable>
      <Pressable
        aria-label={t('global.button.close')}
        onPress={close}
        role="button"
        style={styles.close}
      >
        <Close color={color} />
      </Pressable>
    </View>
  )
}

const groupSelection = {
  screen: ScreenNames.ONBOARDING_SELECT_GROUP,
  params: { navigateFrom: ScreenNames.TAB_DASHBOARD, nextScreen: ScreenNames.GENERAL_LEADERBOARD },
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, marginBottom: 20, marginHorizontal: 20, overflow: 'hidden' },
  texts: {
    justifyContent: 'center',
    minHeight: 80,
    paddingLeft: 16,
    paddingRight: 44,
    paddingVertical: 8,
  },
  close: {
    alignItems: 'center',
    height: 44,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: 44,
  },
})
