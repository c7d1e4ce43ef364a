import type { FastifyInstance } from 'fastify'

import { activityItem } from './activityRecords'
import { participationId } from './data/participations'
import {
  challengeOf,
  countedActivities,
  participationOf,
  participationRecord,
  totalsOf,
} from './participations'
import { restart } from './progress'
import { found, page, refuse, requireMember, requireSelf } from './requests'
import type { Member, StoredChallenge, World } from './world'

interface ParticipationParams {
  user: string
  client: string
  challenge: string
}

const PARTICIPATION = '/core/v3/users/:user/clients/:client/challenges/:challenge'

/** How members enter challenges, and how far they are. */
export const registerRegistrations = (app: FastifyInstance, world: World) => {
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
    return page(items, { limit: `${items.length}`, ...(request.query as object) })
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

const hasPaid = (world: World, { products }: StoredChallenge, member: Member) =>
  !products ||
  [...world.orders.values()].some(
    ({ user, product, paymentStatus }) =>
      user === member._id && products.includes(product) && paymentStatus === 'SUCCEEDED',
  )
