import type { Article, ArticleTag } from '@/engine/utils/records'

import { BaseApi } from './request'

const TAGS = 'GET /v2/tags[/{id}]{?clientId,include,slug,per_page=perPage}'
const POSTS = 'GET /v2/posts[/{id}]{?categories,clientId,offset,page,per_page=perPage,slug,tags}'
const defaults = { perPage: 25 }

/** The client's blog. */
export class BlogApi extends BaseApi {
  private readTag = this.endpoint<ArticleTag | ArticleTag[]>()(TAGS, { defaults })
  private listTags = this.endpoint<ArticleTag | ArticleTag[]>()(TAGS, { defaults, list: 'body' })
  private readPost = this.endpoint<Article | Article[]>()(POSTS)
  private listPosts = this.endpoint<Article | Article[]>()(POSTS, { list: 'body' })

  /** Returns one tag if `id` is given, otherwise a list. */
  getTag: typeof this.readTag = query => (query?.id ? this.readTag : this.listTags)(query)
  /** Returns the post itself: the one with this `id`, or the first match. */
  getPost = async ({ id, slug, clientId }: { id?: number; slug?: string; clientId?: string }) => {
    const { request } = await this.readPost({ id, slug, clientId })
    return [await request].flat()[0]
  }
  /** Returns one post if `id` is given, otherwise a list. */
  getPosts: typeof this.readPost = query => (query?.id ? this.readPost : this.listPosts)(query)
}
