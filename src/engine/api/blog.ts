import type { Article, ArticleTag } from '@/engine/utils/records'

import { BaseApi } from './request'

/** The client's blog. */
export class BlogApi extends BaseApi {
  /** One tag by `id`, else a list. */
  getTag = this.endpoint<ArticleTag | ArticleTag[]>()(
    'GET /v2/tags[/{id}]{?clientId,include,slug,per_page=perPage}',
    { defaults: { perPage: 25 } },
  )
  /** Gives the post itself, or the first that fits. */
  getPost = async ({ id, slug, clientId }: { id?: number; slug?: string; clientId?: string }) => {
    const { request } = await this.getPosts({ id, slug, clientId })
    return [await request].flat()[0]
  }
  /** One post by `id`, else a list. */
  getPosts = this.endpoint<Article | Article[]>()(
    'GET /v2/posts[/{id}]{?categories,clientId,offset,page,per_page=perPage,slug,tags}',
  )
}
