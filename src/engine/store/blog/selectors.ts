import { fieldSelectors } from '../shared/selectors'
import type { BlogState } from './reducer'

interface State {
  blog: BlogState
}

export const blogSelectors = {
  ...fieldSelectors((state: State) => state.blog.loadPosts, {
    loadPostsSuccessSelector: 'success',
    loadPostsDataSelector: 'data',
    loadPostsMetaSelector: 'meta',
    loadPostsIsLoadingSelector: 'isLoading',
    loadPostsErrorSelector: 'error',
  }),
  loadPostsDataCountSelector: ({ blog }: State) => blog.loadPosts.data?.length ?? null,
  loadPostsMetaHasNextSelector: ({ blog }: State) =>
    blog.loadPosts.meta && blog.loadPosts.meta.hasNext,
}
