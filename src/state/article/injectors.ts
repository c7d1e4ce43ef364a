import { getAppLanguage } from '@/i18n'
import { getStoreCountry } from '../appStore/selectors'
import type { RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import { getTextParam, pickOwn } from '../shared/routeRecord'
import { useLoad } from '../shared/useLoad'
import {
  getArticle,
  getArticlesByCategory,
  getMoreArticlesToShow,
  initCollections,
} from './actions'
import * as selectors from './selectors'

/** Despite their names, the three `is...Loaded` props are true while the data are loading. */
export const injectArticles = createInjector({
  state: (state: RootState) => ({
    articles: selectors.getArticles(state),
    explorerError: selectors.getExplorerError(state),
    isArticlesLoaded: selectors.loading(state),
    categories: selectors.getCategories(state),
    countryStore: getStoreCountry(state),
    isCategoriesLoaded: selectors.categoriesLoading(state),
    latestArticles: selectors.getLatest(state),
    mostViewedArticlesFromStore: selectors.getMostViewedArticles(state),
    isMostViewedArticlesLoaded: selectors.mostViewedArticlesLoading(state),
    mostViewedArticlesTag: selectors.getMostViewedArticlesTag(state),
    appLanguage: getAppLanguage(state),
  }),
  actions: { getMoreArticlesToShow, getArticlesByCategory, initCollections },
})

/** Passes the article of the route's `slug`, and loads it if it is missing. */
export const injectArticle = createInjector({
  state: (state: RootState, { route }) => {
    const slug = getTextParam(route, 'slug')
    return {
      slug,
      article: pickOwn(selectors.articlesBySlug(state), slug),
      categories: selectors.getCategories(state),
      articleResets: selectors.getArticleResets(state),
    }
  },
  actions: { getArticle },
  useInputs: ({ article, articleResets, getArticle: load, slug }) => {
    const { hasFailed, retry } = useLoad(
      !article,
      `${articleResets} ${slug}`,
      async () => (await load(slug)) !== undefined,
    )
    return { hasArticleFailed: hasFailed, retryArticle: retry }
  },
})
