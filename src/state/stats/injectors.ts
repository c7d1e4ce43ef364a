import { useEffect } from 'react'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getConnectedUser } from '../users/selectors'
import { getStats, getUserActivitiesStats, refreshProfile } from './actions'
import * as selectors from './selectors'

export const injectStats = createInjector({
  state: (state: RootState) => ({
    coins: selectors.getCoins(state),
    points: selectors.getPoints(state),
    distance: selectors.getDistance(state),
    steps: selectors.getSteps(state),
    userId: getConnectedUser(state)._id,
    statsLoading: selectors.getStatsLoading(state),
  }),
  actions: { getStats, getUserActivitiesStats },
  useEffects: ({ userId, points, getStats: load }) => {
    useEffect(() => {
      if (userId && points === 0) load()
      // This effect runs only when the screen mounts.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [])
  },
})

export const injectProfile = createInjector({ actions: { getUserActivitiesStats, refreshProfile } })
