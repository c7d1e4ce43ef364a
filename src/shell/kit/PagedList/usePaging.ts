import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native'

export interface PagingOptions {
  /** The number of loaded rows. While it is 0, no further page is requested. */
  count: number
  /** The last element of the list's data, as the same object. */
  lastRow: unknown
  hasMore: boolean
  /** Whether the first page is loading, also for a refresh. */
  isLoading?: boolean
  /** Whether a further page is loading. Not needed if `onLoadMore` returns a promise. */
  isLoadingMore?: boolean
  onLoadMore: () => unknown
}

/**
 * Paging for any virtual list: `<SectionList {...paging.listProps} />`. When the end of the rows is
 * reached, the next page is requested once. If that brings no rows, only a new scroll or `retry`
 * requests it again.
 */
export const usePaging = ({
  count,
  hasMore,
  isLoading = false,
  isLoadingMore = false,
  lastRow,
  onLoadMore,
}: PagingOptions) => {
  const held = useRef<End>(undefined)
  const lastScroll = useRef({ offset: 0, time: 0 })

  /**
   * Returns the state of the list's present end. Other rows or a reload of the first page start a
   * new one.
   */
  const getEnd = () => {
    const isSame = held.current?.count === count && (held.current.isLoading || !isLoading)
    const end = isSame && held.current ? held.current : { count, isLoading }
    return (held.current = Object.assign(end, { isLoading }) as End)
  }
  const isBusy = () => isLoading || isLoadingMore || getEnd().isWaiting

  const ask = () => {
    if (!count || !hasMore || isBusy()) return
    const end = Object.assign(getEnd(), { hasAsked: true, isNewScroll: false })
    const answer = onLoadMore()
    if (!(answer instanceof Promise)) return
    end.isWaiting = true
    const endWait = () => (end.isWaiting = false)
    answer.then(endWait, endWait)
  }
  const askOnce = () => {
    const { hasAsked, isReached } = getEnd()
    if (isReached && !hasAsked) ask()
  }
  // The list reports its end only once, perhaps while no page can be requested. So every render
  // checks again.
  useEffect(askOnce)
  const onEndReached = () => {
    getEnd().isReached = true
    askOnce()
  }
  const onViewableItemsChanged = useLastRowInView(lastRow, onEndReached)

  const beginScroll = () => {
    if (!isBusy()) getEnd().isNewScroll = true
  }
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const before = lastScroll.current
    const now = { offset: contentOffset.y, time: Date.now() }
    if (now.offset === before.offset) return
    lastScroll.current = now
    const room = layoutMeasurement.height
    const isNearEnd = contentSize.height - now.offset - room <= room * THRESHOLD
    // Browsers do not report drags. There, a scroll is new after a pause, or if it begins away from
    // the end.
    if (!isNearEnd || now.time - before.time > REST) beginScroll()
    const { hasAsked, isNewScroll } = getEnd()
    if (hasAsked && isNewScroll && isNearEnd && now.offset > before.offset) ask()
  }

  return {
    listProps: {
      onEndReached,
      onEndReachedThreshold: THRESHOLD,
      onScroll,
      onScrollBeginDrag: beginScroll,
      onViewableItemsChanged,
      scrollEventThrottle: 50,
    },
    /**
     * Repeats the request for the next page. Returns false if there has been none since the last
     * rows.
     */
    retry: () => {
      const { hasAsked = false } = getEnd()
      if (hasAsked) ask()
      return hasAsked
    },
  }
}

/**
 * Calls `onInView` when the last row becomes visible. The list itself checks for its end only after
 * a scroll or a change of its height, and too few rows to scroll may cause neither. The returned
 * callback is stable, since a `FlatList` does not accept another `onViewableItemsChanged`.
 */
const useLastRowInView = (lastRow: unknown, onInView: () => void) => {
  const latest = useRef({ lastRow, onInView })
  useLayoutEffect(() => {
    latest.current = { lastRow, onInView }
  })
  return useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    if (viewableItems.some(({ item }) => item === latest.current.lastRow)) latest.current.onInView()
  }, [])
}

/** What has happened at the end of the loaded rows. */
interface End {
  count: number
  isLoading: boolean
  isReached?: boolean
  hasAsked?: boolean
  isWaiting?: boolean
  /** Whether the member has started to scroll since the last request ended. */
  isNewScroll?: boolean
}

/** How far from the end the next page is requested, in heights of the list. */
const THRESHOLD = 0.5

/** The pause after which a scroll in a browser is new, in milliseconds. */
const REST = 300
