import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import type { Article, ArticleCollection } from '@/engine/utils/records'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { PagedList } from '@/shell/kit/PagedList/PagedList'
import { ArticleLink, getArticleKey } from '../ArticleLink'
import { useArticleStyles } from '../articleStyles'
import { NoArticles } from '../NoArticles'

interface ArticleListProps extends Omit<ComponentProps<typeof PagedList<Article>>, 'renderItem'> {
  category?: ArticleCollection
  hasLabel?: boolean
}

/** Shows articles as cards, page by page. All three lists of articles use it. */
export const ArticleList = ({ category, hasLabel, ...list }: ArticleListProps) => {
  const { inset } = useArticleStyles()
  return (
    <PagedList
      empty={<NoArticles />}
      initialNumToRender={3}
      keyExtractor={getArticleKey}
      onEndReachedThreshold={getValueFromDeviceType(1, 0)}
      placeholder={
        list.data?.length ? (
          <View style={styles.footer}>
            <LoadingIndicator isLoading />
          </View>
        ) : (
          <NoArticles loading />
        )
      }
      renderItem={({ item }) => (
        <ArticleLink article={item} category={category} hasLabel={hasLabel} style={inset} />
      )}
      testID="article-list"
      withoutPull
      {...list}
    />
  )
}

const styles = StyleSheet.create({ footer: { marginVertical: 20 } })
