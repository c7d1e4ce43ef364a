import { useContext } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useQelStore, type RootState } from '@/state'
import { getMoreArticlesToShow } from '@/state/article/actions'
import * as selectors from '@/state/article/selectors'
import { ArticleList } from './lists/ArticleList'
import { ListHeader } from './lists/ListHeader'
import { useCollections } from './useCollections'

const Screen = () => {
  const t = useTranslation()
  const { dispatch } = useQelStore()
  const { hasCollection, hasNoArticlesTag } = useContext(AppContext) ?? {}
  const load = useCollections(isIdle)
  const articles = useSelector(selectors.getArticles)
  const isAwaited = useSelector(selectors.getAreCollectionsAwaited)
  const isLoading = useSelector(selectors.loading)
  const hasFailed = useSelector(selectors.getHasLatestFailed)
  const hasMore = useSelector(selectors.getHasMoreArticles)
  const { page } = useSelector(selectors.pager)
  return (
    <ScreenContainer>
      {hasCollection ? (
        <ListHeader title={t('blog.index.une.title.link')} />
      ) : (
        <ScreenHeader title={t('blog.index.title')} withProfile />
      )}
      <ArticleList
        data={articles}
        hasFailed={hasFailed}
        hasLabel={!hasCollection && !hasNoArticlesTag}
        hasMore={hasMore}
        isLoading={isAwaited || (isLoading && page === 0)}
        isLoadingMore={isLoading}
        onLoadMore={() => dispatch(getMoreArticlesToShow())}
        onRefresh={load}
      />
    </ScreenContainer>
  )
}

export const ArticlesListScreen = defineScreen(ScreenNames.ARTICLES_LIST, Screen)

/** Returns false while the articles are loading, since that request fills the list too. */
const isIdle = (state: RootState) => !selectors.loading(state)
