import { blogApi } from '@/engine/api'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { Article, ArticleCollection, ArticleTag } from '@/engine/utils/records'
import { getTopicsFromAWS } from './topics'

interface PageQuery {
  clientId?: string
  perPage: number
  offset: number
}

export type Tags = number | number[]

/** Loads the blog's posts with their tags. */
export const ArticleService = {
  /** Adds the record of its first tag to each post that has tags. */
  setArticles: (posts: Article[], clientId?: string): Promise<Article[]> =>
    Promise.all(
      posts.map(async post => {
        const id = post.tags?.[0]
        if (!id) return post
        const tag = await bodyOf(blogApi.getTag({ id, clientId }))
        return { ...post, tag: { ...(tag as ArticleTag) } }
      }),
    ),

  fetchArticles: async ({ tagsId, ...query }: PageQuery & { tagsId?: Tags | null }) => {
    const posts = await bodyOf(blogApi.getPosts({ ...query, tags: tagsId }))
    return ArticleService.setArticles(posts as Article[], query.clientId)
  },

  fetchArticlesByCategory: async ({
    tags,
    ...query
  }: PageQuery & { tags: Tags }): Promise<{ articles: Article[]; tags: Tags }> => ({
    articles: await ArticleService.fetchArticles({ ...query, tagsId: tags }),
    tags,
  }),

  /** Sets `count` on the given collections. Returns undefined if the counts cannot be loaded. */
  getCategoriesCount: async (
    collections: ArticleCollection[],
    include: number[],
    clientId?: string,
  ) => {
    try {
      const tags = await bodyOf(blogApi.getTag({ clientId, include }))
      for (const collection of collections) {
        const tag = (tags as ArticleTag[]).find(({ id }) => id === collection.wordpressTag)
        if (tag) collection.count = tag.count
      }
      return collections
    } catch (error) {
      console.warn('err', error)
    }
  },

  getHighlightCategory: async (edition: string, country: string) =>
    (await getTopicsFromAWS())[edition]?.[country],
}
