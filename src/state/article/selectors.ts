import { createSelector } from 'reselect'
import { getUserGroupId } from '@/engine/utils/user'
import type { RootState } from '../getQelStore'
import { getConnectedUser } from '../users/selectors'

type State = Pick<RootState, 'article'>

/** The number of articles in a row of the explorer. */
const ROW = 9

export const pager = ({ article }: State) => article.articles.pager
export const articlesBySlug = ({ article }: State) => article.articles.bySlug
export const articles = ({ article }: State) => article.articles.slugs
export const loading = ({ article }: State) => article.articles.loading
export const getHasMoreArticles = ({ article }: State) => article.articles.hasMore
export const getCategories = ({ article }: State) => article.categories
export const getTagsId = ({ article }: State) => article.tagsId
export const categoriesLoading = ({ article }: State) => article.categoriesLoading
export const mostViewedArticlesLoading = ({ article }: State) =>
  article.articles.mostViewedArticlesLoading
export const getMostViewedArticlesTag = ({ article }: State) =>
  article.articles.mostViewedArticlesTag
export const getExplorerError = ({ article }: State) => article.error
export const getCollectionsGroupId = ({ article }: State) => article.groupId
export const getOwnGroupId = (state: Pick<RootState, 'users'>) =>
  getUserGroupId(getConnectedUser(state))
export const getArticleResets = ({ article }: State) => article.resets

/** Whether the collections have neither arrived nor failed to load. */
export const getAreCollectionsAwaited = ({ article }: State) => !article.tagsId && !article.error

/** Whether the latest articles, or the collections that they depend on, failed to load. */
export const getHasLatestFailed = ({ article }: State) =>
  article.error || article.articles.hasFailed
export const getHasMostViewedFailed = ({ article }: State) =>
  article.error || article.articles.hasMostViewedFailed

export const getArticles = createSelector([articles, articlesBySlug], (slugs, bySlug) =>
  slugs.flatMap(slug => bySlug[slug] ?? []),
)

export const getLatest = createSelector([getArticles], all => all.slice(0, ROW))

export const getMostViewedArticles = createSelector(
  [({ article }: State) => article.articles.mostViewedArticles],
  all => all.slice(0, ROW),
)
