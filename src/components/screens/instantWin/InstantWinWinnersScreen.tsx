import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { OpenedChallengeGate } from '@/components/screens/tabs/challenges'
import { ScreenNames } from '@/config/routes'
import { instantWinSelectors } from '@/engine/store'
import { useTranslation } from '@/i18n'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { PagedList } from '@/shell/kit/PagedList/PagedList'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useOpenScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useQelDispatch } from '@/state'
import { getFullName } from '@/utils/members'
import { loadFirstWinners, loadWinners } from './loads'
import { getWinnerKey, WinnerPortrait, type Winner } from './WinnerPortrait'

const [COLUMNS, INSET] = [3, 20]

const Screen = () => (
  <OpenedChallengeGate>
    {({ _id }, isFetchedBack) => <Winners challengeId={_id} isFetchedBack={isFetchedBack} />}
  </OpenedChallengeGate>
)

/** Starts with the winners that the challenge's page has loaded, and loads more. */
const Winners = ({
  challengeId,
  isFetchedBack,
}: {
  challengeId: string
  isFetchedBack: boolean
}) => {
  const t = useTranslation()
  const dispatch = useQelDispatch()
  const openScreen = useOpenScreen()
  const width = (useWindowDimensions().width - 2 * INSET) / COLUMNS
  const count = useSelector(instantWinSelectors.getInstantWinPrizesDataSelector)?.won ?? 0
  const pages = useWinnerPages(challengeId)
  useEffect(() => {
    if (isFetchedBack) dispatch(loadFirstWinners(challengeId))
  }, [challengeId, dispatch, isFetchedBack])

  const openProfile = useCallback(
    ({ _id, first_name, last_name, picture }: Winner) =>
      openScreen(ScreenNames.PROFILE, {
        userId: _id,
        initialRoute: ScreenNames.INSTANT_WIN_WINNERS,
        userInfos: { firstName: first_name, lastName: last_name, picture },
      }),
    [openScreen],
  )
  return (
    <ScreenContainer>
      <ScreenHeader
        backgroundColor="transparent"
        title={t('ds-challenges.instantwin.allwinners.title', { count })}
        withBack
      />
      <PagedList
        {...pages}
        contentContainerStyle={styles.grid}
        keyExtractor={getWinnerKey}
        numColumns={COLUMNS}
        onEndReachedThreshold={1}
        placeholder={
          <View style={styles.waiting}>
            <LoadingIndicator isLoading />
          </View>
        }
        renderItem={({ item }) => (
          <View style={[styles.cell, { width }]}>
            <WinnerPortrait
              name={getFullName(item)}
              numberOfLines={2}
              onPress={openProfile}
              winner={item}
            />
          </View>
        )}
        withoutPull
      />
    </ScreenContainer>
  )
}

const useWinnerPages = (challengeId: string) => {
  const dispatch = useQelDispatch()
  const winners = useSelector(instantWinSelectors.getInstantWinWinnersDataSelector)
  const isLoading = useSelector(instantWinSelectors.getInstantWinWinnersLoadingSelector)
  const hasMore = Boolean(
    useSelector(instantWinSelectors.getInstantWinWinnersMetaSelector)?.hasNext,
  )
  const prizes = useSelector(instantWinSelectors.getInstantWinReceivedPrizesSelector) ?? 0
  const count = winners?.length ?? 0
  // How many winners and prizes were loaded when the last page was requested.
  const [before, setBefore] = useState({ count: 0, prizes: 0 })

  const loadMore = useCallback(() => {
    setBefore({ count, prizes })
    dispatch(loadWinners(challengeId, prizes))
  }, [challengeId, count, dispatch, prizes])

  // A page of prizes can add no winners. The list has then not grown and does not call
  // `onEndReached` again, so the next page is loaded from here.
  const isNextDue = prizes > before.prizes && count === before.count
  useEffect(() => {
    if (isNextDue && hasMore) loadMore()
  }, [hasMore, isNextDue, loadMore])

  return {
    data: winners ?? [],
    hasFailed: isLoading === false && (!winners || (hasMore && prizes === before.prizes)),
    hasMore,
    isLoading: Boolean(isLoading) && !count,
    isLoadingMore: Boolean(isLoading),
    onLoadMore: loadMore,
    onRefresh: winners ? loadMore : () => dispatch(loadFirstWinners(challengeId)),
  }
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: INSET, paddingTop: 34 },
  cell: { marginBottom: 32 },
  waiting: { marginVertical: 20 },
})

export const InstantWinWinnersScreen = defineScreen(ScreenNames.INSTANT_WIN_WINNERS, Screen)
