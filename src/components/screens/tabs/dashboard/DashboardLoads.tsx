import { useFocusEffect } from '@react-navigation/native'
import { memo, useCallback, useContext, useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { AppContext, DashboardContext, TeamContext } from '@/shell/contexts'
import {
  compose,
  getStoreClientId,
  getUserApps,
  getUserFeed,
  injectGroupPosition,
  injectStats,
  injectUserRanking,
  loadClientTotal,
  loadOwnBadges,
  repeatFailedLoads,
  useCompanyLoads,
  useQelStore,
  type InputsOf,
  type RootState,
} from '@/state'
import { isInit as areTrackersLoaded } from '@/state/apps/selectors'

/**
 * Sends the tab's requests together, those of the figures too, whose card is drawn only after the
 * feed has come. It stands beside the list, so that their answers redraw nothing of it.
 */
export const DashboardLoads = memo(function DashboardLoads() {
  const hasOwnCounter = Boolean(useContext(AppContext)?.contextGlobalCounter)
  const repeat = useRepeatFailedLoads()
  const isFirstFocus = useRef(true)
  useFocusEffect(
    useCallback(() => {
      // The start may have asked for the feed a moment ago.
      repeat(isFirstFocus.current ? ['feed'] : [])
      isFirstFocus.current = false
    }, [repeat]),
  )
  return (
    <>
      <FeedLoads />
      {hasOwnCounter ? <CounterLoads /> : <FigureLoads />}
      <CompanyLoads />
    </>
  )
})

export const useRepeatFailedLoads = () => {
  const { dispatch } = useQelStore()
  const hasSingleLevelGroups = useContext(TeamContext)?.ranking?.hasSingleLevelGroups
  const showsBadges = useShowsBadges()
  return useCallback(
    (leftOut?: Parameters<typeof repeatFailedLoads>[1]) => {
      dispatch(repeatFailedLoads({ hasSingleLevelGroups, showsBadges }, leftOut))
    },
    [dispatch, hasSingleLevelGroups, showsBadges],
  )
}

const useShowsBadges = () => useContext(DashboardContext)?.statsItems?.includes('Challenges')

const FeedLoads = () => {
  const { dispatch, getState } = useQelStore()
  useEffect(() => {
    dispatch(getUserFeed())
    if (!areTrackersLoaded(getState())) dispatch(getUserApps())
  }, [dispatch, getState])
  return null
}

const BadgeLoads = () => {
  const { dispatch } = useQelStore()
  const clientId = useSelector(getStoreClientId)
  const showsBadges = useShowsBadges()
  useEffect(() => {
    if (showsBadges) dispatch(loadOwnBadges())
  }, [clientId, dispatch, showsBadges])
  return null
}

const FigureLoads = compose(injectStats, injectGroupPosition, injectUserRanking)(BadgeLoads)

const CounterLoads = injectStats(function TotalLoads({ points }: InputsOf<typeof injectStats>) {
  const { dispatch } = useQelStore()
  const clientId = useSelector(getStoreClientId)
  useEffect(() => {
    dispatch(loadClientTotal())
  }, [clientId, dispatch])

  // The member's points are part of the total. Their first arrival is no change.
  const haveArrived = useSelector((state: RootState) => state.dashboardLoads.stats === 'done')
  const known = useRef<number>(undefined)
  useEffect(() => {
    if (!haveArrived) return
    if (known.current !== undefined && known.current !== points) dispatch(loadClientTotal())
    known.current = points
  }, [dispatch, haveArrived, points])
  return null
})

const CompanyLoads = () => {
  useCompanyLoads()
  return null
}
