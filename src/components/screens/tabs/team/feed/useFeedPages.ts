import { useCallback, useEffect, useRef, useState } from 'react'
import type { TeamPost } from '@/engine/utils/records'
import { handleFeedError } from './handleFeedError'
import { useTeamFeed } from './TeamFeedProvider'
import { withoutRepeats } from './withoutRepeats'

interface Pages {
  /** Newest first. Absent until the first page has arrived. */
  posts?: TeamPost[]
  hasNext: boolean
  status: 'loading' | 'loadingMore' | 'failed' | 'idle'
}

/** The posts of the wall, page by page. The first page is read at once. */
export const useFeedPages = () => {
  const feed = useTeamFeed()
  const [pages, setPages] = useState<Pages>({ hasNext: false, status: 'loading' })
  const latestRead = useRef<object>(undefined)

  const read = useCallback(
    async (before?: string) => {
      const thisRead = (latestRead.current = {})
      setPages(held => ({ ...held, status: before ? 'loadingMore' : 'loading' }))
      try {
        const { hasNext, results } = await feed.api.getPosts(feed, before)
        if (latestRead.current !== thisRead) return
        setPages(({ posts = [] }) => ({
          posts: withoutRepeats(before ? [...posts, ...results] : results),
          hasNext,
          status: 'idle',
        }))
      } catch (error) {
        if (latestRead.current !== thisRead) return
        setPages(held => ({ ...held, status: 'failed' }))
        handleFeedError(error, before ? 'get-feed-next-page' : 'get-feed')
      }
    },
    [feed],
  )

  useEffect(() => {
    read()
    return () => {
      latestRead.current = undefined
    }
  }, [read])

  return {
    ...pages,
    refresh: useCallback(() => void read(), [read]),
    loadMore: () => void read(pages.posts?.at(-1)?.id),
    /** Takes a deleted post out without waiting for the next read. */
    drop: (postId: string) =>
      setPages(held => ({ ...held, posts: held.posts?.filter(({ id }) => id !== postId) })),
  }
}
