import { useCallback, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { instantWinSelectors } from '@/engine/store'
import { useQelDispatch, type RootState } from '@/state'
import { loadOutcome } from './loads'

/** Asks how the draw of the held challenge has ended for the member. Without an id it waits. */
export const useOutcome = (challengeId: string | undefined) => {
  const dispatch = useQelDispatch()
  const ask = useCallback(() => {
    if (challengeId) dispatch(loadOutcome(challengeId))
  }, [challengeId, dispatch])
  useEffect(ask, [ask])
  return { outcome: useSelector(getOutcome), retry: ask }
}

/** The store keeps the last verdict while a new one is awaited, and after a failure. */
const getOutcome = (state: RootState) => {
  const status = instantWinSelectors.getInstantWinUserPrizesStatusSelector(state)
  if (status !== 'answered') return status === 'failed' ? 'failed' : 'awaited'
  return instantWinSelectors.getIsWonInstantWinSelector(state) ? 'won' : 'lost'
}
