import type {
  ActivityTotals,
  Challenge,
  ChallengeConditions,
  FeedPayloads,
  UserChallenge,
} from '@/engine/utils/records'

import { found } from './requests'
import {
  membersOfGroup,
  type Participation,
  type StoredActivity,
  type StoredChallenge,
  type StoredFeedItem,
  type World,
} from './world'

/** A challenge as this member sees it, including their own participation. */
export const challengeRecord = (
  world: World,
  challenge: StoredChallenge,
  userId: string,
): Challenge => {
  const { code: _code, products: _products, isPromoted: _isPromoted, ...record } = challenge
  const participation = participationOf(world, userId, challenge._id)
  const own = participation && participationRecord(world, challenge, participation)
  return {
    ...record,
    participants: participantsOf(world, challenge._id).length,
    ...(isInstantWin(challenge) && { hasWon: participation?.hasWon ?? false }),
    ...(own &&
      (challenge.registration?.group
        ? { groupChallenge: { ...own, isCurrentUserRegistered: true } }
        : { userChallenge: own })),
    ...(challenge.conditions?.noObjective && {
      groupChallenge: { ...commonEffort(world, challenge), isCurrentUserRegistered: Boolean(own) },
    }),
  }
}

/** The common total of all participants, in a challenge without an objective. */
const commonEffort = (world: World, challenge: StoredChallenge): UserChallenge => {
  const activities = world.participations
    .filter(participation => participation.challenge === challenge._id)
    .flatMap(participation => countedActivities(world, challenge, participation))
  return {
    _id: challenge._id,
    status: isOver(challenge) ? 'FINISH' : 'ON_GOING',
    progression: 0,
    calculationState: {
      isFinished: false,
      successActivities: activities.length ? [totalsOf(activities)] : [],
    },
  }
}

/** Finds a challenge by id or slug. */
export const challengeOf = (world: World, idOrSlug: string) =>
  found(
    world.challenges.get(idOrSlug) ??
      [...world.challenges.values()].find(({ slug }) => slug === idOrSlug),
    'challenge',
  )

export const isInstantWin = ({ tags }: StoredChallenge) => Boolean(tags?.includes('instantWin'))

export const isOver = ({ timeframe }: StoredChallenge) =>
  new Date(timeframe?.end ?? 0).getTime() < Date.now()

/** The member's own participation, or that of one of the member's groups. */
export const participationOf = (world: World, userId: string, challengeId: string) =>
  world.participations.find(
    participation =>
      participation.challenge === challengeId &&
      (participation.user === userId ||
        (participation.group && isInGroup(world, userId, participation.group))),
  )

const isInGroup = (world: World, userId: string, groupId: string) =>
  membersOfGroup(world, groupId).some(({ _id }) => _id === userId)

/** Everyone who takes part, with their own participation or that of their group. */
export const participantsOf = (world: World, challengeId: string) =>
  world.participations
    .filter(({ challenge }) => challenge === challengeId)
    .flatMap(participation =>
      membersOf(world, participation).map(user => ({ user, participation })),
    )

export const membersOf = (world: World, { group, user = '' }: Participation) =>
  group ? membersOfGroup(world, group).map(({ _id }) => _id) : [user]

export const participationRecord = (
  world: World,
  challenge: StoredChallenge,
  participation: Participation,
): UserChallenge => {
  const { _id, completionCounter, startedAt, finishedAt, metaData = {} } = participation
  const totals = totalsOf(countedActivities(world, challenge, participation))
  const { progression, repeat } = progressOf(challenge.conditions ?? {}, totals)
  const isFinished = participation.status === 'SUCCESS'
  return {
    _id,
    status: isFinished ? 'SUCCESS' : isOver(challenge) ? 'FINISH' : 'ON_GOING',
    progression: isFinished ? 100 : progression,
    // A race has a result in place of completions. Its badge depends on the stored counter.
    completionCounter: challenge.challengeType === 'race' ? 0 : completionCounter,
    startedAt,
    teamChallenge: teamOf(world, challenge._id, participation.user)?._id,
    calculationState: {
      repeat: isFinished ? (challenge.conditions?.repeat ?? repeat) : repeat,
      isFinished,
      finishedAt,
      successActivities: totals.activities ? [totals] : [],
    },
    metaData,
  }
}

/** The activities that count: in a race only the fastest one, in a team those of all members. */
export const countedActivities = (
  world: World,
  challenge: StoredChallenge,
  participation: Participation,
  user?: string,
): StoredActivity[] => {
  const contributors = new Set(user ? [user] : contributorsOf(world, challenge, participation))
  const { types, minDistance = 0 } = challenge.conditions ?? {}
  // Daily steps are dated at the start of their day, so the whole first day of the challenge counts.
  const start = `${challenge.timeframe?.start ?? ''}`.slice(0, 10)
  const counted = [...world.activities.values()].filter(
    activity =>
      contributors.has(activity.user) &&
      activity.isValid &&
      activity.addedAt >= participation.startedAt &&
      activity.date >= start &&
      activity.date <= (challenge.timeframe?.end ?? '') &&
      (!types || types.includes(activity.type)),
  )
  if (challenge.challengeType !== 'race') return counted
  return counted
    .filter(({ distance = 0 }) => distance >= minDistance)
    .sort((one, other) => (one.duration ?? 0) - (other.duration ?? 0))
    .slice(0, 1)
}

export const contributorsOf = (
  world: World,
  challenge: StoredChallenge,
  participation: Participation,
) => {
  const team = teamOf(world, challenge._id, participation.user)
  return team?.members.map(({ user }) => user) ?? membersOf(world, participation)
}

export const teamOf = (world: World, challengeId: string, userId: string | undefined) =>
  [...world.teams.values()].find(
    ({ challenge, members }) =>
      challenge === challengeId && members.some(({ user }) => user === userId),
  )

export const totalsOf = (activities: StoredActivity[]): Required<ActivityTotals> => {
  const sum = (field: 'points' | 'distance' | 'climb' | 'descent' | 'duration' | 'steps') =>
    activities.reduce((total, activity) => total + (activity[field] ?? 0), 0)
  return {
    activities: activities.length,
    points: sum('points'),
    distance: sum('distance'),
    climb: sum('climb'),
    descent: sum('descent'),
    duration: sum('duration'),
    steps: sum('steps'),
  }
}

/** Progress in per cent, by the condition that lags most, and how often the objective was reached. */
export const progressOf = (conditions: ChallengeConditions, totals: Required<ActivityTotals>) => {
  const { minPoints, minDistance, minClimb, minDescent, minDuration, noObjective } = conditions
  const parts = [
    [totals.points, minPoints],
    [totals.distance, minDistance],
    [totals.climb, minClimb],
    [totals.descent, minDescent],
    [totals.duration, minDuration],
  ].flatMap(([total = 0, minimum]) => (minimum ? [total / minimum] : []))
  const times = parts.length && !noObjective ? Math.min(...parts) : 0
  const wanted = conditions.repeat ?? 1
  return {
    progression: Math.round((times / wanted) * 10_000) / 100,
    repeat: conditions.repeat ? Math.min(Math.floor(times), wanted) : 0,
  }
}

/** The payload of a finished challenge in the feed, built from the current records. */
export const challengePayload = (
  world: World,
  { user, resourceId = '' }: StoredFeedItem,
): FeedPayloads['challenge'] => {
  const challenge = world.challenges.get(resourceId)
  const participation = participationOf(world, user, resourceId)
  if (!challenge || !participation) return {}
  const { conditions, timeframe, display, registration, tags } = challenge
  // In the feed, `challengeType` can also be "instantWin" or "group". The challenge's own record
  // says so in `tags` and `registration`.
  const kind = tags?.includes('instantWin')
    ? 'instantWin'
    : registration?.group
      ? 'group'
      : undefined
  const challengeType: FeedPayloads['challenge']['challengeType'] = challenge.challengeType || kind
  const { completionCounter, calculationState, metaData } = participationRecord(
    world,
    challenge,
    participation,
  )
  const { lastSeenAt } = metaData ?? {}
  const known = { challengeType, conditions, timeframe, display } as const
  return { ...known, completionCounter, calculationState, lastSeenAt }
}
