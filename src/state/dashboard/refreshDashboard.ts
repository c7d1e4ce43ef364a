import { challengesActions } from '@/engine/store'
import { resetProcessActivities } from '../activities/resetProcessActivities'
import { refreshFeed } from '../feed/actions'
import type { AppThunk } from '../getQelStore'
import { getUserRanking } from '../ranking/actions'
import { createInjector } from '../shared/createInjector'
import { getStats } from '../stats/actions'
import { followMember } from '../users/membership'
import { getUserSubTeam } from '../users/selectors'
import { loadClientTotal } from './loadClientTotal'
import { areOwnBadgesHeld, loadOwnBadges } from './repeatFailedLoads'

/**
 * Reloads the home tab after the member's totals have changed. Resolves when the feed has loaded;
 * the other requests may still be pending. Both flags come from the edition's app context.
 */
export const refreshDashboard =
  (hasTeamFeature = false, loadRankingOnDashboardRefresh = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isSignedIn } = followMember(getState)
    const group = getUserSubTeam(getState())
    dispatch(resetProcessActivities())
    await dispatch(refreshFeed())
    if (!isSignedIn()) return

    dispatch(getStats())
    if (hasTeamFeature && group) {
      dispatch(getUserRanking({ rankingType: 'users', teamId: group.parent || group._id }))
    }
    if (loadRankingOnDashboardRefresh) dispatch(loadClientTotal())
    // They are held only if the home tab shows their number.
    if (areOwnBadgesHeld(getState())) dispatch(loadOwnBadges())
    dispatch(challengesActions.resetAllChallenges())
  }

export const injectRefreshDashboard = createInjector({ actions: { refreshDashboard } })
