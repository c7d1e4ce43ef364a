import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { defineScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useQelStore, type RootState } from '@/state'
import { getArticlesByCategory, MOST_VIEWED_FIRST_PAGE } from '@/state/article/actions'
import * as selectors from '@/state/article/selectors'
import { ArticleList } from './lists/ArticleList'
import { ListHeader } from './lists/ListHeader'
import { useArticlePages, type ArticleSource } from './lists/useArticlePages'
import { useCollections } from './useCollections'

const Screen = () => {
  const t = useTranslation()
  const { dispatch } = useQelStore()
  const load = useCollections(lacksArticles)
  const articles = useSelector(selectors.getMostViewedArticles)
  const tags = useSelector(selectors.getMostViewedArticlesTag)
  const hasFailed = useSelector(selectors.getHasMostViewedFailed)
  const isLoading = useSelector(
    (state: RootState) =>
      selectors.mostViewedArticlesLoading(state) || selectors.getAreCollectionsAwaited(state),
  )
  // Until the articles are loaded, and after a failure, the store may contain some in another
  // language. No further page is added to those.
  const isCurrent = !isLoading && !hasFailed
  const source = useMemo<ArticleSource>(
    () => ({
      first: { articles, hasMore: isCurrent && articles.length >= MOST_VIEWED_FIRST_PAGE },
      perPage: 3,
      read: (perPage, offset) => dispatch(getArticlesByCategory(tags, perPage, offset)),
    }),
    [articles, dispatch, isCurrent, tags],
  )
  const pages = useArticlePages(source)
  return (
    <ScreenContainer>
      <ListHeader title={t('blog.index.most.title.link')} />
      <ArticleList
        {...pages}
        hasFailed={hasFailed || pages.hasFailed}
        isLoading={isLoading}
        onRefresh={load}
      />
    </ScreenContainer>
  )
}

export const MostViewedArticlesScreen = defineScreen(ScreenNames.MOST_VIEWED_ARTICLES, Screen)

const lacksArticles = (state: RootState) =>
  !selectors.mostViewedArticlesLoading(state) &&
  (!selectors.getMostViewedArticles(state).length || !selectors.getTagsId(state))
