import type { FastifyInstance } from 'fastify'

import type { Challenge, ChallengeStats } from '@/engine/utils/records'

import { activityItem } from './activityRecords'
import { keepPicture } from './assets'
import { participationId } from './data/participations'
import {
  challengeRecord,
  countedActivities,
  isOver,
  participantsOf,
  participationOf,
  participationRecord,
  restart,
  totalsOf,
} from './participations'
import { changeProfile } from './users'
import {
  addFeedItem,
  clientOf,
  found,
  holdsText,
  membersOfGroup,
  membershipOf,
  page,
  refuse,
  requireMember,
  requireSelf,
  type Member,
  type StoredChallenge,
  type World,
} from './world'

/** Clients, the members' own records, challenges and who takes part in them. */
export const registerCore = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { client: string } }>('/core/v3/clients/:client', ({ params }) =>
    clientOf(world, params.client),
  )
  registerMembers(app, world)
  registerChallenges(app, world)
  registerParticipations(app, world)
}

const registerMembers = (app: FastifyInstance, world: World) => {
  app.put<{
    Params: { user: string }
    Querystring: { 'client-id'?: string }
    Body: Partial<Member> & { client?: { information?: { metadata?: Record<string, unknown> } } }
  }>('/core/v3/users/:user', request => {
    const member = requireSelf(world, request, request.params.user)
    const { client, ...fields } = request.body
    changeProfile(member, fields)
    const metadata = client?.information?.metadata
    const membership = membershipOf(world, member, request.query['client-id'] ?? '')
    if (metadata && membership) membership.information = { ...membership.information, metadata }
    return {}
  })

  app.post<{ Params: { user: string }; Body: { image?: Buffer } }>(
    '/core/v3/users/:user/upload',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const { image } = request.body ?? {}
      if (!Buffer.isBuffer(image)) return refuse(400, 'The part "image" is missing')
      member.picture = keepPicture(world, `avatars/${member._id}-${Date.now()}.jpg`, image)
      return {}
    },
  )

  app.post<{ Params: { group: string }; Body: { client?: string } }>(
    '/core/v3/groups/:group/members',
    request => {
      const member = requireMember(world, request)
      const group = world.groups.get(request.params.group)
      if (!group || group.isDeleted) {
        return refuse(400, 'There is no such group', { name: 'INVALID_GROUP' })
      }
      const createdAt = new Date().toISOString()
      const others = member.groups?.filter(held => held.group !== group._id) ?? []
      member.groups = [...others, { group: group._id, createdAt, rank: 'member' }]
      addFeedItem(world, member._id, {
        type: 'group',
        resourceId: group._id,
        payload: { name: group.name, isDeleted: false },
      })
      return {}
    },
  )
}

interface ListQuery {
  status?: string
  search?: string
  containRegistered?: string
  challengeType?: string
}

const registerChallenges = (app: FastifyInstance, world: World) => {
  app.get<{ Querystring: ListQuery }>('/core/v3/challenges/list', request => {
    const member = requireMember(world, request)
    const { status = 'active', search, containRegistered } = request.query
    const withRegistered =
      containRegistered === 'true' || status === 'finish' || status === 'promote'
    const challenges = [...world.challenges.values()].filter(
      challenge =>
        hasStatus(challenge, status) &&
        (withRegistered || !participationOf(world, member._id, challenge._id)) &&
        isNamed(challenge, search),
    )
    return challengePage(world, challenges, member._id, request.query)
  })

  app.get<{ Params: { challenge: string } }>('/core/v3/challenges/:challenge', request => {
    const member = requireMember(world, request)
    return challengeRecord(world, challengeOf(world, request.params.challenge), member._id)
  })

  app.get<{ Params: { challenge: string } }>('/core/v3/challenges/:challenge/status', request => {
    requireMember(world, request)
    return statusCounts(world, challengeOf(world, request.params.challenge))
  })

  app.get<{ Params: { challenge: string; group: string } }>(
    '/core/v3/challenges/:challenge/group/:group/status',
    request => {
      requireMember(world, request)
      const { challenge, group } = request.params
      return statusCounts(world, challengeOf(world, challenge), group)
    },
  )

  app.get<{ Params: { challenge: string } }>('/core/v3/challenges/:challenge/products', request => {
    requireMember(world, request)
    const { products = [] } = challengeOf(world, request.params.challenge)
    return products.flatMap(id => world.products.get(id) ?? [])
  })

  app.get<{ Params: { user: string }; Querystring: ListQuery }>(
    '/core/v3/users/:user/challenges/registered',
    request => {
      requireMember(world, request)
      const { status, search } = request.query
      const challenges = registeredChallenges(world, request.params.user).filter(
        challenge => (!status || hasStatus(challenge, status)) && isNamed(challenge, search),
      )
      return challengePage(world, challenges, request.params.user, request.query)
    },
  )

  app.get<{ Params: { user: string } }>(
    '/core/v3/users/:user/clients/:client/registered-challenges',
    request => {
      requireMember(world, request)
      const { user } = request.params
      const challenges = registeredChallenges(world, user)
      return { data: challenges.map(challenge => challengeRecord(world, challenge, user)) }
    },
  )

  app.get<{ Params: { user: string }; Querystring: ListQuery }>(
    '/core/v3/users/:user/challenges/badges',
    request => {
      requireMember(world, request)
      const { user } = request.params
      const { challengeType } = request.query
      const badges = registeredChallenges(world, user).flatMap(challenge => {
        const { completionCounter = 0 } = participationOf(world, user, challenge._id) ?? {}
        const isRace = challenge.challengeType === 'race'
        const isWanted = challengeType === 'all' || isRace === (challengeType === 'race')
        if (!completionCounter || !isWanted) return []
        const { badge, cover, indexCover, title, en, fr } = challenge.display ?? {}
        const display = { badge, cover, indexCover, title, en, fr }
        return [{ _id: challenge._id, display, userChallenge: { completionCounter } }]
      })
      const { data, meta } = page(badges, request.query, { countsAll: true })
      return { data, meta: { ...meta, badgeCount: badges.length } }
    },
  )
}

interface ParticipationParams {
  user: string
  client: string
  challenge: string
}

const PARTICIPATION = '/core/v3/users/:user/clients/:client/challenges/:challenge'

const registerParticipations = (app: FastifyInstance, world: World) => {
  const readChallenge = ({ user, challenge: id }: { user: string; challenge: string }) => {
    const challenge = challengeOf(world, id)
    return { challenge, participation: participationOf(world, user, challenge._id) }
  }

  app.post<{
    Params: { user: string }
    Body: { challenge: string; restart?: boolean; group?: string; code?: string }
  }>('/core/v3/users/:user/clients/:client/challenges', request => {
    const member = requireSelf(world, request, request.params.user)
    const { code, group = member.groups?.[0]?.group } = request.body
    const challenge = challengeOf(world, request.body.challenge)
    const refuseFor = (userMsg: string) => refuse(400, `Refused: ${userMsg}`, { userMsg })
    if (participationOf(world, member._id, challenge._id)) refuseFor('already-registered')
    if (challenge.code && challenge.code !== code) refuseFor('wrong-code')
    if (!hasPaid(world, challenge, member)) refuseFor('payment-required')
    const who = challenge.registration?.group && group ? { group } : { user: member._id }
    world.participations.push({
      _id: participationId(challenge._id, who.group ?? member._id),
      challenge: challenge._id,
      status: 'ON_GOING',
      startedAt: new Date().toISOString(),
      completionCounter: 0,
      ...who,
    })
    return {}
  })

  app.post<{ Params: ParticipationParams }>(`${PARTICIPATION}/restart`, request => {
    requireSelf(world, request, request.params.user)
    restart(world, found(readChallenge(request.params).participation, 'participation'))
    return {}
  })

  app.get<{ Params: ParticipationParams }>(`${PARTICIPATION}/userChallenge`, (request, reply) => {
    requireMember(world, request)
    const { challenge, participation } = readChallenge(request.params)
    const record = participation && participationRecord(world, challenge, participation)
    return reply.type('application/json').send(JSON.stringify(record ?? null))
  })

  app.put<{ Params: ParticipationParams; Body: { metaData?: { lastSeenAt?: string } } }>(
    PARTICIPATION,
    request => {
      requireSelf(world, request, request.params.user)
      const participation = found(readChallenge(request.params).participation, 'participation')
      participation.metaData = request.body.metaData
      return {}
    },
  )

  app.get<{ Params: ParticipationParams }>(`${PARTICIPATION}/activities`, request => {
    requireMember(world, request)
    const { user } = request.params
    const { challenge, participation } = readChallenge(request.params)
    const activities = participation ? countedActivities(world, challenge, participation, user) : []
    const items = activities
      .map(activityItem)
      .sort((one, other) => other.date.localeCompare(one.date))
    return page(items, request.query)
  })

  for (const path of [
    `${PARTICIPATION}/activities/around`,
    '/core/v3/users/:user/challenges/:challenge/attempts',
  ]) {
    app.get(path, request => {
      requireMember(world, request)
      return page([], request.query)
    })
  }

  app.get<{ Params: { user: string; challenge: string } }>(
    '/core/v3/users/:user/challenges/:challenge/stats',
    request => {
      requireMember(world, request)
      const { user } = request.params
      const { challenge, participation } = readChallenge(request.params)
      return totalsOf(participation ? countedActivities(world, challenge, participation, user) : [])
    },
  )
}

const challengeOf = (world: World, idOrSlug: string) =>
  found(
    world.challenges.get(idOrSlug) ??
      [...world.challenges.values()].find(({ slug }) => slug === idOrSlug),
    'challenge',
  )

const hasStatus = (challenge: StoredChallenge, status: string) => {
  const isToCome = new Date(challenge.timeframe?.start ?? 0).getTime() > Date.now()
  if (status === 'finish') return isOver(challenge)
  if (status === 'next') return isToCome
  if (status === 'current') return !isToCome && !isOver(challenge)
  if (status === 'promote') return Boolean(challenge.isPromoted)
  return !isOver(challenge)
}

const isNamed = ({ name, display }: StoredChallenge, search: string | undefined) =>
  holdsText(search, name, display?.title, display?.en?.title, display?.fr?.title)

const challengePage = (
  world: World,
  challenges: StoredChallenge[],
  user: string,
  query: unknown,
) => {
  const { data, meta } = page(challenges, query)
  const records: Challenge[] = data.map(challenge => challengeRecord(world, challenge, user))
  return { data: records, meta }
}

const registeredChallenges = (world: World, user: string) =>
  [...world.challenges.values()].filter(({ _id }) => participationOf(world, user, _id))

const statusCounts = (world: World, challenge: StoredChallenge, group?: string): ChallengeStats => {
  const counts = { ON_GOING: 0, WAITING: 0, SUCCESS: 0, FINISH: 0 }
  for (const { user, participation } of participantsOf(world, challenge._id)) {
    if (group && !isInGroupOrTeam(world, user, group)) continue
    const isFinished = participation.status === 'SUCCESS'
    counts[isFinished ? 'SUCCESS' : isOver(challenge) ? 'FINISH' : 'ON_GOING'] += 1
  }
  const entries = Object.entries(counts).map(([status, total]) => [status, { total }])
  return { users: Object.fromEntries(entries) }
}

const isInGroupOrTeam = (world: World, user: string, group: string) =>
  world.teams.get(group)?.members.some(member => member.user === user) ??
  membersOfGroup(world, group).some(({ _id }) => _id === user)

const hasPaid = (world: World, { products }: StoredChallenge, member: Member) =>
  !products ||
  [...world.orders.values()].some(
    ({ user, product, paymentStatus }) =>
      user === member._id && products.includes(product) && paymentStatus === 'SUCCEEDED',
  )
