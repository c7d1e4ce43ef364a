import { useCallback } from 'react'
import { useSelector } from 'react-redux'
import { badgesActions as actions, badgesSelectors as selectors } from '@/engine/store'
import { getStoreClientId, useQelDispatch } from '@/state'

export type BadgesType = 'race' | 'standard'

const PAGE_SIZE = 16

const lists = {
  race: {
    data: selectors.userRaceBadgesDataSelector,
    total: selectors.userRaceBadgesTotalCountSelector,
    hasNext: selectors.userRaceBadgesHasNextSelector,
    error: selectors.userRaceBadgesErrorSelector,
    owner: selectors.userRaceBadgesUserIdSelector,
    load: actions.loadUserRaceBadges,
    reset: actions.resetUserRaceBadges,
  },
  standard: {
    data: selectors.userStandardBadgesDataSelector,
    total: selectors.userStandardBadgesTotalCountSelector,
    hasNext: selectors.userStandardBadgesHasNextSelector,
    error: selectors.userStandardBadgesErrorSelector,
    owner: selectors.userStandardBadgesUserIdSelector,
    load: actions.loadUserStandardBadges,
    reset: actions.resetUserStandardBadges,
  },
}

/**
 * One list of a member's badges. The store holds those of one member at a time, so `badges` is null
 * for any other member.
 */
export const useBadgeList = (type: BadgesType, userId: string) => {
  const list = lists[type]
  const dispatch = useQelDispatch()
  const clientId = useSelector(getStoreClientId) ?? ''
  const isOwn = useSelector(list.owner) === userId
  const data = useSelector(list.data)
  const error = useSelector(list.error)
  return {
    isOwn,
    badges: isOwn ? data : null,
    hasFailed: isOwn && error,
    hasNext: useSelector(list.hasNext),
    total: useSelector(list.total) ?? 0,
    /** Loads the first page, or the one after `skip` badges. */
    load: useCallback(
      (skip?: number) => {
        if (!skip) dispatch(list.reset())
        dispatch(list.load({ userId, clientId, limit: PAGE_SIZE, ...(skip && { skip }) }))
      },
      [clientId, dispatch, list, userId],
    ),
  }
}

export type BadgeList = ReturnType<typeof useBadgeList>
