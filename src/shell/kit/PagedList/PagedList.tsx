import { useState, type ReactElement, type Ref } from 'react'
import { FlatList, StyleSheet, type FlatListProps } from 'react-native'
import type { RefreshControlProps } from '@/device/refreshControlTypes'
import { LoadState } from '../LoadState/LoadState'
import { PullToRefresh } from '../PullToRefresh/PullToRefresh'
import { usePaging, type PagingOptions } from './usePaging'

interface PagedListProps<Row>
  extends
    Omit<PagingOptions, 'count' | 'lastRow'>,
    Omit<
      FlatListProps<Row>,
      'data' | 'ListEmptyComponent' | 'onEndReached' | 'onViewableItemsChanged' | 'refreshing'
    > {
  /** Absent until the first page has arrived. */
  data: readonly Row[] | null | undefined
  /** The last request has failed, for whichever page. */
  hasFailed?: boolean
  /** Loads the first page anew: at a pull, and at the retry after it has failed. */
  onRefresh: () => unknown
  /** In place of the spinner, for the first page and under the rows for a further one. */
  placeholder?: ReactElement
  /** What a list says that has loaded and holds nothing. */
  empty?: ReactElement
  refreshButtonPosition?: RefreshControlProps['buttonPosition']
  /** Leaves out the pull, and the button that stands for it in a browser. */
  withoutPull?: boolean
  ref?: Ref<FlatList<Row>>
}

/** A virtual list that loads page by page. Its screen asks for the first page and holds the rows. */
export const PagedList = <Row,>({
  contentContainerStyle,
  data,
  empty,
  hasFailed,
  hasMore,
  isLoading,
  isLoadingMore,
  ListFooterComponent,
  onLoadMore,
  onRefresh,
  onScroll,
  onScrollBeginDrag,
  placeholder,
  progressViewOffset,
  refreshButtonPosition,
  withoutPull,
  ...list
}: PagedListProps<Row>) => {
  const count = data?.length ?? 0
  const { listProps, retry } = usePaging({
    count,
    hasMore,
    isLoading,
    isLoadingMore,
    lastRow: data?.at(-1),
    onLoadMore,
  })
  // On iOS an indicator that nobody has pulled would push the rows down.
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !isLoading) setIsPulled(false)
  const refresh = () => {
    onRefresh()
    setIsPulled(true)
  }

  const tryAgain = () => retry() || onRefresh()
  const waiting = placeholder ?? <LoadState onRetry={tryAgain} />
  const failure = hasFailed && !isLoading && !isLoadingMore && (
    <LoadState hasFailed onRetry={tryAgain} />
  )
  const withoutRows = failure || (isLoading || !data ? waiting : empty)
  const underRows = count > 0 && (failure || (isLoadingMore && waiting))
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...list}
      {...listProps}
      contentContainerStyle={[!count && styles.filled, contentContainerStyle]}
      data={data}
      ListEmptyComponent={withoutRows}
      ListFooterComponent={underRows || ListFooterComponent}
      onEndReachedThreshold={list.onEndReachedThreshold ?? listProps.onEndReachedThreshold}
      onScroll={event => {
        listProps.onScroll(event)
        onScroll?.(event)
      }}
      onScrollBeginDrag={event => {
        listProps.onScrollBeginDrag()
        onScrollBeginDrag?.(event)
      }}
      scrollEventThrottle={list.scrollEventThrottle ?? listProps.scrollEventThrottle}
      refreshControl={
        withoutPull ? undefined : (
          <PullToRefresh
            buttonPosition={refreshButtonPosition}
            onRefresh={refresh}
            progressViewOffset={progressViewOffset}
            refreshing={isPulled}
          />
        )
      }
    />
  )
}

const styles = StyleSheet.create({ filled: { flexGrow: 1 } })
