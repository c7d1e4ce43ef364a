import { useCallback, useLayoutEffect, useMemo } from 'react'
import { useSelector } from 'react-redux'
import {
  activitiesActions,
  activitiesSelectors,
  userChallengesActions,
  userChallengesSelectors as selectors,
} from '@/engine/store'
import { getStoreClientId, useQelDispatch } from '@/state'
import { getFeedByDates, type FeedSection } from '@/utils/feed'

/** Loads the activities of one member that have counted, and groups them by day. */
export const useChallengeActivities = (challengeId: string, userId: string | undefined) => {
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId)
  const activities = useSelector(selectors.getUserChallengeActivitiesDataSelector)
  const isLoading = Boolean(useSelector(selectors.getUserChallengeActivitiesLoadingSelector))
  const hasFailed = useSelector(selectors.getUserChallengeActivitiesFailedSelector)
  const gradients = useSelector(activitiesSelectors.loadGradientsActivitiesDataSelector)

  const load = useCallback(() => {
    dispatch(userChallengesActions.resetUserChallengeActivities())
    if (clientId && userId) {
      dispatch(userChallengesActions.loadUserChallengeActivities({ challengeId, clientId, userId }))
    }
    dispatch(activitiesActions.loadGradientsActivities())
  }, [challengeId, clientId, dispatch, userId])
  // Runs before the first paint, since the store still contains the activities from the last
  // opening.
  useLayoutEffect(load, [load])

  const days = useMemo(
    () => (activities ?? []).reduce<FeedSection<'activity'>[]>(getFeedByDates(gradients ?? {}), []),
    [activities, gradients],
  )
  return { days, hasFailed, isLoading, load }
}
