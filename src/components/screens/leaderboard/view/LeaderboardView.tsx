import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { leaderboardSelectors } from '@/engine/store'
import type { LeaderboardFilters } from '@/engine/utils/filters'
import { useTranslation } from '@/i18n'
import { withAppContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { usePaging } from '@/shell/kit/PagedList/usePaging'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { useWayBack } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import {
  compose,
  createInjector,
  getConnectedUser,
  getHasGroupRestriction,
  getHasLiteFeatures,
  getLeaderboardFeatures,
  getStoreClientId,
  getUserParentGroupId,
  getUserSubTeam,
  injectRankingsActions,
  useQelStore,
  type InputsOf,
  type RootState,
} from '@/state'
import { useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { useSearch } from '@/utils/hooks'
import { LeaderboardFiltersModal } from '../filters/LeaderboardFiltersModal'
import { LeaderboardHeader, REFRESH_BUTTON_POSITION } from '../header/LeaderboardHeader'
import { RankingList } from '../ranking/RankingList'
import { ROW_HEIGHT } from '../ranking/RankingRow'
import { RankingRowPlaceholderList } from '../ranking/RankingRowPlaceholder'
import { EmptyRanking } from './EmptyRanking'
import { ListedRow, PinnedRow, RowSettingsContext } from './rows'
import { setUp, type LeaderboardInputs, type LeaderboardSetUp } from './setUp'
import { useFiltersModal } from './useFiltersModal'
import { useLevels } from './useLevels'
import { PAGE_SIZE, useRankingPages } from './useRankingPages'
import { useRankingSource } from './useRankingSource'
import { useRowTap } from './useRowTap'

/**
 * The body of every leaderboard except a race's. It mounts again when a link changes any prop but
 * the title, and when the company's record, which may come after the screen, has lite features.
 */
export const LeaderboardView = (inputs: LeaderboardInputs) => {
  const hasLiteFeatures = useSelector(getHasLiteFeatures)
  const key = JSON.stringify({ ...inputs, title: undefined, hasLiteFeatures })
  return <Showing key={key} {...inputs} />
}

const Showing = (inputs: LeaderboardInputs) => {
  const store = useQelStore()
  const [board] = useState(() => {
    const state = store.getState()
    return setUp(inputs, {
      features: getLeaderboardFeatures(state),
      hasLiteFeatures: getHasLiteFeatures(state),
      parentGroupId: getUserParentGroupId(state),
      storedFilters: leaderboardSelectors.getFiltersDataSelector(inputs.leaderboardType)(state),
      team: getUserSubTeam(state),
    })
  })
  return (
    <ScreenContainer>
      {board ? <BoundLeaderboard board={board} inputs={inputs} /> : <NoConfiguration />}
    </ScreenContainer>
  )
}

const injectAsker = createInjector({
  state: (state: RootState) => ({
    clientId: getStoreClientId(state) ?? '',
    groupRestriction: getHasGroupRestriction(state),
    userId: getConnectedUser(state)._id,
  }),
})

const wrap = compose(injectAsker, injectRankingsActions, withAppContext)

type Props = InputsOf<typeof wrap> & { board: LeaderboardSetUp; inputs: LeaderboardInputs }

const Leaderboard = ({ board, groupRestriction, hasPointsFeature, inputs, ...asker }: Props) => {
  const t = useTranslation()
  const search = useSearch()
  const levels = useLevels(board, inputs)
  const { level } = levels
  useWayBack(levels.goUp)
  const { calculationMethod, grouping, period, sort: unit = 'points', sport } = level.filters
  const { rankingType = 'groups' } = level.query

  const { refresh, source } = useRankingSource({
    ...asker,
    challengeId: inputs.challengeId,
    level,
    ownGroupId: board.getOwnGroupId(grouping),
    search: search.searched || undefined,
  })
  const { count, hasMore, loadMore, ownRow, rows, status } = useRankingPages(source)
  const isLoading = status === 'loading'
  const paging = usePaging({
    count: rows?.length ?? 0,
    hasMore,
    isLoading: isLoading && !rows,
    isLoadingMore: isLoading && Boolean(rows),
    lastRow: rows?.at(-1),
    onLoadMore: loadMore,
  })

  const handleOnPress = useRowTap(inputs, levels, search.clearAtOnce)
  const rowSettings = useMemo(
    () => ({ calculationMethod, handleOnPress, rankingType, sport, unit }),
    [calculationMethod, handleOnPress, rankingType, sport, unit],
  )

  const confirm = (chosen: LeaderboardFilters) => {
    const { display: _display, ...applied } = levels.applyFilters(chosen)
    MixpanelService.track(mixpanelEvents.LEADERBOARD_FILTERS, {
      clientId: asker.clientId,
      ...applied,
    })
  }
  const { modal, setIsModalVisible } = useFiltersModal({
    applied: level.filters,
    getOptions: board.getOptions,
    hasPointsFeature,
    onConfirm: confirm,
    screenSort: inputs.screenSort,
  })

  const withoutRows = {
    loading: <RankingRowPlaceholderList />,
    failed: <LoadState hasFailed onRetry={refresh} />,
    arrived: (
      <EmptyRanking
        text={t(
          search.searched ? `ds-leaderboard.empty-${rankingType}search` : 'ds-leaderboard.empty',
        )}
      />
    ),
  }
  const underRows = {
    loading: <RankingRowPlaceholderList placeholderAmount={PAGE_SIZE} withFadeEffect={false} />,
    failed: <LoadState hasFailed onRetry={paging.retry} style={styles.failure} />,
    arrived: undefined,
  }
  return (
    <RowSettingsContext.Provider value={rowSettings}>
      <RankingList
        {...paging.listProps}
        items={rows}
        listEmptyComponent={withoutRows[status]}
        listFooterComponent={(rows?.length && underRows[status]) || <View style={styles.end} />}
        listHeaderComponent={
          <LeaderboardHeader
            {...{ groupRestriction, period, rankingType, setIsModalVisible, unit }}
            backAction={levels.goUp}
            isFiltersDisplayed={board.display?.isFiltersDisplayed}
            leaderboardCount={count}
            searchValue={search.typed}
            setSearchValue={search.setTyped}
            title={level.subGroup?.name ?? inputs.title}
          />
        }
        onRefresh={refresh}
        refreshButtonPosition={REFRESH_BUTTON_POSITION}
        rowComponent={ListedRow}
        stickyHeaderIndices={HEADER}
        stickyItem={ownRow && <PinnedRow item={ownRow} />}
      />
      <LeaderboardFiltersModal
        {...modal}
        isGroupingDisplayed={inputs.isGroupingDisplayed !== false && !level.subGroup}
      />
    </RowSettingsContext.Provider>
  )
}

const BoundLeaderboard = wrap(Leaderboard)

const NoConfiguration = () => {
  const t = useTranslation()
  return (
    <>
      <ScreenHeader buttonColor={useTheme().colors.grey80} fillOpacity={0.5} withBack />
      <EmptyRanking text={t('ds-leaderboard.no_config')} />
    </>
  )
}

const HEADER = [0]

// Both styles leave space for the pinned row, which would otherwise cover the end of the list.
const styles = StyleSheet.create({
  end: { height: ROW_HEIGHT },
  failure: { marginBottom: ROW_HEIGHT },
})
