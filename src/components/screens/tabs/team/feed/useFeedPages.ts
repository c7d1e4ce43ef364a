import { useCallback, useEffect, useState } from 'react'
import type { TeamPost } from '@/engine/utils/records'
import { useLatestGuard } from '@/utils/hooks'
import { withoutRepeats } from '@/utils/withoutRepeats'
import { handleFeedError } from './handleFeedError'
import { useTeamFeed } from './TeamFeedProvider'

interface Pages {
  /** The newest first. `undefined` until the first page is loaded. */
  posts?: TeamPost[]
  hasNext: boolean
  status: 'loading' | 'loadingMore' | 'failed' | 'idle'
}

/** Loads the posts of the wall, page by page. The first page is loaded on mount. */
export const useFeedPages = () => {
  const feed = useTeamFeed()
  const [pages, setPages] = useState<Pages>({ hasNext: false, status: 'loading' })
  const reads = useLatestGuard()

  const read = useCallback(
    async (before?: string) => {
      const isLatest = reads.begin()
      setPages(held => ({ ...held, status: before ? 'loadingMore' : 'loading' }))
      try {
        const { hasNext, results } = await feed.api.getPosts(feed, before)
        if (!isLatest()) return
        setPages(({ posts = [] }) => ({
          posts: withoutRepeats(before ? [...posts, ...results] : results, 'id'),
          hasNext,
          status: 'idle',
        }))
      } catch (error) {
        if (!isLatest()) return
        setPages(held => ({ ...held, status: 'failed' }))
        handleFeedError(error, before ? 'get-feed-next-page' : 'get-feed')
      }
    },
    [feed, reads],
  )

  useEffect(() => void read(), [read])

  return {
    ...pages,
    refresh: useCallback(() => void read(), [read]),
    loadMore: () => void read(pages.posts?.at(-1)?.id),
    /** Removes a deleted post without waiting for the next request. */
    drop: (postId: string) =>
      setPages(held => ({ ...held, posts: held.posts?.filter(({ id }) => id !== postId) })),
  }
}
