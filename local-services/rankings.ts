import type { FastifyInstance } from 'fastify'

import type {
  RankingGroup,
  RankingMetricName,
  RankingRow,
  RankingUser,
} from '@/engine/utils/records'
import { AGE_CATEGORIES, type AgeScheme, sportCategories } from '@/engine/utils/constants'

import { isOpenTo } from './groups'
import { countedActivities, participantsOf, teamOf } from './participations'
import { previousPeriod, readPeriod, type Period, type PeriodQuery } from './periods'
import { found, holdsText, page, requireMember } from './requests'
import {
  childrenOf,
  clientOf,
  groupRecord,
  membersOfGroup,
  type Member,
  type StoredActivity,
  type World,
} from './world'

interface RankingQuery extends PeriodQuery {
  subgroup?: string
  parent?: string
  group?: string
  topParent?: string
  challengeId?: string
  groupChallenge?: string
  topParentChallenge?: string
  sport?: string
  sportCategory?: string
  sort?: string
  search?: string
  gender?: string
  country?: string
  /** The client's record defines the name of the parameter for the age category. */
  [ageCategory: string]: string | undefined
}

interface Params {
  client: string
  type: string
  id?: string
}

/** Rankings, calculated from the activities at every request. */
export const registerRankings = (app: FastifyInstance, world: World) => {
  const path = '/rankings/clients/:client/:type/leaderboard'

  app.get<{ Params: Params; Querystring: RankingQuery }>(path, request => {
    requireMember(world, request)
    const { params, query } = request
    const rows = sortRows(rankedRows(world, params, query), query.sort)
    const named = rows.filter(({ user, group }) =>
      holdsText(query.search, group?.name, user && `${user.firstName} ${user.lastName}`),
    )
    return page(named, query, { countsAll: true })
  })

  app.get<{ Params: Params; Querystring: RankingQuery }>(`${path}/:id`, request => {
    requireMember(world, request)
    const rows = rankedRows(world, request.params, request.query)
    const isAsked = ({ user, group }: RankingRow) => (user ?? group)?._id === request.params.id
    return { data: found(rows.find(isAsked), 'ranked one'), meta: { count: rows.length } }
  })
}

const sortRows = (rows: RankingRow[], sort = '-points') => {
  const metric = sort.replace('-', '') as RankingMetricName
  const direction = sort.startsWith('-') ? -1 : 1
  const scoreOf = (row: RankingRow) => row[metric]?.score ?? 0
  return rows.sort((one, other) => direction * (scoreOf(one) - scoreOf(other)))
}

/** A row of a ranking before it has a rank: who it is, and whose activities count. */
interface Entry {
  user?: RankingUser
  group?: RankingGroup
  members: string[]
}

type Scores = Record<string, number>

const rankedRows = (world: World, params: Params, query: RankingQuery): RankingRow[] => {
  const entries = entriesOf(world, params, query)
  const period = readPeriod(query)
  const scores = scoresOf(world, entries, query, period)
  const placesBefore = period && placesOf(scoresOf(world, entries, query, previousPeriod(period)))
  const places = placesOf(scores)
  return entries.flatMap((entry, index) => {
    const own = scores[index]
    if (!own) return []
    const metrics = Object.entries(own).map(([metric, score]) => {
      const { rank, rankDesc } = places(metric, score)
      const before = placesBefore?.scores[index]?.[metric]
      const progression = before && placesBefore ? placesBefore(metric, before).rank - rank : 0
      return [metric, { rank, rankDesc, score, progression }]
    })
    const { members, ...row } = entry
    return [
      {
        ...row,
        ...(row.group && { membersCount: { score: activeCount(world, members) } }),
        ...Object.fromEntries(metrics),
      },
    ]
  })
}

/** Equal scores share a rank. */
const placesOf = (scores: (Scores | undefined)[]) =>
  Object.assign(
    (metric: string, score: number) => {
      const others = scores.flatMap(held => held?.[metric] ?? [])
      return {
        rank: 1 + others.filter(other => other > score).length,
        rankDesc: 1 + others.filter(other => other < score).length,
      }
    },
    { scores },
  )

/** The totals of each entry. Undefined for an entry without activities that count. */
const scoresOf = (
  world: World,
  entries: Entry[],
  query: RankingQuery,
  period: Period | undefined,
) => {
  const activities = activitiesByMember(world, query)
  const counts = ({ date, type }: StoredActivity) =>
    (!period || (date >= period.start && date < period.end)) && isOfSport(type, query)
  return entries.map(({ group, members }): Scores | undefined => {
    const counted = members.flatMap(member => activities(member).filter(counts))
    if (!counted.length) return undefined
    const sums: Scores = { activitiesCount: counted.length }
    for (const metric of ['points', 'distance', 'duration', 'climb', 'steps'] as const) {
      sums[metric] = counted.reduce((sum, activity) => sum + (activity[metric] ?? 0), 0)
    }
    if (!group) return sums
    const size = Math.max(activeCount(world, members), 1)
    const shares = Object.entries(sums).map(([metric, sum]) => [
      `${metric}PerMembersCount`,
      Math.round((sum / size) * 100) / 100,
    ])
    return { ...sums, ...Object.fromEntries(shares) }
  })
}

/** Counts members who have not deleted their account. The activities of the others still count. */
const activeCount = (world: World, members: string[]) =>
  members.filter(id => !world.members.get(id)?.isDeleted).length

const activitiesByMember = (world: World, { challengeId }: RankingQuery) => {
  const byMember = new Map<string, StoredActivity[]>()
  const challenge = challengeId ? found(world.challenges.get(challengeId), 'challenge') : undefined
  if (challenge) {
    for (const { user, participation } of participantsOf(world, challenge._id)) {
      byMember.set(user, countedActivities(world, challenge, participation, user))
    }
  } else {
    for (const activity of world.activities.values()) {
      if (!activity.isValid) continue
      const held = byMember.get(activity.user)
      if (held) held.push(activity)
      else byMember.set(activity.user, [activity])
    }
  }
  return (member: string) => byMember.get(member) ?? []
}

const isOfSport = (type: string, { sport, sportCategory }: RankingQuery) => {
  if (sport && sport !== 'All' && sport !== type) return false
  const category = sportCategories.find(({ name }) => name === sportCategory)
  return !category || (category.types as readonly string[]).includes(type)
}

const entriesOf = (world: World, { client, type, id }: Params, query: RankingQuery): Entry[] => {
  const members = [...world.members.values()]
  if (type === 'users') {
    return members
      .filter(member => isWanted(world, member, client, query))
      .map(member => ({ user: rankingUser(member), members: [member._id] }))
  }
  if (type === 'cities' || type === 'countries') {
    const field = type === 'cities' ? 'city' : 'country'
    const places = new Set(members.flatMap(({ locations }) => locations?.[field] ?? []))
    return [...places].map(name => ({
      group: { _id: name, name, display: {} },
      members: members.filter(({ locations }) => locations?.[field] === name).map(idOfRecord),
    }))
  }
  if (type === 'clients') {
    const { _id, display } = clientOf(world, client)
    return [{ group: { _id, name: display?.name, display: {} }, members: members.map(idOfRecord) }]
  }
  return groupEntries(world, id, query).filter(({ group }) =>
    isOpenTo(world, `${group?._id}`, client),
  )
}

const idOfRecord = ({ _id }: { _id: string }) => _id

const groupEntries = (world: World, id: string | undefined, query: RankingQuery): Entry[] => {
  const { challengeId, subgroup } = query
  const parent = query.parent ?? query.topParentChallenge
  const isTeamChallenge = world.challenges.get(challengeId ?? '')?.challengeType === 'teamChallenge'
  if (isTeamChallenge) {
    return [...world.teams.values()]
      .filter(({ challenge }) => challenge === challengeId)
      .map(({ _id, name, display, members }) => ({
        group: { _id, name, display },
        members: members.map(({ user }) => user),
      }))
  }
  const isAsked = ({ _id }: { _id: string }) => _id === id || _id === parent
  const asked = world.groups.get(id ?? '')
  const wantsTeams = subgroup ? subgroup === 'true' : Boolean(parent ?? asked?.parent)
  return [...world.groups.values()]
    .filter(group => {
      if (!wantsTeams) return !group.parent
      const isTeam = !childrenOf(world, group._id).length && (group.parent || isAsked(group))
      return isTeam && (!parent || isBelow(world, group._id, parent))
    })
    .map(group => {
      const { _id, name, parent, display } = groupRecord(world, group)
      return {
        group: { _id, name, parent, display },
        members: membersOfGroup(world, _id).map(idOfRecord),
      }
    })
}

const isBelow = (world: World, groupId: string, parent: string): boolean => {
  const above = world.groups.get(groupId)?.parent
  return groupId === parent || Boolean(above && isBelow(world, above, parent))
}

const isWanted = (world: World, member: Member, client: string, query: RankingQuery) => {
  const { gender, country, group, topParent, groupChallenge, topParentChallenge } = query
  const { categories, categoriesName = 'ageCategory' } =
    clientOf(world, client).features?.ageCategories ?? {}
  const scheme = AGE_CATEGORIES[(categories ?? 'KESSAT') as AgeScheme]
  const ageCategory = query[categoriesName]
  const challenge = world.challenges.get(query.challengeId ?? '')
  const lastDay = challenge?.challengeType === 'race' ? challenge.timeframe?.end : undefined
  return (
    (!gender || member.gender === gender) &&
    (!country || member.locations?.country === country) &&
    (!ageCategory || scheme?.getCategoryFromBirthday(member.birthday, lastDay) === ageCategory) &&
    [group, topParent, groupChallenge, topParentChallenge].every(
      wanted => !wanted || isMember(world, member, wanted, query.challengeId),
    )
  )
}

const isMember = (world: World, member: Member, id: string, challengeId = '') =>
  Boolean(member.groups?.some(({ group }) => isBelow(world, group, id))) ||
  teamOf(world, challengeId, member._id)?._id === id

const rankingUser = (member: Member): RankingUser => ({
  _id: member._id,
  firstName: member.first_name,
  lastName: member.last_name,
  picture: member.picture,
  birthday: member.birthday ?? undefined,
  locations: { country: member.locations?.country },
  groups: member.groups?.map(({ group, rank }) => ({ group, rank })),
  ...(member.isDeleted && { isActive: false }),
})
