import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import type { Article } from '@/engine/utils/records'
import { withoutRepeats } from '@/utils/withoutRepeats'

/** Where `useArticlePages` loads a list from. Another source object starts another list. */
export interface ArticleSource {
  /** The articles that are loaded already. Without them, the first page is loaded at once. */
  first?: { articles: Article[]; hasMore: boolean }
  perPage: number
  /** Resolves to `undefined` after a failure. */
  read: (perPage: number, offset: number) => Promise<Article[] | undefined>
}

interface Pages {
  source: ArticleSource
  /** All received articles, even repeated ones, since their number is the offset of the next page. */
  received?: Article[]
  hasMore: boolean
  status?: 'loading' | 'failed'
}

export const useArticlePages = (source: ArticleSource) => {
  const [held, setHeld] = useState(() => begin(source))
  const pages = held.source === source ? held : begin(source)
  if (pages !== held) setHeld(pages)
  const { hasMore, received, status } = pages

  const busyWith = useRef<ArticleSource>(undefined)
  const readAfter = useCallback(
    async (before?: Article[]) => {
      if (busyWith.current === source) return
      busyWith.current = source
      const change = (changes: Partial<Pages>) =>
        setHeld(now => (now.source === source ? { ...now, ...changes } : now))
      change({ status: 'loading' })
      const page = await source.read(source.perPage, before?.length ?? 0)
      if (busyWith.current === source) busyWith.current = undefined
      if (!page) return change({ status: 'failed' })
      change({
        received: [...(before ?? []), ...page],
        hasMore: page.length >= source.perPage,
        status: undefined,
      })
    },
    [source],
  )
  useEffect(() => {
    if (!source.first) void readAfter()
  }, [readAfter, source])

  return {
    data: useMemo(() => received && withoutRepeats(received, 'slug'), [received]),
    hasFailed: status === 'failed',
    hasMore,
    isLoadingMore: status === 'loading' && Boolean(received),
    onLoadMore: () => readAfter(received),
  }
}

const begin = (source: ArticleSource): Pages => ({
  source,
  received: source.first?.articles,
  hasMore: source.first?.hasMore ?? false,
})
