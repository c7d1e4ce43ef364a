import { memo, useMemo } from 'react'
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native'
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
  const width = useWindowDimensions().width - 75
  // A new style object would render every card again.
  const card = useMemo(() => [styles.card, { width }], [width])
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
      ListEmptyComponent={<NoArticles cardWidth={width} isExplorer loading />}
      renderItem={({ item }) => <ArticleLink article={item} isExplorer style={card} />}
      showsHorizontalScrollIndicator={false}
    />
  )
}

export const HorizontalArticleList = memo(Row)

const styles = StyleSheet.create({
  row: { paddingLeft: 15, paddingRight: 30 },
  card: { paddingHorizontal: 5 },
})
