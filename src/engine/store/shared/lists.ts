import type { PageMeta } from '@/engine/utils/records'

/** A list that is read page by page. Both fields are null before the first page. */
export interface PagedListState<Item> {
  data: Item[] | null
  /** The `meta` of the last page. */
  meta: PageMeta | null
}

export const EMPTY_LIST: PagedListState<never> = { meta: null, data: null }

/** Appends a page to a list. Either may be missing. */
export const append = <Item>(held?: Item[] | null, page?: Item[] | null): Item[] => [
  ...(held ?? []),
  ...(page ?? []),
]

/** Appends a page to a list, without the records that the list already contains. */
export const appendNew = <Item extends { _id: string }>(
  held?: Item[] | null,
  page?: Item[] | null,
): Item[] => {
  const known = new Set(held?.map(({ _id }) => _id))
  return append(
    held,
    page?.filter(({ _id }) => !known.has(_id) && known.add(_id)),
  )
}

/** Replaces the list with a page that skipped nothing, and appends any other page. */
export const appendOrReplace = <Item>(
  held: Item[] | null,
  { data, meta }: { data?: Item[]; meta?: PageMeta },
): PagedListState<Item> => ({ data: append(meta?.skip ? held : null, data), meta: meta ?? null })
