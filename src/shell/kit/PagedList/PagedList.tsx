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
  /** `undefined` or `null` until the first page has loaded. */
  data: readonly Row[] | null | undefined
  /** Whether the last request has failed, for the first page or a further one. */
  hasFailed?: boolean
  /** Reloads the first page, after a pull or for a retry. */
  onRefresh: () => unknown
  /** Replaces the spinner, both for the first page and below the rows for further ones. */
  placeholder?: ReactElement
  /** Shown when the list has loaded and has no rows. */
  empty?: ReactElement
  refreshButtonPosition?: RefreshControlProps['buttonPosition']
  /** Removes pull-to-refresh, and the button that replaces it in a browser. */
  withoutPull?: boolean
  ref?: Ref<FlatList<Row>>
}

/**
 * A virtual list that loads page by page. Its screen requests the first page and holds the rows.
 */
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
  // Only a pull shows the refresh indicator. On iOS it would push the rows down during other loads.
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
