import type { BlogApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { blogActions as actions, operations } from './actions'

export const blogSagas = groupOf(
  watchOperation(operations.loadPosts, async (api: BlogApi, payload) => {
    const { id, slug, categories, tags, perPage = 10, offset, page, clientId } = payload
    const answer = await bodyOf(
      api.getPosts({ id, slug, categories, tags, perPage, offset, page, clientId }),
    )
    // A request by id returns the post itself instead of a list.
    const data = answer ? [answer].flat() : []
    // The blog returns no total, so a full page may be followed by another.
    return actions.loadPostsSuccess({ data, meta: { hasNext: data.length === perPage } })
  }),
)
