import { memo, useCallback, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { appendPage, RankingList } from '@/components/screens/leaderboard'
import { ScreenNames } from '@/config/routes'
import type { Challenge, RankingRow } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { RegularText, ScreenContainer } from '@/shell/ui'
import {
  getClientFeatures,
  getConnectedUser,
  getLeaderBoard,
  getLeaderBoardByUserId,
  getUserParentGroupId,
  type RootState,
} from '@/state'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { makeStyles } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { useRead, useSearch } from '@/utils/hooks'
import {
  ALL,
  NO_FILTERS,
  RaceRankingFilters,
  type RaceRankingFilterState,
} from './RaceRankingFilters'
import { RaceRankingRow, RaceStickyRow } from './RaceRankingRow'
import { useRaceQuery, useRaceSwitch } from './raceReads'
import { raceScreen } from './raceScreen'
import { RaceSearchInput } from './RaceSearchInput'
import { RunnerDetailModal, useRunnerModal } from './RunnerDetailModal'

const PAGE_SIZE = 30

const Ranking = ({ challenge }: { challenge: Challenge }) => {
  const styles = useStyles()
  const [filters, setFilters] = useState(NO_FILTERS)
  const { searched, setTyped, typed } = useSearch()
  const { count, first, ownRow, readPage } = useRanking(challenge._id, filters, searched)
  const refresh = useCallback(() => setFilters(held => ({ ...held })), [])
  const { modal, openRunner } = useRunnerModal(challenge)

  const properties = useGetChallengeMixpanelProps({ challengeId: challenge._id })
  useEffect(() => {
    if (properties) MixpanelService.track(mixpanelEvents.CHALLENGE_LEADERBOARD_VIEWED, properties)
  }, [properties])

  return (
    <ScreenContainer>
      <ScreenHeader
        backgroundColor="transparent"
        customTitle={<RaceSearchInput handleSearch={setTyped} searchValue={typed} />}
        withBack
      />
      <RaceRankingFilters filters={filters} setActiveFilter={setFilters} />
      <RaceFinisherCount challengeRankingCount={count} />
      <View style={styles.list}>
        {first.value ? (
          <Runners
            count={count}
            firstRows={first.value.rows}
            onPress={openRunner}
            onRefresh={refresh}
            ownRow={ownRow}
            readPage={readPage}
          />
        ) : (
          <LoadState hasFailed={first.hasFailed} onRetry={refresh} style={styles.waiting} />
        )}
      </View>
      <RunnerDetailModal {...modal} initialRoute={ScreenNames.RACE_RANKINGS} />
    </ScreenContainer>
  )
}

/** Loads the ranking. Every new `filters` object loads it again, even one with the same values. */
const useRanking = (challengeId: string, filters: RaceRankingFilterState, search?: string) => {
  const race = useRaceQuery(challengeId)
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const bandKey = useSelector(getClientFeatures).ageCategories?.categoriesName
  const parentGroupId = useSelector(getUserParentGroupId)
  const topParentChallenge = useRaceSwitch('targetUserGroup') ? parentGroupId : undefined

  const reads = useMemo(() => {
    const band = chosen(filters.category)
    const query = {
      ...race,
      topParentChallenge,
      gender: chosen(filters.gender),
      country: chosen(filters.country),
      groupChallenge: chosen(filters.groupChallenge),
      categoryParams: band && bandKey ? { [bandKey]: band } : undefined,
    }
    return {
      page: async (skip = 0) => {
        const page = await getLeaderBoard({ ...query, limit: PAGE_SIZE, search, skip })()
        return page?.data && { rows: page.data, count: page.meta?.count }
      },
      ownRow: async () => (userId ? getLeaderBoardByUserId({ ...query, userId })() : undefined),
    }
  }, [bandKey, filters, race, search, topParentChallenge, userId])
  const first = useRead(reads.page)
  const ownRow = useRead(reads.ownRow).value

  // Keeps the last count while a search is loading.
  const [counted, setCounted] = useState({ filters, page: first.value })
  if (first.value && first.value !== counted.page) setCounted({ filters, page: first.value })
  const count = counted.filters === filters && !first.hasFailed ? counted.page?.count : undefined

  return { count, first, ownRow, readPage: reads.page }
}

const chosen = (value: string) => (value && value !== ALL ? value : undefined)

interface RunnersProps {
  count?: number
  firstRows: RankingRow[]
  ownRow?: RankingRow | null
  readPage: (skip: number) => Promise<{ rows: RankingRow[] } | undefined>
  onPress: (userId: string) => void
  onRefresh: () => void
}

/**
 * The rows of the ranking. They load further pages themselves, and mount anew for a new first page.
 */
const Runners = memo(function Runners({
  count = 0,
  firstRows,
  ownRow,
  readPage,
  ...list
}: RunnersProps) {
  const styles = useStyles()
  const [{ received, rows }, setHeld] = useState({ received: firstRows.length, rows: firstRows })
  const loadMore = async () => {
    if (rows.length >= count) return
    const page = await readPage(received)
    // `RankingList` calls `onloadMore` once for each array of rows. A failure sets a new array, so
    // that it calls again. An empty page does not, since nothing more would come.
    if (page?.rows.length === 0) return
    const added = page?.rows ?? []
    setHeld({ received: received + added.length, rows: appendPage(rows, added) })
  }
  return (
    <RankingList
      {...list}
      amountToViewBeforeNextLoad={PAGE_SIZE}
      items={rows}
      listFooterComponent={<View style={styles.end} />}
      onloadMore={loadMore}
      rowComponent={RaceRankingRow}
      rowComponentHeight={50}
      stickyItem={ownRow?.user && <RaceStickyRow userChallengeRanking={ownRow} />}
    />
  )
})

const RaceFinisherCount = ({
  challengeRankingCount: count,
}: {
  challengeRankingCount?: number
}) => {
  const t = useTranslation()
  return (
    <RegularText aria-live="polite" style={useStyles().count}>
      {count ? `${count} ${t('ds-challenges.race.finisher', { count })}` : null}
      {count === 0 && t('ds-challenges.race.no_result')}
    </RegularText>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  list: { flex: 1 },
  waiting: { flexGrow: 0, paddingTop: 30 },
  count: {
    borderBottomColor: colors.grey40,
    borderBottomWidth: 1,
    color: colors.grey80,
    lineHeight: 20,
    minHeight: 41,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  // The pinned card is taller than the space that `RankingList` keeps for it.
  end: { height: 8 },
}))

export const RaceRankingScreen = defineScreen(ScreenNames.RACE_RANKINGS, raceScreen(Ranking))
