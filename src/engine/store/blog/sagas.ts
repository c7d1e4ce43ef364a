import type { BlogApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { blogActions as actions, operations } from './actions'

export const blogSagas = groupOf(
  watchOperation(operations.loadPosts, async (api: BlogApi, payload) => {
    const { id, slug, categories, tags, perPage = 10, offset, page, clientId } = payload
    const answer = await bodyOf(
      api.getPosts({ id, slug, categories, tags, perPage, offset, page, clientId }),
    )
    // Asked by id, the blog answers with the post alone.
    const data = answer ? [answer].flat() : []
    // The blog does not tell how many it has: a full page may have another behind it.
    return actions.loadPostsSuccess({ data, meta: { hasNext: data.length === perPage } })
  }),
)
