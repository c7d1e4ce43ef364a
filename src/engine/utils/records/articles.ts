/** HTML of the blog. */
export interface RenderedText {
  rendered: string
}

/** A post of the client's blog. */
export interface Article {
  id: number
  slug?: string
  /** URL on the blog */
  link?: string
  title?: RenderedText
  excerpt?: RenderedText
  content?: RenderedText | string
  /** ids of the blog's tags */
  tags?: number[]
  better_featured_image?: {
    source_url?: string
    media_details?: { sizes?: Record<string, { source_url?: string }> }
  } | null
  /** The first tag; the application adds it. */
  tag?: ArticleTag
}

export interface ArticleTag {
  id: number
  slug?: string
  /** posts with this tag */
  count?: number
  description?: string
  gradient?: { colors?: string[] }
}

/** A topic of articles: a tag of the blog, chosen for a client, group and language. */
export interface ArticleCollection {
  _id: string
  name?: string
  label?: string
  description?: string
  /** id of the blog's tag */
  wordpressTag?: number
  isHighlighted?: boolean
  gradient?: { colors?: string[] }
  /** Posts with its tag; the application adds it. */
  count?: number
}
