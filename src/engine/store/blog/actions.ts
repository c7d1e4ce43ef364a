import type { Article, PagedList } from '@/engine/utils/records'

import { request } from '../shared/actions'
import { creatorsOf, operation, resetsOf } from '../shared/operations'

interface PostsRequest {
  id?: number
  slug?: string
  categories?: number | number[]
  tags?: number | number[]
  perPage?: number
  offset?: number
  page?: number
  clientId?: string
}

export const operations = {
  loadPosts: operation(
    'QEL_LOAD_POSTS',
    request<PostsRequest>,
    request<Partial<PagedList<Article>>>,
  ),
}

export const blogActions = { ...creatorsOf(operations), ...resetsOf(operations) }
