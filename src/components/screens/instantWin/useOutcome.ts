import { useCallback, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { instantWinSelectors } from '@/engine/store'
import { useQelDispatch, type RootState } from '@/state'
import { loadOutcome } from './loads'

/** Loads whether the member has won the draw of the challenge in the store. Without an id it waits. */
export const useOutcome = (challengeId: string | undefined) => {
  const dispatch = useQelDispatch()
  const ask = useCallback(() => {
    if (challengeId) dispatch(loadOutcome(challengeId))
  }, [challengeId, dispatch])
  useEffect(ask, [ask])
  return { outcome: useSelector(getOutcome), retry: ask }
}

/**
 * Checks the status first, since the store keeps the last result during a new request and after a
 * failed one.
 */
const getOutcome = (state: RootState) => {
  const status = instantWinSelectors.getInstantWinUserPrizesStatusSelector(state)
  if (status !== 'answered') return status === 'failed' ? 'failed' : 'awaited'
  return instantWinSelectors.getIsWonInstantWinSelector(state) ? 'won' : 'lost'
}
