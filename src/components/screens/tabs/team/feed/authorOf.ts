import type { FeedUser } from '@/engine/utils/records'

/**
 * Returns the author of a post or a comment. One whom the service has not resolved, or whose account
 * is deleted, has neither `id` nor `data`.
 */
export const authorOf = (actor?: FeedUser | string | null): Partial<FeedUser> =>
  actor && typeof actor === 'object' && !actor.error ? actor : nobody

const nobody = {}
