import type { IsoDate } from './answers'

/** Who wrote a post or a comment, as the activity-feed service knows them. */
export interface FeedUser {
  /** The member's `_id`. */
  id: string
  /** "ReferenceNotFound" if the member's account is deleted. `data` is then missing. */
  error?: string
  data?: {
    name?: string | null
    /** URL */
    picture?: string
    /** The member's rank, by the id of the team. */
    ranks?: Record<string, string>
  }
}

export interface TeamPost {
  id: string
  /** Only a reference string in the response to a new post. */
  actor?: FeedUser | string
  /** UTC, with or without a time zone suffix. */
  time: IsoDate
  /** The message; a single space if there is only a photo. */
  object?: string
  /** URL */
  image?: string
  reaction_counts?: { comment?: number }
  /** The newest few, newest first. */
  latest_reactions?: { comment?: TeamComment[] }
}

export interface TeamComment {
  id: string
  user?: FeedUser | string
  created_at: IsoDate
  data?: { text?: string }
}
