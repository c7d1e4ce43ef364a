import type { FeedUser } from '@/engine/utils/records'

/**
 * Returns the author of a post or a comment. An author whom the service has not resolved has
 * neither `id` nor `data`.
 */
export const authorOf = (actor?: FeedUser | string | null): Partial<FeedUser> =>
  actor && typeof actor === 'object' ? actor : nobody

const nobody = {}
