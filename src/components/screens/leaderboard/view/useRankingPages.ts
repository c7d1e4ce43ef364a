import { useEffect, useRef, useState } from 'react'
import type { PagedList, RankingRow } from '@/engine/utils/records'

export const PAGE_SIZE = 30

/** The requests of one ranking. Each resolves to `undefined` after a failure. */
export interface RankingSource {
  readPage: (skip: number) => Promise<PagedList<RankingRow> | undefined>
  readOwnRow: () => Promise<RankingRow | null | undefined> | undefined
  onPageShown: () => void
}

interface Pages {
  /** `undefined` until the first page has arrived. */
  rows?: RankingRow[]
  ownRow?: RankingRow | null
  /** The number of rows in all pages. */
  count: number
  nextSkip: number
  /** The status of the page that was requested last. */
  status: 'loading' | 'failed' | 'arrived'
}

const AWAITED: Pages = { count: 0, nextSkip: 0, status: 'loading' }

/**
 * Loads the rows of a source, page by page. With a new source it starts again, and ignores late
 * responses of the old one.
 */
export const useRankingPages = (source: RankingSource) => {
  const [held, setHeld] = useState({ ...AWAITED, source })
  if (held.source !== source) setHeld({ ...AWAITED, source })
  const loadPage = useRef<(skip: number) => Promise<void>>(undefined)

  useEffect(() => {
    let isVoid = false
    const update = (change: (pages: Pages) => Partial<Pages>) =>
      setHeld(pages => (pages.source === source ? { ...pages, ...change(pages) } : pages))

    loadPage.current = async skip => {
      if (skip) update(() => ({ status: 'loading' }))
      const page = await source.readPage(skip)
      if (isVoid) return
      if (!page?.data) return update(() => ({ status: 'failed' }))

      update(({ rows = [] }) => ({
        rows: appendPage(rows, page.data),
        count: page.meta?.count ?? 0,
        nextSkip: (page.meta?.skip ?? skip) + PAGE_SIZE,
        status: 'arrived',
      }))
      if (!skip) {
        const ownRow = await source.readOwnRow()
        if (isVoid) return
        update(() => ({ ownRow }))
      }
      source.onPageShown()
    }
    loadPage.current(0)
    return () => {
      isVoid = true
    }
  }, [source])

  return {
    ...held,
    hasMore: held.nextSkip < held.count,
    loadMore: () => loadPage.current?.(held.nextSkip),
  }
}

/** Skips rows that are already shown, since ranks can change between the requests for two pages. */
export const appendPage = (rows: RankingRow[], page: RankingRow[]) => {
  const shown = new Set(rows.map(idOf))
  return [...rows, ...page.filter(row => !idOf(row) || !shown.has(idOf(row)))]
}

const idOf = ({ group, user }: RankingRow) => (user ?? group)?._id
