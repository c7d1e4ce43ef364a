import { UserStatsConstants } from '@/config/userStats'
import { firstCharacter } from '@/engine/utils/firstCharacter'
import type { ActivityAggregation, User, UserStats } from '@/engine/utils/records'

export const isPrivateUser = ({ client }: Pick<User, 'client'>): boolean =>
  client?.settings?.isPrivateProfile ?? false

/** Returns the ids of the member's team and of the company above it, if `params` lists them. */
export const getUserGroupParams = ({
  user,
  params,
}: {
  user: Pick<User, 'groups'>
  params: string[]
}): { groupId?: string; parentId?: string } => {
  const team = user.groups?.[0]?.group
  return {
    ...(team && params.includes('groupId') ? { groupId: team._id } : undefined),
    ...(team && params.includes('parentId') ? { parentId: team.parent } : undefined),
  }
}

/** Returns one letter for each word of the name, or "??" without a name. */
export const getUserInitials = (name?: string | null): string => {
  const words = (name ?? '').split(' ').filter(Boolean)
  return words.map(firstCharacter).join('') || '??'
}

/**
 * Returns whether the member's record contains what a race asks for. The country always counts as
 * filled in.
 */
export const isChallengePreRegistered = ({
  user,
  registrationConfig,
}: {
  user?: Partial<User> | null
  registrationConfig?: Record<string, string> | null
}): boolean =>
  Object.keys(registrationConfig ?? {}).every(
    field => field === 'country' || Boolean(user?.[field as keyof User]),
  )

interface Colors {
  /** The sport's colours in light mode. `darkGradient` contains those for dark mode. */
  gradient?: string[]
  darkGradient?: string[]
}

export interface StatsRow extends Colors {
  /** A sport in lower case, "points", "distance", "steps" or "pushes". */
  type: string
  value: number
}

const { DISTANCE, POINTS, PUSHES, STEPS, WALKING, WHEELCHAIR, WORKOUT } = UserStatsConstants

const sums: Partial<Record<string, string>> = { pointsSum: POINTS, distanceSum: DISTANCE }

const defaultOrder = [POINTS, STEPS, PUSHES, DISTANCE, 'running', 'cycling', 'walking', 'swimming']

/**
 * Returns the figures of a profile in their order. Sports without a count are left out, but points
 * and distance are not.
 */
export const sortUserStats = ({
  userStats,
  statsItems,
  contextOrder = defaultOrder,
}: {
  userStats: Omit<UserStats, 'aggregations'> & {
    aggregations?: (ActivityAggregation & Colors)[]
  }
  /** Which of the sums to show: "pointsSum", "distanceSum". */
  statsItems: string[]
  contextOrder?: string[]
}): StatsRow[] => {
  const rows = Object.entries(userStats).flatMap(([key, value]): StatsRow[] => {
    if (key === 'aggregations') return userStats.aggregations?.flatMap(getSportRows) ?? []
    const type = sums[key]
    return type && statsItems.includes(key) ? [{ type, value: Number(value) }] : []
  })
  const place = ({ type }: StatsRow) => {
    if (type === WORKOUT.toLowerCase()) return Infinity
    const position = contextOrder.indexOf(type)
    return position < 0 ? contextOrder.length : position
  }
  return rows
    .filter(({ type, value }) => value || type === POINTS || type === DISTANCE)
    .sort((a, b) => (place(a) < place(b) ? -1 : Number(place(a) > place(b))))
}

const getSportRows = (sport: ActivityAggregation & Colors): StatsRow[] => {
  const { type, count = 0, steps = 0, gradient, darkGradient } = sport
  if (!type) return []
  const row = (name: string, value: number) => ({ type: name, value, gradient, darkGradient })
  const rows = [row(type.toLowerCase(), count)]
  if (type === WALKING) rows.push(row(STEPS, steps))
  if (type === WHEELCHAIR) rows.push(row(PUSHES, steps))
  return rows
}

export const getFullName = ({
  first_name,
  last_name,
}: Partial<Pick<User, 'first_name' | 'last_name'>> = {}) =>
  [first_name, last_name].filter(Boolean).join(' ')
