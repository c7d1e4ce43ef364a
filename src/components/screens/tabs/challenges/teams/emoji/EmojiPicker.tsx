import { LinearGradient } from 'expo-linear-gradient'
import { memo, useMemo, useRef, useState } from 'react'
import { FlatList, Pressable, View } from 'react-native'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { makeStyles, Text, TextInput, useTheme } from '@/theme'
import { useRead } from '@/utils/hooks'
import { EmojiCategoryTabBar } from './EmojiCategoryTabBar'
import {
  Categories,
  getEmojiText,
  loadEmojis,
  selectEmojis,
  type Category,
  type Emoji,
} from './emojis'

interface EmojiPickerProps {
  onEmojiSelected: (emoji: string) => void
  /** The category that is shown first. */
  category?: Category
  themeColor: string
  columns?: number
  placeholder?: string
  withSearchBar?: boolean
}

const MARGIN = 20

/** Fills its container with a grid of emojis, one category at a time. */
export const EmojiPicker = memo(function EmojiPicker({
  category = Categories.emotion,
  columns = 12,
  onEmojiSelected,
  placeholder = 'Search...',
  themeColor,
  withSearchBar = false,
}: EmojiPickerProps) {
  const styles = useStyles()
  const { white } = useTheme().colors
  const { hasFailed, retry, value: emojis } = useRead(readEmojis)
  const [width, setWidth] = useState(0)
  const [search, setSearch] = useState('')
  const [choice, setChoice] = useState({ given: category, active: category })
  if (choice.given !== category) setChoice({ given: category, active: category })
  const grid = useRef<FlatList<Emoji>>(null)
  const shown = useMemo(
    () => emojis && selectEmojis(emojis, choice.active, search),
    [choice.active, emojis, search],
  )

  const isReady = Boolean(shown && width)
  const choose = (active: Category) => {
    if (!isReady) return
    grid.current?.scrollToOffset({ animated: false, offset: 0 })
    setSearch('')
    setChoice({ given: category, active })
  }
  const columnSize = Math.floor(width / columns)
  const room = (width - 2 * MARGIN) / columns
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.picker}
      testID="emoji-picker"
    >
      {withSearchBar && (
        <View style={styles.band}>
          <TextInput
            aria-label={placeholder}
            autoCorrect={false}
            clearButtonMode="always"
            onChangeText={setSearch}
            placeholder={placeholder}
            returnKeyType="done"
            style={styles.search}
            underlineColorAndroid={themeColor}
            value={search}
          />
        </View>
      )}
      <View style={styles.grid}>
        {hasFailed && <LoadState hasFailed onRetry={retry} />}
        <LoadingIndicator color={themeColor} isLoading={!isReady && !hasFailed} />
        {isReady && (
          <FlatList
            key={columns}
            ref={grid}
            data={shown}
            keyboardShouldPersistTaps="always"
            keyExtractor={({ unified }) => unified}
            numColumns={columns}
            removeClippedSubviews
            renderItem={({ item }) => (
              <EmojiCell
                {...{ columnSize, room }}
                emoji={getEmojiText(item)}
                onPress={onEmojiSelected}
              />
            )}
            windowSize={5}
          />
        )}
      </View>
      <LinearGradient colors={[`${white}26`, `${white}CC`, white]} style={styles.fade} />
      <EmojiCategoryTabBar active={choice.active} onPress={choose} themeColor={themeColor} />
    </View>
  )
})

interface EmojiCellProps {
  emoji: string
  /** The width of a column if the grid had no margins. */
  columnSize: number
  /** The actual width of a column, between the margins. */
  room: number
  onPress: (emoji: string) => void
}

const EmojiCell = memo(function EmojiCell({ columnSize, emoji, onPress, room }: EmojiCellProps) {
  const styles = useStyles()
  const side = Math.min(columnSize - 12, room)
  const square = { height: side, marginHorizontal: (room - side) / 2, width: side }
  return (
    <Pressable onPress={() => onPress(emoji)} role="button" style={[styles.cell, square]}>
      <Text
        allowFontScaling={false}
        style={[styles.glyph, { fontSize: Math.max(columnSize - 36, side / 2) }]}
      >
        {emoji}
      </Text>
    </Pressable>
  )
})

const readEmojis = () => loadEmojis().catch(() => undefined)

const useStyles = makeStyles(({ colors }) => ({
  picker: { flex: 1 },
  band: { backgroundColor: `${colors.white}BF`, paddingHorizontal: MARGIN, paddingTop: 16 },
  search: {
    backgroundColor: colors.grey20,
    borderRadius: 10,
    color: colors.black100,
    height: 40,
    paddingHorizontal: 12,
  },
  grid: { flex: 1, justifyContent: 'center', marginHorizontal: MARGIN, marginTop: 24 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  glyph: { color: colors.black },
  fade: {
    alignSelf: 'center',
    bottom: 35,
    height: 20,
    pointerEvents: 'none',
    position: 'absolute',
    width: '80%',
  },
}))
