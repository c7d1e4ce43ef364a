import { blogApi, collectionsApi } from '@/engine/api'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { Article, ArticleCollection } from '@/engine/utils/records'
import { getAppLanguage } from '@/i18n'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk } from '../getQelStore'
import * as types from './actionTypes'
import type { ArticleAction } from './reducer'
import * as selectors from './selectors'
import { ArticleService, type Tags } from './service'

type Load = AppThunk<Promise<void>>

export const MOST_VIEWED_FIRST_PAGE = 5

/** Loads the collections, then the articles and categories that depend on them. */
export const initCollections =
  (_hasLanguage?: boolean, hasTeamFeatureWithGroups?: boolean): Load =>
  async (dispatch, getState) => {
    const state = getState()
    const groupId = hasTeamFeatureWithGroups ? selectors.getOwnGroupId(state) : undefined
    dispatch({ type: types.INIT_COLLECTIONS, groupId })
    const { round } = getState().article
    const collections = await readCollections({
      clientId: getStoreClientId(state),
      language: getAppLanguage(state),
      groupId,
    }).catch(() => undefined)
    if (getState().article.round !== round) return
    if (!collections) return void dispatch({ type: types.GET_TAGSID_ERROR })

    const topics = collections.filter(({ isHighlighted }) => !isHighlighted)
    const tagsId = tagsOf(topics)
    const highlighted = tagsOf(collections.filter(({ isHighlighted }) => isHighlighted))
    if (highlighted.length) void dispatch(getMostViewedArticles(highlighted))
    else {
      const tag = selectors.getMostViewedArticlesTag(getState())
      dispatch({ type: types.GET_MOST_VIEWED_ARTICLES_SUCCESS, articles: [], tag })
    }
    dispatch({ type: types.GET_TAGSID_SUCCESS, tagsId })
    void dispatch(getCategories(topics, tagsId))
    void dispatch(getArticles(tagsId))
  }

export const getArticles = (tagsId: number[] | null) => loadLatest('GET_ARTICLES', tagsId)

export const getMoreArticles = (): Load => (dispatch, getState) =>
  dispatch(loadLatest('GET_MORE_ARTICLES', selectors.getTagsId(getState())))

/** Loads the next page, unless one is loading or the list has ended. */
export const getMoreArticlesToShow = (): Load => async (dispatch, getState) => {
  if (selectors.loading(getState()) || !selectors.getHasMoreArticles(getState())) return
  dispatch({ type: types.GET_MORE_ARTICLES_TO_SHOW })
  await dispatch(getMoreArticles())
}

export const getCategories = (collections: ArticleCollection[], tagsId: number[]) =>
  inRound({ type: types.GET_CATEGORIES_REQUEST }, async clientId => {
    const counted = await ArticleService.getCategoriesCount(collections, tagsId, clientId)
    return { type: types.GET_CATEGORIES_SUCCESS, categories: { data: counted ?? collections } }
  })

export const getMostViewedArticles = (tags: Tags) =>
  inRound({ type: types.GET_MOST_VIEWED_ARTICLES_REQUEST }, clientId =>
    ArticleService.fetchArticlesByCategory({
      clientId,
      tags,
      perPage: MOST_VIEWED_FIRST_PAGE,
      offset: 0,
    }).then(
      ({ articles }) => ({ type: types.GET_MOST_VIEWED_ARTICLES_SUCCESS, articles, tag: tags }),
      (error: unknown) => ({ type: types.GET_MOST_VIEWED_ARTICLES_ERROR, error }),
    ),
  )

/** Loads one article. Returns undefined after a failure. */
export const getArticle =
  (slug?: string): AppThunk<Promise<Article | undefined>> =>
  async (dispatch, getState) => {
    const resets = selectors.getArticleResets(getState())
    const clientId = getStoreClientId(getState())
    dispatch({ type: types.GET_ARTICLE_REQUEST })
    try {
      // Without a slug, the blog would return its first post.
      const post = slug ? await blogApi.getPost({ slug, clientId }) : undefined
      if (!post?.slug) throw new Error('Article not found')
      const [article] = await ArticleService.setArticles([post], clientId)
      if (selectors.getArticleResets(getState()) !== resets) return
      dispatch({ type: types.GET_ARTICLE_SUCCESS, slug, article })
      return article
    } catch (error) {
      dispatch({ type: types.GET_ARTICLE_ERROR, error })
    }
  }

/** Returns a page of articles without storing it, or undefined after a failure. */
export const getArticlesByCategory =
  (tags: Tags, perPage: number, offset: number): AppThunk<Promise<Article[] | undefined>> =>
  async (_dispatch, getState) => {
    try {
      const query = { clientId: getStoreClientId(getState()), offset, perPage, tags }
      return (await ArticleService.fetchArticlesByCategory(query)).articles
    } catch (error) {
      console.warn('error', error)
    }
  }

const loadLatest =
  (name: 'GET_ARTICLES' | 'GET_MORE_ARTICLES', tagsId: number[] | null): Load =>
  (dispatch, getState) => {
    const pager = selectors.pager(getState())
    const { page, perPage } = pager
    return dispatch(
      inRound({ type: `${name}_REQUEST`, pager }, clientId =>
        ArticleService.fetchArticles({ clientId, offset: page * perPage, perPage, tagsId }).then(
          articles => ({ type: `${name}_SUCCESS`, articles }),
          (error: unknown) => ({ type: `${name}_ERROR`, error }),
        ),
      ),
    )
  }

/** Dispatches the outcome of a request only if the state's `round` has not changed meanwhile. */
const inRound =
  (request: ArticleAction, read: (clientId?: string) => Promise<ArticleAction>): Load =>
  async (dispatch, getState) => {
    const { round } = getState().article
    dispatch(request)
    const outcome = await read(getStoreClientId(getState()))
    if (getState().article.round === round) dispatch(outcome)
  }

const readCollections = async (query: Parameters<typeof collectionsApi.getCollections>[0]) =>
  (await bodyOf(collectionsApi.getCollections(query))).data ?? []

const tagsOf = (collections: ArticleCollection[]) =>
  collections.flatMap(({ wordpressTag }) => wordpressTag ?? [])
