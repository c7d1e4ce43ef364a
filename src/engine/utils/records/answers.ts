/** A date as the servers write it: an ISO string in UTC. */
export type IsoDate = string

export interface PageMeta {
  /** Challenges: records in this page. Rankings, prizes and badges: all matches. */
  count?: number
  skip?: number
  /** The page size that the server applied. */
  limit?: number
  hasNext?: boolean
  /** Cursor of the next page, where a list is not read by `skip`. */
  next?: string
  /** Number of all badges of the member, not only those in this page. */
  badgeCount?: number
}

/** The response of most lists. */
export interface PagedList<Item> {
  data: Item[]
  meta: PageMeta
}

export type DisplayLanguage = 'de' | 'en' | 'es' | 'fr' | 'it' | 'ja' | 'nl' | 'pt' | 'ro'

/** Texts and pictures of a record: plain values, and one block of the same keys for each language. */
export type Display<Texts extends object = object> = Texts & {
  [language in DisplayLanguage]?: Partial<Texts>
}
