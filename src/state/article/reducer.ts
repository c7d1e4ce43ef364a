import type { Article, ArticleCollection } from '@/engine/utils/records'
import { CHANGE_LANGUAGE_SUCCESS } from '@/i18n'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export interface ArticleState {
  articles: {
    /**
     * An article that was loaded alone has the slug of its request as key. The blog may write that
     * slug differently: it percent-encodes emojis, which a link's params contain decoded.
     */
    bySlug: Record<string, Article>
    /** The latest articles, in the order of the list. */
    slugs: string[]
    pager: { page: number; perPage: number }
    loading: boolean
    /** Whether the last loaded page of the latest articles was full. */
    hasMore: boolean
    hasFailed: boolean
    mostViewedArticles: Article[]
    mostViewedArticlesLoading: boolean
    hasMostViewedFailed: boolean
    /** The tag ids by which the blog selects the most viewed articles. */
    mostViewedArticlesTag: number | number[]
  }
  /** The collections that are not highlighted. */
  categories: ArticleCollection[] | null
  tagsId: number[] | null
  categoriesLoading: boolean
  /** Whether loading the collections has failed. */
  error: boolean
  /** The member's group at the last request for the collections, if they depend on it. */
  groupId?: string
  /**
   * Counts how often the stored articles were cleared: at a sign-out or a change of country or
   * language.
   */
  resets: number
  /**
   * Increases with `resets` and with each load of the collections. Responses from an earlier round
   * are dropped.
   */
  round: number
}

export type ArticleAction =
  | { type: 'INIT_COLLECTIONS'; groupId?: string }
  | { type: 'GET_TAGSID_SUCCESS'; tagsId: number[] }
  | { type: 'GET_TAGSID_ERROR' }
  | { type: 'GET_CATEGORIES_REQUEST' }
  | { type: 'GET_CATEGORIES_SUCCESS'; categories: { data: ArticleCollection[] } }
  | { type: 'GET_ARTICLES_REQUEST'; pager: Articles['pager'] }
  | { type: 'GET_ARTICLES_SUCCESS'; articles: Article[] }
  | { type: 'GET_ARTICLES_ERROR'; error: unknown }
  | { type: 'GET_MORE_ARTICLES_TO_SHOW' }
  | { type: 'GET_MORE_ARTICLES_REQUEST'; pager: Articles['pager'] }
  | { type: 'GET_MORE_ARTICLES_SUCCESS'; articles: Article[] }
  | { type: 'GET_MORE_ARTICLES_ERROR'; error: unknown }
  | { type: 'GET_MOST_VIEWED_ARTICLES_REQUEST' }
  | { type: 'GET_MOST_VIEWED_ARTICLES_SUCCESS'; articles: Article[]; tag: number | number[] }
  | { type: 'GET_MOST_VIEWED_ARTICLES_ERROR'; error: unknown }
  | { type: 'GET_ARTICLE_SUCCESS'; slug: string; article: Article }
  /** The member's new language is saved, so the blog may return other articles. */
  | { type: 'RESET_ARTICLES' }

type Articles = ArticleState['articles']

export const initialState: ArticleState = {
  articles: {
    bySlug: {},
    slugs: [],
    pager: { page: 0, perPage: 10 },
    loading: false,
    hasMore: false,
    hasFailed: false,
    mostViewedArticles: [],
    mostViewedArticlesLoading: false,
    hasMostViewedFailed: false,
    mostViewedArticlesTag: 439,
  },
  categories: null,
  tagsId: null,
  categoriesLoading: false,
  error: false,
  resets: 0,
  round: 0,
}

const beginPage = (state: ArticleState) => lay(state, { loading: true, hasFailed: false })

const reset = (state: ArticleState): ArticleState => ({
  ...lay(beginRound(state, false), { bySlug: {}, slugs: [] }),
  tagsId: null,
  resets: state.resets + 1,
})

type Handled =
  | ArticleAction
  | SignOutAction
  | { type: 'UPDATE_STORE_SUCCESS' }
  | { type: typeof CHANGE_LANGUAGE_SUCCESS }

export const articleReducer = createReducer<ArticleState, Handled>(initialState, {
  INIT_COLLECTIONS: (state, { groupId }) => ({
    ...beginRound(state, true),
    error: false,
    groupId,
  }),
  GET_TAGSID_SUCCESS: (state, { tagsId }) => ({ ...state, tagsId }),
  GET_TAGSID_ERROR: state => ({
    ...lay(state, { loading: false, mostViewedArticlesLoading: false }),
    error: true,
  }),
  GET_CATEGORIES_REQUEST: state => ({ ...state, categoriesLoading: true }),
  GET_CATEGORIES_SUCCESS: (state, { categories }) => ({
    ...state,
    categories: categories.data,
    categoriesLoading: false,
  }),

  GET_ARTICLES_REQUEST: beginPage,
  GET_ARTICLES_SUCCESS: (state, { articles }) => addPage(state, [], articles),
  GET_ARTICLES_ERROR: state => lay(state, { loading: false, hasFailed: true }),
  GET_MORE_ARTICLES_TO_SHOW: state => lay(state, turnPage(state, 1)),
  GET_MORE_ARTICLES_REQUEST: beginPage,
  GET_MORE_ARTICLES_SUCCESS: (state, { articles }) =>
    addPage(state, state.articles.slugs, articles),
  // Turns the page back, so that the next attempt requests the same page.
  GET_MORE_ARTICLES_ERROR: state =>
    lay(state, { ...turnPage(state, -1), loading: false, hasFailed: true }),

  GET_MOST_VIEWED_ARTICLES_REQUEST: state =>
    lay(state, { mostViewedArticlesLoading: true, hasMostViewedFailed: false }),
  GET_MOST_VIEWED_ARTICLES_SUCCESS: (state, { articles, tag }) =>
    lay(state, {
      mostViewedArticles: articles,
      mostViewedArticlesTag: tag,
      mostViewedArticlesLoading: false,
    }),
  GET_MOST_VIEWED_ARTICLES_ERROR: state =>
    lay(state, { mostViewedArticlesLoading: false, hasMostViewedFailed: true }),

  GET_ARTICLE_SUCCESS: (state, { slug, article }) =>
    lay(state, { bySlug: { ...state.articles.bySlug, [slug]: article } }),

  RESET_ARTICLES: reset,
  UPDATE_STORE_SUCCESS: reset,
  [CHANGE_LANGUAGE_SUCCESS]: reset,
  // Both counters increase, so that pending responses for this member are dropped.
  [LOGOUT_USER_SUCCESS]: ({ resets, round }) => ({
    ...initialState,
    resets: resets + 1,
    round: round + 1,
  }),
})

const lay = (state: ArticleState, changes: Partial<Articles>): ArticleState => ({
  ...state,
  articles: { ...state.articles, ...changes },
})

const beginRound = (state: ArticleState, isLoading: boolean): ArticleState => ({
  ...lay(state, {
    pager: { ...state.articles.pager, page: 0 },
    loading: isLoading,
    hasMore: false,
    hasFailed: false,
    mostViewedArticlesLoading: isLoading,
    hasMostViewedFailed: false,
  }),
  categoriesLoading: false,
  round: state.round + 1,
})

const turnPage = ({ articles: { pager } }: ArticleState, step: number) => ({
  pager: { ...pager, page: Math.max(0, pager.page + step) },
})

const addPage = (state: ArticleState, before: string[], page: Article[]) =>
  lay(state, {
    bySlug: { ...state.articles.bySlug, ...bySlugOf(page) },
    slugs: [...new Set([...before, ...page.flatMap(({ slug }) => slug ?? [])])],
    loading: false,
    hasMore: page.length >= state.articles.pager.perPage,
  })

const bySlugOf = (articles: Article[]) =>
  Object.fromEntries(articles.flatMap(article => (article.slug ? [[article.slug, article]] : [])))
