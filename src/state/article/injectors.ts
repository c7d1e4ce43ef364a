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

/** The three flags named "…Loaded" are true while their read is under way. */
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

/** The article of the route's `slug`. */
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
    const { hasFailed, retry } = useLoad(!article, `${articleResets} ${slug}`, async () => {
      const loaded = await load(slug)
      return loaded !== undefined && loaded.slug === slug
    })
    return { hasArticleFailed: hasFailed, retryArticle: retry }
  },
})
