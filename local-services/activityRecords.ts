import type { FeedItem } from '@/engine/utils/records'

import type { Member, StoredActivity, World } from './world'

/** The feed item of an activity. */
export const activityItem = ({
  user: _user,
  addedAt: _addedAt,
  namedDay: _namedDay,
  ...activity
}: StoredActivity): FeedItem<'activity'> => ({
  type: 'activity',
  date: activity.date,
  resourceId: activity._id,
  payload: activity,
})

/**
 * A member's valid activities since a time in milliseconds. Invalid ones do not count for
 * statistics.
 */
export const validActivities = (world: World, user: string, since = 0) =>
  [...world.activities.values()].filter(
    activity =>
      activity.user === user && activity.isValid && new Date(activity.date).getTime() >= since,
  )

/** Coins are a fifth of all points, less what was spent. */
export const coinsOf = (world: World, { _id }: Pick<Member, '_id'>, since = 0) => {
  const earned = validActivities(world, _id, since).map(({ points = 0 }) => points)
  const bonuses = world.feedItems.flatMap(item =>
    item.type === 'bonus' && item.user === _id && new Date(item.date).getTime() >= since
      ? [item.payload.points ?? 0]
      : [],
  )
  const spent = world.redemptions.filter(({ user }) => user === _id).map(({ value = 0 }) => value)
  const points = sum(earned) + sum(bonuses)
  return { points, coins: Math.floor((points - sum(spent)) / 5) }
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
