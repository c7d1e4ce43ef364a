import { memo, useCallback, useRef, type ComponentType, type ReactElement } from 'react'
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import type { RefreshControlProps } from '@/device/refreshControlTypes'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { RankingContainer, ScrollListContainer, StickyContainer } from './containers'
import { Podium } from './Podium'
import type { PodiumEntry } from './PodiumSeat'

/** The props of `rowComponent`. Wrap it in `memo`, or every further page renders all rows again. */
export interface RankingListRowProps<Item> {
  item: Item
  isPodiumDisplayed: boolean
  onPress?: (id: string) => void
}

interface RankingListProps<Item> extends Pick<
  FlatListProps<Item>,
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onViewableItemsChanged'
  | 'stickyHeaderIndices'
> {
  items?: readonly Item[] | null
  rowComponent: ComponentType<RankingListRowProps<Item>>
  podiumItems?: readonly PodiumEntry[]
  /** Called for a press on a seat or a row. */
  onPress?: (id: string) => void
  /** Enables `onloadMore`, and keeps the last row clear of `stickyItem`. */
  rowComponentHeight?: number
  /** How many rows before the end `onloadMore` is called. */
  amountToViewBeforeNextLoad?: number
  /** Called once for each `items` array. After a failed page, pass a copy to have it called again. */
  onloadMore?: () => void
  /** Pinned to the bottom, over the list. */
  stickyItem?: ReactElement | null
  listHeaderComponent?: ReactElement
  listFooterComponent?: ReactElement
  listEmptyComponent?: ReactElement
  onRefresh?: () => void
  refreshing?: boolean
  refreshButtonPosition?: RefreshControlProps['buttonPosition']
  /** Fills the height. Otherwise it is as high as its content. */
  isScrollable?: boolean
}

const List = <Item,>({
  amountToViewBeforeNextLoad = 10,
  isScrollable = true,
  items,
  listEmptyComponent,
  listFooterComponent,
  listHeaderComponent,
  onEndReachedThreshold = 0,
  onloadMore,
  onPress,
  onRefresh,
  onScroll,
  podiumItems,
  refreshButtonPosition,
  refreshing = false,
  rowComponent: Row,
  rowComponentHeight = 0,
  stickyItem,
  ...list
}: RankingListProps<Item>) => {
  const isPodiumDisplayed = Boolean(podiumItems?.length)
  const renderItem = useCallback(
    ({ item }: { item: Item }) => <Row {...{ isPodiumDisplayed, item, onPress }} />,
    [isPodiumDisplayed, onPress, Row],
  )

  const askedAfter = useRef<readonly Item[]>(undefined)
  const lastBottom = useRef(-Infinity)
  const followScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event)
    if (!rowComponentHeight || !items?.length) return
    const { contentOffset, layoutMeasurement } = event.nativeEvent
    const bottom = contentOffset.y + layoutMeasurement.height
    const isNearEnd =
      items.length - amountToViewBeforeNextLoad < Math.round(bottom / rowComponentHeight)
    if (isNearEnd && askedAfter.current !== items && bottom >= lastBottom.current) {
      askedAfter.current = items
      onloadMore?.()
    }
    lastBottom.current = bottom
  }

  return (
    <RankingContainer height={isScrollable ? '100%' : 'auto'}>
      {podiumItems && isPodiumDisplayed && <Podium items={podiumItems} onPress={onPress} />}
      {(items || listEmptyComponent) && (
        <ScrollListContainer paddingBottom={stickyItem ? rowComponentHeight : 0}>
          <FlatList
            {...list}
            data={items}
            keyboardShouldPersistTaps="handled"
            keyExtractor={keyOf}
            ListEmptyComponent={listEmptyComponent}
            ListFooterComponent={listFooterComponent}
            ListHeaderComponent={listHeaderComponent}
            onEndReachedThreshold={onEndReachedThreshold}
            onScroll={followScroll}
            refreshControl={
              onRefresh && (
                <PullToRefresh
                  buttonPosition={refreshButtonPosition}
                  onRefresh={onRefresh}
                  refreshing={refreshing}
                />
              )
            }
            // Otherwise Android would remove the header's search field from the screen, which
            // closes the keyboard.
            removeClippedSubviews={false}
            renderItem={renderItem}
            scrollEventThrottle={16}
            windowSize={9}
          />
        </ScrollListContainer>
      )}
      {stickyItem && <StickyContainer>{stickyItem}</StickyContainer>}
    </RankingContainer>
  )
}

/**
 * The rows of a ranking, with an optional podium above them and an optional card pinned to the
 * bottom.
 */
export const RankingList = memo(List) as typeof List

/** Uses the index, since equal scores share a rank. */
const keyOf = (_item: unknown, index: number) => String(index)
