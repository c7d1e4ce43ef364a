import type { FastifyInstance } from 'fastify'

import type { Challenge, ChallengeDisplay, ChallengeStats } from '@/engine/utils/records'

import {
  challengeOf,
  challengeRecord,
  isOver,
  participantsOf,
  participationOf,
} from './participations'
import { holdsText, page, requireMember } from './requests'
import { membersOfGroup, type StoredChallenge, type World } from './world'

interface ListQuery {
  status?: string
  search?: string
  containRegistered?: string
  challengeType?: string
}

/** Challenges: open ones, those of a member, and the badges of finished ones. */
export const registerChallenges = (app: FastifyInstance, world: World) => {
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
        const { _id, display } = challenge
        return [{ _id, display: badgeDisplay(display), userChallenge: { completionCounter } }]
      })
      const { data, meta } = page(badges, request.query, { countsAll: true })
      return { data, meta: { ...meta, badgeCount: badges.length } }
    },
  )
}

const badgeDisplay = ({ badge, cover, indexCover, title, en, fr }: ChallengeDisplay = {}) => ({
  badge,
  cover,
  indexCover,
  title,
  en: { title: en?.title },
  fr: { title: fr?.title },
})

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
