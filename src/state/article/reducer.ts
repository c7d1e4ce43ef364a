import type { Article, ArticleCollection } from '@/engine/utils/records'
import { createReducer } from '../shared/createReducer'

export interface ArticleState {
  articles: {
    bySlug: Record<string, Article>
    /** The latest articles, in the order of the list. */
    slugs: string[]
    pager: { page: number; perPage: number }
    loading: boolean
    mostViewedArticles: Article[]
    mostViewedArticlesLoading: boolean
    /** Ids of the blog's tags. */
    mostViewedArticlesTag: number | number[]
  }
  /** The topics that are not highlighted. */
  categories: ArticleCollection[] | null
  tagsId: number[] | null
  categoriesLoading: boolean
  error: boolean
}

export const initialState: ArticleState = {
  articles: {
    bySlug: {},
    slugs: [],
    pager: { page: 0, perPage: 10 },
    loading: false,
    mostViewedArticles: [],
    mostViewedArticlesLoading: false,
    mostViewedArticlesTag: 439,
  },
  categories: null,
  tagsId: null,
  categoriesLoading: false,
  error: false,
}

export const articleReducer = createReducer<ArticleState, never>(initialState, {})
