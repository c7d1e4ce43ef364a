import { memo, useEffect } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated'
import { isIOS } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { RewardCard } from '@/design-system/vek-rewards'
import type { RatedReward } from '@/engine/utils/records'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { ScalePressable } from '@/shell/kit/ScalePressable/ScalePressable'
import { useOpenScreen } from '@/shell/navigation'
import { compose, injectLanguage, type InputsOf } from '@/state'
import { springConfig } from '@/utils/springConfig'
import { RewardsListEmpty } from '../emptyStates'
import { useCatalogue } from './useCatalogue'

const wrap = compose(injectLanguage)

const Grid = ({ appLanguage, category }: InputsOf<typeof wrap> & { category: string }) => {
  const { hasFailed, isRefreshing = false, refresh, rewards } = useCatalogue(category)
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={isRefreshing ? undefined : rewards}
      initialNumToRender={3}
      keyExtractor={({ _id }) => _id}
      ListEmptyComponent={
        hasFailed ? (
          <LoadState hasFailed onRetry={refresh} />
        ) : (
          <RewardsListEmpty listLoading={isRefreshing || !rewards} />
        )
      }
      numColumns={2}
      refreshControl={<PullToRefresh onRefresh={refresh} refreshing={isRefreshing} />}
      renderItem={({ index, item }) => (
        <Tile appLanguage={appLanguage} index={index} reward={item} />
      )}
      testID={`rewards-${category}`}
      windowSize={7}
    />
  )
}

/** One tab of the catalogue, with the rewards of a category. */
export const CategoryRewardsList = wrap(Grid)

interface TileProps {
  reward: RatedReward
  index: number
  appLanguage?: string | null
}

const Tile = memo(({ appLanguage, index, reward }: TileProps) => {
  const openScreen = useOpenScreen()
  const shown = useSharedValue(isIOS ? 0 : 1)
  const delay = index < 6 ? 300 * index : 0
  useEffect(() => {
    if (isIOS) shown.value = withDelay(delay, withSpring(1, springConfig()))
  }, [delay, shown])
  const entrance = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ scale: shown.value }],
  }))
  return (
    <ScalePressable
      onPress={() =>
        openScreen(ScreenNames.REWARD_DETAILS, { id: reward._id, pageViewType: 'Reward' })
      }
      style={styles.tile}
    >
      <Animated.View style={[styles.filled, entrance]}>
        <RewardCard appLanguage={appLanguage} reward={reward} />
      </Animated.View>
    </ScalePressable>
  )
})
Tile.displayName = 'Tile'

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 10, paddingHorizontal: 10 },
  tile: { padding: 6, width: '50%' },
  filled: { flexGrow: 1 },
})
