import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { challengesActions as actions, challengesSelectors } from '@/engine/store'
import type { AppThunk, RootState } from '../getQelStore'
import { useQelDispatch } from '../storeHooks'
import { getAsker } from './openChallenge'

const loads = {
  activeChallenges: actions.loadActiveChallenges,
  finishedChallenges: actions.loadFinishedChallenges,
  promoteChallenges: actions.loadPromoteChallenges,
  registeredCurrentChallenges: actions.loadRegisteredCurrentChallenges,
  registeredFinishedChallenges: actions.loadRegisteredFinishedChallenges,
}

export type ChallengeListName = keyof typeof loads

export type ChallengeList = ReturnType<typeof useChallengeList>

/**
 * Returns one of the store's lists of challenges, and keeps it loaded while the caller is mounted.
 * It requests the first page if the list is null, not loading and has not failed, and again after a
 * failure when the screen gets the focus. Each page is requested once, however many screens show
 * the list.
 */
export const useChallengeList = (name: ChallengeListName, { needsMember = true } = {}) => {
  const dispatch = useQelDispatch()
  const data = useSelector(challengesSelectors[`${name}DataSelector`])
  const meta = useSelector(challengesSelectors[`${name}MetaSelector`])
  const isLoading = useSelector(challengesSelectors[`${name}IsLoadingSelector`])
  const hasFailed = Boolean(useSelector(challengesSelectors[`${name}ErrorSelector`]))
  const mayAsk = useSelector((state: RootState) => {
    const { clientId, userId } = getAsker(state)
    return Boolean(clientId && (userId || !needsMember))
  })

  const loadFirst = useCallback(() => {
    if (mayAsk) dispatch(loadPage(name, 'first'))
  }, [dispatch, mayAsk, name])
  const loadMore = useCallback(() => dispatch(loadPage(name, 'next')), [dispatch, name])

  const isDue = !data && !isLoading && !hasFailed
  useEffect(() => {
    if (isDue) loadFirst()
  }, [isDue, loadFirst])
  useFocusEffect(loadFirst)

  return {
    /** null until the first page has arrived. */
    data,
    meta,
    /** Whether the last request has failed, for any page. */
    hasFailed,
    /** Whether the first page is loading or about to load. */
    isLoading: !data && !hasFailed,
    isLoadingMore: Boolean(data) && isLoading,
    loadMore,
    /** Requests the failed page again. */
    retry: data ? loadMore : loadFirst,
  }
}

/** Reads the store, not the last render, since another screen may just have requested the page. */
const loadPage =
  (name: ChallengeListName, page: 'first' | 'next'): AppThunk =>
  (dispatch, getState) => {
    const { data, meta, isLoading } = getState().challenges[name]
    if (isLoading || (page === 'first' ? data : !meta?.hasNext)) return
    const { userId, ...asker } = getAsker(getState())
    const request = meta ? { ...asker, skip: (meta.skip ?? 0) + (meta.limit ?? 0) } : asker
    dispatch(
      name === 'registeredCurrentChallenges' || name === 'registeredFinishedChallenges'
        ? loads[name]({ ...request, userId })
        : loads[name](request),
    )
  }
