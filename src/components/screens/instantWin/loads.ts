import { instantWinActions, instantWinSelectors } from '@/engine/store'
import { getConnectedUser, getStoreClientId, type AppThunk } from '@/state'

// Several components show the same prizes and mount together, so a request that is running is not
// sent again.

export const loadPrizeCount =
  (challengeId: string): AppThunk =>
  (dispatch, getState) => {
    const clientId = getStoreClientId(getState())
    if (!clientId || instantWinSelectors.getInstantWinPrizesLoadingSelector(getState())) return
    dispatch(instantWinActions.loadInstantWinPrizes({ challengeId, clientId }))
  }

/** `skip` counts prizes, won or not. Without it the winners are loaded from the start. */
export const loadWinners =
  (challengeId: string, skip?: number): AppThunk =>
  (dispatch, getState) => {
    const clientId = getStoreClientId(getState())
    if (!clientId || instantWinSelectors.getInstantWinWinnersLoadingSelector(getState())) return
    dispatch(instantWinActions.loadInstantWinAllPrizes({ challengeId, clientId, skip }))
  }

export const loadFirstWinners =
  (challengeId: string): AppThunk =>
  dispatch => {
    dispatch(loadWinners(challengeId))
    dispatch(loadPrizeCount(challengeId))
  }

export const loadOutcome =
  (challengeId: string): AppThunk =>
  (dispatch, getState) => {
    const { _id: userId } = getConnectedUser(getState())
    const status = instantWinSelectors.getInstantWinUserPrizesStatusSelector(getState())
    if (!userId || status === 'loading') return
    dispatch(instantWinActions.loadInstantWinUserPrizes({ challengeId, userId }))
  }
