import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { userUtils } from '@/engine/utils'
import { getWinnerKey, WinnerPortrait, type Winner } from './WinnerPortrait'

interface AvatarListProps {
  dataList?: Winner[]
  onClick?: (person: Winner) => void
  /** Shows the abbreviated name under each avatar. */
  username?: boolean
  /** Lays the avatars out in one row that scrolls, in place of a column. */
  horizontal?: boolean
  /** Only for a list that is not horizontal. */
  numColumns?: number
  /** The margin to the left of the first avatar. */
  scrollableMargin?: number
  showsHorizontalScrollIndicator?: boolean
  showsVerticalScrollIndicator?: boolean
  listFooterComponent?: ReactElement
}

/** Shows people as avatars. All of them are rendered at once, so it suits short lists. */
export const AvatarList = ({
  dataList,
  horizontal = false,
  listFooterComponent,
  numColumns,
  onClick = () => {},
  scrollableMargin = 0,
  showsHorizontalScrollIndicator = true,
  showsVerticalScrollIndicator = true,
  username = false,
}: AvatarListProps) => (
  <FlatList
    // `FlatList` cannot change its number of columns, so another number mounts a new list.
    key={numColumns}
    data={dataList}
    horizontal={horizontal}
    initialNumToRender={dataList?.length}
    keyExtractor={getWinnerKey}
    ListFooterComponent={listFooterComponent}
    numColumns={horizontal ? undefined : numColumns}
    renderItem={({ index, item }) => (
      <WinnerPortrait
        name={userUtils.getNameAbbreviation(item.first_name, item.last_name)}
        numberOfLines={1}
        onPress={onClick}
        style={index === 0 ? [styles.item, { marginLeft: scrollableMargin }] : styles.item}
        winner={item}
        withName={username}
      />
    )}
    showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
    showsVerticalScrollIndicator={showsVerticalScrollIndicator}
  />
)

const styles = StyleSheet.create({
  item: { marginRight: 16, marginVertical: 16 },
})
