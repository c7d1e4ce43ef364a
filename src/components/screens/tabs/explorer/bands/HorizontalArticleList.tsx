import { memo } from 'react'
import { Dimensions, FlatList, StyleSheet } from 'react-native'
import type { Article } from '@/engine/utils/records'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ArticleLink, getArticleKey } from '../ArticleLink'
import { NoArticles } from '../NoArticles'

interface HorizontalArticleListProps {
  articles: Article[]
  loading: boolean
  hasFailed: boolean
  onRetry: () => void
}

const Row = ({ articles, hasFailed, loading, onRetry }: HorizontalArticleListProps) => {
  if (!articles.length && !loading) {
    return hasFailed ? <LoadState hasFailed onRetry={onRetry} /> : <NoArticles isExplorer />
  }
  return (
    <FlatList
      contentContainerStyle={styles.row}
      data={articles}
      horizontal
      initialNumToRender={2}
      keyExtractor={getArticleKey}
      ListEmptyComponent={<NoArticles cardWidth={CARD_WIDTH} isExplorer loading />}
      renderItem={({ item }) => <ArticleLink article={item} isExplorer style={styles.card} />}
      showsHorizontalScrollIndicator={false}
    />
  )
}

export const HorizontalArticleList = memo(Row)

const CARD_WIDTH = Dimensions.get('window').width - 75

const styles = StyleSheet.create({
  row: { paddingLeft: 15, paddingRight: 30 },
  card: { paddingHorizontal: 5, width: CARD_WIDTH },
})
