import { badgesActions, badgesSelectors, rankingsSelectors } from '@/engine/store'
import type { RankingMetric } from '@/engine/utils/records'
import { getUserApps } from '../apps/actions'
import { getUserFeed } from '../feed/actions'
import { getFeedLoading, getFirstFeedPageStatus } from '../feed/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { loadCompany } from '../groups/injectors'
import { selectOwnPosition } from '../groups/positions'
import { positionByGroups, positionByUsers } from '../groups/selectors'
import { getUserRanking } from '../ranking/actions'
import { getUserRanking as getOwnPlace } from '../ranking/selectors'
import { getStats } from '../stats/actions'
import { followMember } from '../users/membership'
import { getConnectedUser, userHasGroup } from '../users/selectors'
import { loadClientTotal } from './loadClientTotal'

interface Edition {
  hasSingleLevelGroups?: boolean
  /** Whether the home tab shows the number of the member's badges. */
  showsBadges?: boolean
}

/**
 * Repeats the home tab's failed requests, and those that returned no ranking position.
 * `useChallengeList` repeats the requests for the challenge lists.
 */
export const repeatFailedLoads =
  (
    { hasSingleLevelGroups, showsBadges }: Edition,
    leftOut: ('feed' | 'stats' | 'total' | 'userRanking')[] = [],
  ): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const statusOf = (name: keyof RootState['dashboardLoads']) =>
      leftOut.some(each => each === name) ? undefined : state.dashboardLoads[name]
    const hasFailed = (name: keyof RootState['dashboardLoads']) => statusOf(name) === 'failed'
    // A member without a ranking position, as on the first day of a month, may have one by now.
    const isPlaceDue = (name: 'position' | 'userRanking', ...places: RankingMetric[]) =>
      hasFailed(name) || (statusOf(name) === 'done' && places.every(({ rank }) => !rank))

    if (
      getFirstFeedPageStatus(state) === 'failed' &&
      !getFeedLoading(state) &&
      !leftOut.includes('feed')
    )
      dispatch(getUserFeed())
    if (hasFailed('trackers')) dispatch(getUserApps())
    if (hasFailed('company')) dispatch(loadCompany())
    if (hasFailed('stats')) dispatch(getStats())
    if (rankingsSelectors.clientTotalErrorSelector(state) && !leftOut.includes('total'))
      dispatch(loadClientTotal())
    if (isPlaceDue('position', positionByGroups(state), positionByUsers(state)))
      dispatch(selectOwnPosition(hasSingleLevelGroups))
    if (isPlaceDue('userRanking', getOwnPlace(state)) && userHasGroup(state))
      dispatch(getUserRanking({ rankingType: 'users' }))
    if (
      showsBadges &&
      (badgesSelectors.userAllBadgesErrorSelector(state) || !areOwnBadgesHeld(state))
    ) {
      dispatch(loadOwnBadges())
    }
  }

/** Whether the store holds the member's own badges, which another member's profile replaces. */
export const areOwnBadgesHeld = (state: RootState) =>
  badgesSelectors.userAllBadgesUserIdSelector(state) === getConnectedUser(state)._id

export const loadOwnBadges = (): AppThunk => (dispatch, getState) => {
  const { id: userId, clientId } = followMember(getState).ids
  if (!areOwnBadgesHeld(getState())) dispatch(badgesActions.resetUserAllBadges())
  // Only their number is shown, which every page contains.
  dispatch(badgesActions.loadUserAllBadges({ userId, clientId, limit: 1 }))
}
