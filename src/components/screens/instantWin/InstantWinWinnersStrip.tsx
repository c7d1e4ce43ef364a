import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ChallengePaddingContainer } from '@/components/screens/tabs/challenges'
import { ScreenNames } from '@/config/routes'
import { drawing } from '@/design-system/vek-icons/drawing'
import { challengeSelectors, instantWinSelectors } from '@/engine/store'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { useOpenScreen, type ScreenNavigation } from '@/shell/navigation'
import { BoldText } from '@/shell/ui'
import { useQelDispatch } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { AvatarList } from './AvatarList'
import { loadFirstWinners } from './loads'
import type { Winner } from './WinnerPortrait'

const SHOWN = 20

/** The first winners of a draw, in a row on its page. */
export const InstantWinWinnersStrip = ({ challenge: { _id } }: { challenge: Challenge }) => {
  const t = useTranslation()
  const styles = useStyles()
  const dispatch = useQelDispatch()
  const openScreen = useOpenScreen()
  const { routeNames } = useNavigation<ScreenNavigation>().getState()
  const isReloading = useSelector(challengeSelectors.getChallengeDetailsLoadingSelector)
  const winners = useSelector(instantWinSelectors.getInstantWinWinnersDataSelector)
  const isLoading = useSelector(instantWinSelectors.getInstantWinWinnersLoadingSelector)
  const won = useSelector(instantWinSelectors.getInstantWinPrizesDataSelector)?.won ?? 0
  useEffect(() => dispatch(loadFirstWinners(_id)), [_id, dispatch])

  const openProfile = useCallback(
    ({ _id: userId, first_name, last_name, picture }: Winner) =>
      openScreen(ScreenNames.PROFILE, {
        userId,
        initialRoute: ScreenNames.CHALLENGE_DETAILS,
        userInfos: { first_name, last_name, picture },
      }),
    [openScreen],
  )

  if (isReloading || winners?.length === 0) return null
  const hasMore = won > SHOWN && routeNames.includes(ScreenNames.INSTANT_WIN_WINNERS)
  return (
    <View style={styles.strip}>
      <ChallengePaddingContainer>
        <BoldText role="heading">{t('challenges.winners.title')}</BoldText>
      </ChallengePaddingContainer>
      {isLoading ? (
        <LoadingIndicator isLoading />
      ) : (
        <AvatarList
          dataList={winners?.slice(0, SHOWN)}
          horizontal
          listFooterComponent={hasMore ? <ViewMoreTile /> : undefined}
          onClick={openProfile}
          scrollableMargin={20}
          showsHorizontalScrollIndicator={false}
          username
        />
      )}
    </View>
  )
}

const ViewMoreTile = () => {
  const { size } = useTheme().avatar
  const t = useTranslation()
  const styles = useStyles()
  const openScreen = useOpenScreen()
  return (
    <Pressable
      onPress={() => openScreen(ScreenNames.INSTANT_WIN_WINNERS)}
      role="button"
      style={styles.tile}
    >
      <View style={[styles.disc, { borderRadius: size, height: size, width: size }]}>
        <PlusIcon />
      </View>
      <BoldText numberOfLines={1} style={[styles.more, { width: size }]}>
        {t('ds-challenges.instantwin.viewmore')}
      </BoldText>
    </Pressable>
  )
}

const PlusIcon = drawing(
  'PlusIcon',
  'M8.937 .813a.813 .813 0 0 1 1.626 0v8.124h8.124a.813 .813 0 0 1 0 1.626h-8.124v8.124a.813 .813 0 0 1-1.626 0v-8.124H.813a.813 .813 0 0 1 0-1.626h8.124z',
  { color: '#B3BBC9', viewBox: [20, 20] },
)

const useStyles = makeStyles(({ colors }) => ({
  strip: { marginTop: 8 },
  tile: { alignItems: 'center', marginRight: 24, marginTop: 16 },
  disc: { backgroundColor: colors.grey20, padding: 26 },
  more: { color: colors.grey80, marginTop: 12, textAlign: 'center' },
}))
