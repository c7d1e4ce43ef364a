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
 * Sends the requests of the home tab together, including those for the figures, whose card renders
 * only after the feed has loaded. It is a sibling of the list, so that the responses do not render
 * the list again.
 */
export const DashboardLoads = memo(function DashboardLoads() {
  const hasOwnCounter = Boolean(useContext(AppContext)?.contextGlobalCounter)
  const repeat = useRepeatFailedLoads()
  const isFirstFocus = useRef(true)
  useFocusEffect(
    useCallback(() => {
      // On the first focus, the feed may have been requested already when the application started.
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

const useRepeatFailedLoads = () => {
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

  // The member's points are part of the total, which is loaded again when they change. Loading the
  // points for the first time is no change.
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
