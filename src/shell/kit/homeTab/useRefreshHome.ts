import { useCallback, useContext } from 'react'
import { AppContext, TeamContext } from '@/shell/contexts'
import { refreshDashboard, repeatFailedLoads, useQelStore } from '@/state'

/**
 * Returns a function that reloads everything on the home tab that the member's activities change,
 * and whatever has failed to load there. It resolves when the feed has loaded.
 */
export const useRefreshHome = () => {
  const { dispatch } = useQelStore()
  const { hasTeamFeature, loadRankingOnDashboardRefresh } = useContext(AppContext) ?? {}
  const hasSingleLevelGroups = useContext(TeamContext)?.ranking?.hasSingleLevelGroups
  return useCallback(() => {
    // Leaves out the loads that `refreshDashboard` repeats anyway.
    dispatch(
      repeatFailedLoads(
        { hasSingleLevelGroups },
        hasTeamFeature ? ['stats', 'total', 'userRanking'] : ['stats', 'total'],
      ),
    )
    return dispatch(refreshDashboard(hasTeamFeature, loadRankingOnDashboardRefresh))
  }, [dispatch, hasSingleLevelGroups, hasTeamFeature, loadRankingOnDashboardRefresh])
}
