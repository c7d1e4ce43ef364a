import { useIsFocused } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { challengeSelectors, resetsActions } from '@/engine/store'
import type { RootState } from '../getQelStore'
import { useQelStore } from '../storeHooks'
import { getAsker, getOwnChallenge, loadChallengeAndParticipation } from './openChallenge'

interface Options {
  /**
   * Reloads the challenge even if the store holds it: when the screen opens, and when the member,
   * the client or the language changes.
   */
  keepsFresh?: boolean
}

/**
 * Returns the screen's own challenge, or null while the store holds another one: the store holds
 * one challenge, but screens of several can be mounted. Loads the challenge again when the screen
 * is in view. Components that read or load data of the challenge must render only while `challenge`
 * is set.
 */
export const useOwnChallenge = (id: string | undefined, { keepsFresh = false }: Options = {}) => {
  const store = useQelStore()
  const isInView = useIsFocused()
  const challenge = useSelector((state: RootState) => getOwnChallenge(state, id))
  const status = useSelector((state: RootState) => getStatus(state, id))
  const asker = useSelector((state: RootState) => Object.values(getAsker(state)).join())
  const question = `${id} ${asker}`

  const [openedId, setOpenedId] = useState<string>()
  const lastQuestion = useRef<string>(undefined)
  const idInView = useRef<string>(undefined)

  const load = useCallback(() => {
    if (!id) return
    lastQuestion.current = question
    store.dispatch(loadChallengeAndParticipation(id))
  }, [id, question, store])

  useLayoutEffect(() => {
    const hasComeIntoView = idInView.current !== id
    idInView.current = isInView ? id : undefined
    if (!isInView) return

    const now = getStatus(store.getState(), id)
    const isOutdated = keepsFresh && lastQuestion.current !== question
    if (isOutdated || now === 'missing' || (now === 'failed' && hasComeIntoView)) load()
    // Components that need `challenge` mount only after this, so that the load does not cancel their
    // requests.
    setOpenedId(id)
  }, [id, isInView, keepsFresh, load, question, status, store])

  const refresh = useCallback(() => {
    if (!id) return
    const held = challengeSelectors.getChallengeDetailsDataSelector(store.getState())
    store.dispatch(resetsActions.resetRelatedChallengeData({ challenge: held }))
    load()
  }, [id, load, store])

  const isOpened = openedId === id
  return {
    /** null while the store holds another challenge, or none. */
    challenge: isOpened || !keepsFresh ? challenge : null,
    hasFailed: !id || (isOpened && status === 'failed'),
    retry: load,
    /** Clears all data of the challenge from the store and loads it again. */
    refresh,
  }
}

const getStatus = (state: RootState, id: string | undefined) => {
  if (getOwnChallenge(state, id)) return 'held'
  const isLoading = challengeSelectors.getChallengeDetailsLoadingSelector(state)
  const isAskedFor = challengeSelectors.getRequestedChallengeIdSelector(state) === id
  // After a reset, `isLoading` is null.
  if (!isAskedFor || isLoading === null) return 'missing'
  return isLoading ? 'loading' : 'failed'
}
