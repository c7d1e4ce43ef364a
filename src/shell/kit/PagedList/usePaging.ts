import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native'

export interface PagingOptions {
  /** How many rows have arrived. While there is none, no further page is asked for. */
  count: number
  /** The very value that the list is given. */
  lastRow: unknown
  hasMore: boolean
  /** The first page is on its way, also at a refresh. */
  isLoading?: boolean
  /** A further page is on its way. A promise from `onLoadMore` tells the same. */
  isLoadingMore?: boolean
  onLoadMore: () => unknown
}

/**
 * The paging of any virtual list: `<SectionList {...paging.listProps} />`. The end of the rows asks for
 * the next page once. When that brings nothing, only the member asks again, by a new scroll or `retry`.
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

  /** Other rows, or a new first page, have an end of their own. */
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
  // The list tells of its end once, and may do so while nothing can be asked for.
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
    // A browser tells of no drag. There a scroll is new after a rest, or when it comes from afar.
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
    /** Asks again for the page that did not come. False when none has been asked for after these rows. */
    retry: () => {
      const { hasAsked = false } = getEnd()
      if (hasAsked) ask()
      return hasAsked
    },
  }
}

/**
 * A list looks for its end only at a scroll or a change of its height. Rows that arrive and are too few
 * to scroll may bring neither. What this gives stays the same function, as the list demands.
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

/** What has happened at the end of the rows that are held. */
interface End {
  count: number
  isLoading: boolean
  isReached?: boolean
  hasAsked?: boolean
  isWaiting?: boolean
  /** The member has begun to scroll since the last answer. */
  isNewScroll?: boolean
}

/** In heights of the list. */
const THRESHOLD = 0.5

/** Milliseconds. */
const REST = 300
