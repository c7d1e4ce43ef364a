import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, type ComponentProps } from 'react'
import { StyleSheet, type ListRenderItem } from 'react-native'
import { useSelector } from 'react-redux'
import { isIOS } from '@/config/platform'
import { challengeSelectors, resetsActions } from '@/engine/store'
import type { Challenge } from '@/engine/utils/records'
import { PagedList } from '@/shell/kit/PagedList/PagedList'
import { useQelDispatch, type RootState } from '@/state'
import type { ChallengeList } from '@/state/challenge'
import { LargeChallengeCard } from '../cards/LargeChallengeCard'
import { RegisteredChallengeCartridge } from '../cards/RegisteredChallengeCartridge'

interface ChallengeRowsProps extends Partial<ComponentProps<typeof PagedList<Challenge>>> {
  list: ChallengeList
  row: keyof typeof rows
}

/** Shows a list of challenges from the store, page by page. All four list screens use it. */
export const ChallengeRows = ({ list, row, ...props }: ChallengeRowsProps) => (
  <>
    <ChallengeClearer />
    <PagedList
      contentContainerStyle={styles.content}
      data={list.data}
      hasFailed={list.hasFailed}
      hasMore={Boolean(list.meta?.hasNext)}
      isLoading={list.isLoading}
      isLoadingMore={list.isLoadingMore}
      keyExtractor={idOf}
      onEndReachedThreshold={isIOS ? 0 : 1}
      onLoadMore={list.loadMore}
      onRefresh={list.retry}
      windowSize={7}
      {...rows[row]}
      {...props}
    />
  </>
)

const rows = {
  card: {
    initialNumToRender: 3,
    renderItem: ({ item }) => <LargeChallengeCard challenge={item} />,
  },
  cartridge: {
    initialNumToRender: 10,
    renderItem: ({ item }) => <RegisteredChallengeCartridge challenge={item} />,
  },
} satisfies Record<string, { initialNumToRender: number; renderItem: ListRenderItem<Challenge> }>

const idOf = ({ _id }: Challenge) => _id

/**
 * Clears the challenge in the store while a list is in view, so that the next one that is opened
 * starts clean.
 */
const ChallengeClearer = () => {
  const dispatch = useQelDispatch()
  const navigation = useNavigation()
  const isInView = useIsFocused()
  const challenge = useSelector((state: RootState) =>
    isInView ? challengeSelectors.getChallengeDetailsDataSelector(state) : null,
  )
  useEffect(() => {
    // When a page has just been opened, `isFocused()` already returns false, while this component
    // has yet to render again.
    if (challenge && navigation.isFocused())
      dispatch(resetsActions.resetRelatedChallengeData({ challenge }))
  }, [challenge, dispatch, navigation])
  return null
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } })
