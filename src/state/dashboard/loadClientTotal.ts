import { rankingsActions } from '@/engine/store'
import type { AppThunk } from '../getQelStore'
import { followMember } from '../users/membership'

/** Loads the points of all members together. */
export const loadClientTotal = (): AppThunk => (dispatch, getState) => {
  const { clientId } = followMember(getState).ids
  if (!clientId) return
  dispatch(
    rankingsActions.loadRanking({
      clientId,
      rankingType: 'clients',
      sort: 'points',
      forceReload: true,
    }),
  )
}
